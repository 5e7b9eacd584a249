/*
 * Draws a phone with an article's player on it, and over the phone an enlarged button for adding
 * to the playlist, with a fingertip on its plus. Both layers are strings of SVG pieces in which
 * later pieces cover earlier ones, and `drawn` turns the result into the finished picture.
 */
import { group, rect } from '../../../backend/pictures/kit/shapes'
import { fingertip } from '../walkthrough/fingertip'
import { drawn, type Interface } from '../walkthrough/Interface'

const white = '#FFFFFF'

/** The player of an article, and the button that keeps it on the list. */
export async function adding(ui: Interface): Promise<string> {
  const { roles } = ui
  const shade = ui.gradient('#00142300', '#001423')
  const dusk = ui.gradient('#001423aa', '#00142300')
  // `shade` ends in the same colour as the block below, so the photo melts into it; the two
  // overlap by one unit (130 + 311 = 441 against 440), which leaves no seam.
  const player = [
    await ui.picture('coffee-farm', 'dawn', [0, 0, 390, 440], 0),
    rect(0, 0, 390, 130, dusk),
    rect(0, 130, 390, 311, shade),
    rect(0, 440, 390, 300, '#001423'),
    ui.statusBar(white),
    ui.icon('chevronDown', 20, 66, 28, white),
    ui.write('El café que nadie', 24, 286, 34, white, 'headline'),
    ui.write('quería recoger', 24, 324, 34, white, 'headline'),
    rect(24, 452, 342, 5, white, 'rx="2.5" opacity="0.3"'),
    rect(24, 452, 120, 5, white, 'rx="2.5"'),
    ui.icon('back10', 84, 500, 36, white),
    group(
      rect(0, 0, 76, 76, white, 'rx="38"') + ui.icon('pause', 22, 22, 32, '#001423', true),
      'translate(157 480)',
    ),
    ui.icon('forward10', 270, 500, 36, white),
  ].join('')
  // The plus starts at 30 + 430 - 48 = 412 and is 24 wide, so the fingertip at 416, 364 lands on
  // it. Move both together.
  const [x, y, width] = [30, 322, 430]
  const control = [
    ui.sheet(x, y, width, 68, 34),
    ui.icon('playlist', x + 24, y + 20, 28, roles.accent),
    ui.write('Agregar a Lista de reproducción', x + 66, y + 41, 19, roles.text, 'label'),
    ui.icon('plus', x + width - 48, y + 22, 24, roles.accent),
  ].join('')
  return drawn(ui, ui.phone(90, 14, 0.87, player, 740) + control + fingertip(ui, 416, 364, 0.5, -10), true)
}
