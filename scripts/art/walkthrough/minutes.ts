/*
 * Shows a story that fills the phone, with an audio player and a round clock laid over it. The
 * share in played colours both the bars of the player and the ring of the clock, so the two agree.
 * White is used on the illustration, whatever the theme, while player and clock take their colours
 * from roles.
 */
import { circle, group, path, rect, stroke } from '../../../backend/pictures/kit/shapes'
import { drawn, type Interface } from './Interface'

const white = '#FFFFFF'

/** Part of a ring, from the top on. */
function arc(x: number, y: number, radius: number, share: number): string {
  const angle = share * Math.PI * 2
  const [ex, ey] = [x + Math.sin(angle) * radius, y - Math.cos(angle) * radius]
  // A share of 0.42 on radius 56 ends at (27.0, 49.1) from the centre. Beyond one half the
  // large-arc flag is needed, or the short way round would be drawn. At a full 1 start and end
  // coincide and nothing appears, so the clock draws its complete ring with an end at -0.1
  // instead.
  return `M${x} ${y - radius}A${radius} ${radius} 0 ${share > 0.5 ? 1 : 0} 1 ${ex.toFixed(1)} ${ey.toFixed(1)}`
}

/** The day in three minutes: one story fills the screen, and the bulletin is playing. */
export async function minutes(ui: Interface): Promise<string> {
  const { roles } = ui
  const shade = ui.gradient('#00142300', '#001423')
  const story = [
    await ui.picture('metro-works', 'dawn', [0, 0, 390, 700], 0),
    rect(0, 0, 390, 110, '#001423', 'opacity="0.45"'),
    rect(0, 260, 390, 440, shade),
    ui.statusBar(white),
    ui.write('En 3 minutos', 20, 88, 17, white, 'label'),
    ...Array.from({ length: 10 }, (_, i) =>
      rect(20 + i * 35.5, 100, 30, 3, white, `rx="1.5" opacity="${i < 4 ? 1 : 0.4}"`),
    ),
  ].join('')

  const [x, y, width] = [22, 300, 496]
  // The time label is written out by hand and must follow this value: 0.42 of 180 seconds is about
  // 76, which is 1:16. It also colours the first 16 of the 38 bars.
  const played = 0.42
  const bars = Array.from({ length: 38 }, (_, i) => {
    // Two sines give an uneven wave that is the same on every run. Heights stay between 8 and 37,
    // and each bar is centred on y + 67.
    const tall = 8 + Math.abs(Math.sin(i * 1.7) * 17 + Math.sin(i * 0.6) * 12)
    return stroke(
      `M${x + 104 + i * 7.6} ${y + 67 - tall / 2}v${tall}`,
      i / 38 < played ? roles.accent : roles.fieldOutline,
      3.6,
    )
  }).join('')
  const player = [
    ui.sheet(x, y, width, 112, 24),
    circle(x + 54, y + 56, 33, roles.accent),
    path(`M${x + 43} ${y + 42}h8v28h-8ZM${x + 57} ${y + 42}h8v28h-8Z`, roles.onAccent),
    ui.write('El metro ya cruza la ciudad', x + 104, y + 36, 17, roles.text, 'label'),
    bars,
    ui.write('1:16', x + 104, y + 103, 13, roles.textSecondary),
    ui.write('3:00', x + 104 + 255, y + 103, 13, roles.textSecondary),
    ui.icon('headphones', x + width - 62, y + 42, 30, roles.text),
  ].join('')

  const clock = group(
    [
      ui.shadow(-60, -44, 120, 120, 60, 0.34),
      circle(0, 0, 68, roles.raised),
      stroke('M0 -56A56 56 0 1 1 -0.1 -56', roles.skeleton, 8),
      stroke(arc(0, 0, 56, played), roles.accent, 8),
      ui.write('3', -19, 13, 62, roles.text, 'headline'),
      ui.write('min', -15, 34, 17, roles.textSecondary, 'label'),
    ].join(''),
    'translate(424 190) rotate(6)',
  )
  return drawn(ui, ui.phone(90, 14, 0.87, story, 700) + player + clock, true)
}
