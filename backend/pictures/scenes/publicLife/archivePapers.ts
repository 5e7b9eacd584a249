/*
 * Builds the markup of an archive where a person stands between full shelves and a table of
 * papers. Four shelf bays are filled by the same local helper, the outer two darkened more than
 * the inner ones. The table is laid over the person and the lowest shelves, and the papers over
 * the table, so the order of the list makes the depth.
 */
import { castShadow, room } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { polygon, rect, stroke } from '../../kit/shapes'
import { hangingLamp, paperPile } from '../../kit/things'

export function archivePapers(s: Sketch): string {
  const boxes = (x: number, width: number, distance: number) => {
    let drawn = rect(x, -180, width, 880, s.tone(darker(paint.bark, 0.35)))
    for (let row = 0; row < 8; row++) {
      // Stops when fewer than 30 units are left, so the last box keeps a width above 22. Each pass
      // moves on by at least 29, which ends the loop.
      for (let at = x + 8; at < x + width - 30; ) {
        const wide = s.between(26, 58)
        const color = s.pick([paint.clay, paint.sand, paint.cream, paint.moss, paint.slate, paint.wine])
        const tall = s.between(72, 90)
        // Boxes of differing height share a bottom edge: the offset 98 - `tall` puts it at row *
        // 108 + 18, the top of the shelf board. The width is cut to end 8 before the bay's edge:
        // at 745 in a bay ending at 780, a box of 50 shrinks to 27.
        drawn +=
          rect(
            at,
            row * 108 - 80 + (98 - tall),
            Math.min(wide, x + width - at - 8),
            tall,
            s.tone(darker(color, distance)),
          ) +
          rect(
            at + 5,
            row * 108 - 80 + 40,
            Math.max(4, Math.min(wide, x + width - at - 8) - 10),
            18,
            s.tone(paint.paper),
            'opacity="0.65"',
          )
        at += wide + 3
      }
      drawn += rect(x, row * 108 + 18, width, 10, s.tone(paint.wood))
    }
    return drawn
  }
  const x = s.between(860, 1000)
  return [
    room(s, paint.wood, paint.bark, 690),
    boxes(-40, 400, 0.3),
    boxes(400, 380, 0.22),
    boxes(820, 380, 0.22),
    boxes(1240, 400, 0.3),
    hangingLamp(s, 800, 90, 90, paint.forest),
    figure(s, x, 800, 560, {
      pose: { ...poses.reach, nod: 16 },
      left: true,
      top: paint.cream,
      bottom: paint.ink,
      long: s.variant % 2 === 0,
    }),
    rect(-40, 730, 1680, 350, s.blend(s.tone(lighter(paint.wood, 0.22)), s.tone(darker(paint.bark, 0.2)))),
    castShadow(420, 850, 300, 120, 20),
    paperPile(s, 420, 850, 300, 30),
    paperPile(s, 1230, 870, 330, 17),
    polygon([640, 770, 860, 764, 900, 850, 640, 860], s.tone(paint.white)),
    stroke('M670 790l170 -4M672 808l180 -4M672 826l130 -3', s.tone(paint.slate), 5),
    polygon([700, 800, 900, 812, 880, 884, 680, 880], s.tone(paint.paper)),
    stroke('M722 822l150 8M718 842l150 6', s.tone(paint.slate), 5),
  ].join('')
}
