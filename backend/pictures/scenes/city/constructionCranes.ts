/*
 * Draws a half-finished tower block between two cranes, with mountains and a skyline behind. The
 * block is assembled first as its own string from the ground floor up, then placed after the
 * cranes and before the ground and workers. The block, the nearer crane and the two workers on the
 * roof all hang on the same random x.
 */
import { ground, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { ellipse, moved, rect } from '../../kit/shapes'
import { skyline, windowGrid } from '../../kit/town'
import { crane } from './crane'
import { mountains } from './mountains'

export function constructionCranes(s: Sketch): string {
  const x = s.between(560, 660)
  let frame = ''
  for (let floor = 0; floor < 9; floor++) {
    // The lower edge of the floor. The ninth slab tops out at 840 - 9 * 62 = 282, the height at
    // which the roof workers stand.
    const y = 840 - floor * 62
    frame += rect(x, y - 62, 420, 12, s.tone(lighter(paint.stone, 0.25)))
    // The lowest five floors get walls and windows, and the rest stay open behind a translucent
    // dark fill.
    if (floor < 5)
      frame +=
        rect(x, y - 50, 420, 50, s.tone(darker(paint.clay, 0.1))) + windowGrid(s, x, y - 46, 420, 56, 44)
    else frame += rect(x, y - 50, 420, 50, s.tone(paint.ink), 'opacity="0.28"')
    // Columns follow the walls so they show in front of them. Six at 81 apart, each 13 wide, span
    // 418 of the 420 slab.
    for (let column = 0; column < 6; column++)
      frame += rect(
        x + column * 81,
        y - 50,
        13,
        50,
        s.tone(column > 3 ? darker(paint.stone, 0.35) : paint.stone),
      )
  }
  return [
    sky(s, 640, s.between(300, 1300)),
    mountains(s, 520),
    skyline(s, 760, 120, 260, { distance: 0.42, bay: 15 }),
    crane(s, 300, 850, 640, false, 0.25),
    crane(s, x + 500, 860, 800, true),
    frame,
    ground(s, 838, paint.sand),
    figure(s, x + 130, 840 - 9 * 62, 66, { top: paint.ochre, hat: 'helmet', pose: poses.raise }),
    figure(s, x + 330, 840 - 9 * 62, 66, { top: paint.brick, hat: 'helmet', pose: poses.carry, left: true }),
    figure(s, 510, 910, 250, { top: paint.ochre, hat: 'helmet', pose: poses.lecture }),
    moved(
      rect(-60, -40, 120, 40, s.tone(paint.brick)) + rect(-50, -74, 110, 34, s.tone(paint.clay)),
      1120,
      892,
    ),
    ellipse(1260, 890, 90, 22, s.tone(paint.clay)),
  ].join('')
}
