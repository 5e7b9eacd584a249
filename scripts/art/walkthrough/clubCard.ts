/*
 * Shows a tilted membership card in front of a phone that lists two benefits, with two round icons
 * beside it. The screen is drawn first because its illustrations have to be awaited; the card is
 * then put together in its own coordinates and turned as one group. drawn paints phone, card and
 * bubbles in that order and fades out the foot.
 */
import { circle, group, path, rect, stroke } from '../../../backend/pictures/kit/shapes'
import type { IconName } from '../../../src/ui/icons/IconName'
import { drawn, type Interface } from './Interface'

const white = '#FFFFFF'
const gold = '#f0bd5e'

/** Bars of a code that a shop's till reads. */
function code(x: number, y: number, width: number, height: number): string {
  let drawnBars = ''
  for (let at = 0, i = 0; at < width; i++) {
    // The widths follow from i alone, so the bars are a fixed pattern that encodes nothing. The
    // first are 2, 5, 2 and 4 wide with gaps of 3, 2, 4 and 3, and start at 0, 5, 12 and 18.
    const bar = [2, 4, 2, 6, 3, 2, 5][(i * 5 + (i % 3)) % 7] ?? 2
    // The last bar is cut so that the code ends within width.
    drawnBars += `M${x + at} ${y}h${Math.min(bar, width - at)}v${height}h${-Math.min(bar, width - at)}Z`
    at += bar + ([3, 2, 4][i % 3] ?? 3)
  }
  return path(drawnBars, '#001423')
}

/** The member's card over the benefits that it opens. */
export async function clubCard(ui: Interface): Promise<string> {
  const { roles } = ui
  // The saving is centred in its pill, which runs from 288 to 356: half the measured width is
  // taken off 322. Measuring and writing must use the same size and face.
  const benefit = async (y: number, scene: 'plate-of-food' | 'theatre-stage', name: string, saving: string) =>
    [
      await ui.picture(scene, 'dusk', [20, y, 350, 150], 10),
      rect(288, y + 14, 68, 32, gold, 'rx="16"'),
      ui.write(saving, 322 - ui.width(saving, 16, 'label') / 2, y + 36, 16, '#001423', 'label'),
      ui.write(name, 20, y + 180, 20, roles.text, 'headline'),
    ].join('')
  const benefits = [
    ui.statusBar(),
    ui.write('Club Brisala', 20, 100, 26, roles.text, 'headline'),
    await benefit(122, 'plate-of-food', 'Restaurantes', '−30 %'),
    await benefit(462, 'theatre-stage', 'Teatro', '2 x 1'),
  ].join('')

  const [width, height] = [430, 250]
  // The curves start below the card and end above it, and the gold circle passes its right edge;
  // the clip in the card trims them all to the rounded corners.
  const waves = Array.from({ length: 9 }, (_, i) =>
    stroke(
      `M${170 + i * 30} 270C${190 + i * 30} 170 ${300 + i * 22} 150 ${330 + i * 26} -20`,
      white,
      1.6,
      'opacity="0.13"',
    ),
  ).join('')
  // Coordinates run from 0 to 430 and 0 to 250 until the group moves and tilts them, so shadow,
  // clip and print turn together.
  const card = group(
    [
      ui.shadow(8, 22, width - 16, height - 6, 24, 0.46),
      rect(0, 0, width, height, ui.gradient('#0b5891', '#002241', [0, 0, 1, 1]), 'rx="22"'),
      ui.clip(0, 0, width, height, 22, waves + circle(width - 40, 26, 120, gold, 'opacity="0.12"')),
      ui.logo(28, 28, 22, white),
      ui.write('Club', 28, 112, 20, gold, 'label'),
      ui.write('Brisala', 27, 154, 44, white, 'headline'),
      rect(width - 78, 26, 50, 38, gold, 'rx="7"'),
      stroke(
        `M${width - 78} 45h16M${width - 44} 45h16M${width - 62} 26v38M${width - 44} 26v38`,
        '#8a6a2c',
        1.6,
      ),
      rect(28, 180, width - 56, 48, white, 'rx="8"'),
      code(44, 188, width - 88, 32),
    ].join(''),
    'translate(48 168) rotate(-6)',
  )

  // (x, y) is the centre and size the radius. The icon is 1.04 times the radius wide and starts
  // 0.52 up and left, which centres it.
  const bubble = (icon: IconName, x: number, y: number, size: number, color: string) =>
    ui.shadow(x - size + 3, y - size + 9, size * 2 - 6, size * 2, size, 0.3) +
    circle(x, y, size, color) +
    ui.icon(icon, x - size * 0.52, y - size * 0.52, size * 1.04, white)
  return drawn(
    ui,
    [
      ui.phone(90, 14, 0.87, benefits, 700),
      card,
      bubble('gift', 462, 116, 38, '#b24f38'),
      bubble('map', 72, 446, 30, '#4f8586'),
    ].join(''),
    true,
  )
}
