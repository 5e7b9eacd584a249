/*
 * Builds the markup of a hand putting a ballot into a box, with waiting voters in the background.
 * Nearly all of the box, the card, the hand and the shadow are placed relative to one random x, so
 * they shift as a unit. The table top covers the voters' feet, and the box is painted over the
 * lower part of the card.
 */
import { holdingHand } from '../../kit/hands'
import { castShadow, tabletop } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { moved, polygon, rect, stroke } from '../../kit/shapes'

export function ballotBox(s: Sketch): string {
  const [x, y] = [s.between(640, 690), 330]
  // Drawn around its own origin, then tilted by 4 degrees and moved; it reaches down to about 340,
  // just past the box's front edge at 330.
  const card = moved(
    polygon([-110, -40, 110, -40, 110, 190, -110, 190], s.tone(paint.white)) +
      stroke('M-78 0h156M-78 36h156M-78 72h100', s.tone(paint.mist), 9) +
      stroke('M50 78l18 20l34 -46', s.tone(paint.brick), 10),
    x + 150,
    150,
    1,
    -4,
  )
  // The lid hides the card from 286 down, slot included. The last polygon therefore repaints a
  // white strip from 270 to 305, which makes the card seem to enter the slot.
  return [
    tabletop(s, paint.teal, paint.wood, 640),
    ...[0, 1, 2, 3, 4].map((i) =>
      figure(s, 120 + i * 320 + s.between(-30, 30), 660, 420, {
        pose: i % 2 ? poses.wait : poses.stand,
        distance: 0.45,
        left: i > 2,
        dress: i === 3,
      }),
    ),
    rect(-40, 640, 1680, 440, s.blend(s.tone(lighter(paint.wood, 0.2)), s.tone(darker(paint.wood, 0.4)))),
    castShadow(x + 150, 850, 430, 260, 30),
    holdingHand(s, x + 250, 150, 0.85, card, s.pick([paint.brick, paint.ochre, paint.wine])),
    polygon(
      [x - 80, y, x + 380, y, x + 360, 850, x - 60, 850],
      s.blend(s.tone(lighter(paint.cream, 0.5)), s.tone(darker(paint.cream, 0.12)), [0, 0, 1, 1]),
    ),
    polygon([x + 380, y, x + 470, y - 44, x + 440, 790, x + 360, 850], s.tone(darker(paint.cream, 0.42))),
    polygon([x - 80, y, x + 20, y - 44, x + 470, y - 44, x + 380, y], s.tone(lighter(paint.cream, 0.65))),
    polygon([x + 46, y - 16, x + 62, y - 26, x + 276, y - 26, x + 262, y - 16], s.tone(paint.night)),
    polygon([x - 76, 470, x + 376, 470, x + 372, 560, x - 73, 560], s.tone(paint.amber)),
    polygon([x - 73, 560, x + 372, 560, x + 370, 606, x - 71, 606], s.tone(paint.ink)),
    polygon([x - 71, 606, x + 370, 606, x + 368, 652, x - 69, 652], s.tone(paint.brick)),
    polygon([x + 376, 470, x + 460, 422, x + 448, 604, x + 368, 652], paint.night, 'opacity="0.3"'),
    polygon([x + 66, y - 25, x + 270, y - 25, x + 268, y - 60, x + 70, y - 60], s.tone(paint.white)),
  ].join('')
}
