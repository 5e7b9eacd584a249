/*
 * Draws three fading, empty list rows with headphones around nothing in front of them.
 */
import { group, rect } from '../../../backend/pictures/kit/shapes'
import { drawn, type Interface } from '../walkthrough/Interface'
import { headphones } from './headphones'

/** Headphones that wait for something to play. */
export async function nothingKept(ui: Interface): Promise<string> {
  // All parts are white, so each needs more opacity than the row beneath it: 0.24, then 0.34 and
  // 0.44 in the first row.
  const row = (y: number, opacity: number) =>
    group(
      rect(0, 0, 420, 92, '#FFFFFF', `rx="20" opacity="${opacity}"`) +
        rect(16, 16, 60, 60, '#FFFFFF', `rx="12" opacity="${opacity + 0.1}"`) +
        ui.lines(96, 26, [250, 180], `rgba(255,255,255,${opacity + 0.2})`, 12, 28),
      `translate(60 ${y})`,
    )
  return drawn(ui, row(150, 0.24) + row(262, 0.2) + row(374, 0.14) + headphones(ui, 270, 306, 112, ''))
}
