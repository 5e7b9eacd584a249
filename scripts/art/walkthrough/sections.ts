/*
 * Shows the strip of sections enlarged over the phone, with one section lifted out as a chip under
 * a finger. The names are set from left to right with a running position that leaves a gap after
 * the first one. The chip is painted after the clipped strip, so it can stand out over the edge of
 * the sheet, and the finger comes last.
 */
import { group, rect, stroke } from '../../../backend/pictures/kit/shapes'
import { fingertip } from './fingertip'
import { drawn, type Interface } from './Interface'

/** The strip of sections, and a finger that moves one of them to the front. */
export async function sections(ui: Interface): Promise<string> {
  const { roles } = ui
  const story = [
    ui.appBar(),
    await ui.picture('cycling-climb', 'dawn', [20, 226, 350, 197]),
    ui.write('Ciclismo', 20, 452, 13, roles.accent, 'label'),
    ui.write('La montaña decide', 20, 486, 28, roles.text, 'headline'),
    ui.write('la carrera', 20, 519, 28, roles.text, 'headline'),
    ui.lines(20, 540, [330, 300, 190], roles.fieldOutline),
  ].join('')

  const [x, y, width, height] = [14, 130, 512, 66]
  const size = 20
  const names = ['Hoy', 'Cultura', 'Economía']
  // Begins 60 in, to the right of the plus icon. The map below moves it on with each name, so the
  // names must be handled in order.
  let at = x + 60
  const strip = names
    .map((name, i) => {
      const start = at
      const wide = ui.width(name, size, 'label')
      // Room for the section that is being put in its place.
      at += wide + (i === 0 ? 166 : 28)
      // The first name alone is set in the label face and gets the bar along the bottom edge of
      // the sheet.
      return (
        ui.write(name, start, y + 41, size, roles.text, i ? 'text' : 'label') +
        (i ? '' : rect(start, y + height - 5, wide, 5, roles.text))
      )
    })
    .join('')
  const chosen = 'Deportes'
  // 36 points before the text hold the grip, and 16 remain after it.
  const chip = ui.width(chosen, size, 'label') + 52
  const lifted = group(
    ui.shadow(4, 12, chip - 8, 46, 23, 0.4) +
      rect(0, 0, chip, 48, roles.accent, 'rx="24"') +
      ui.icon('grip', 11, 14, 20, roles.onAccent) +
      ui.write(chosen, 36, 31, size, roles.onAccent, 'label'),
    'translate(124 128) rotate(-4)',
  )
  return drawn(
    ui,
    [
      ui.phone(90, 14, 0.87, story),
      ui.sheet(x, y, width, height, 14),
      ui.icon('plus', x + 20, y + 21, 24, roles.text),
      ui.clip(x, y, width, height, 14, strip),
      stroke(`M${x + 116} ${y + 20}v26`, roles.accent, 2.5, 'stroke-dasharray="1 6"'),
      lifted,
      fingertip(ui, 236, 170, 0.66, -24),
    ].join(''),
  )
}
