/*
 * Builds the markup of a bridge over a river, with people walking across and a flag at either end.
 * Walkers come from their index, which sets pose, luggage and height, plus some random variation.
 * They are placed before the deck and the railing, so that the deck covers their feet and the
 * railing passes in front of them.
 */
import { hills, sky, tree, water } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { path, rect, round, stroke } from '../../kit/shapes'
import { flag, pole } from '../../kit/things'

export function borderBridge(s: Sketch): string {
  const walkers = Array.from({ length: 9 }, (_, i) => {
    // Steps of 118 with a shift of up to 24 either way keep neighbours at least 70 apart.
    const x = 330 + i * 118 + s.between(-24, 24)
    const tall = s.between(185, 215)
    const suitcase =
      i % 3 === 0
        ? rect(x - 62, 548, 44, 58, s.tone(s.pick([paint.brick, paint.teal, paint.ochre])), 'rx="6"') +
          stroke(`M${round(x - 40)} 548v-26h14`, s.tone(paint.charcoal), 4)
        : ''
    // Walkers 2 and 6 are drawn at 62 percent of their height, so 200 becomes 124.
    return (
      suitcase +
      figure(s, x, 612, i % 4 === 2 ? tall * 0.62 : tall, {
        pose: i % 4 === 3 ? poses.carry : poses.walk,
        bag: i % 2 === 0,
        long: i % 3 === 1,
      })
    )
  })
  // The piers at 325, 595, 1005 and 1275 are centred under the legs between the arches and start
  // at 790, 10 above the legs' ends, which leaves no gap.
  return [
    sky(s, 560, s.between(500, 1100), 330),
    hills(s, { y: 400, height: 190, color: paint.slate, distance: 0.6, rocky: true }),
    hills(s, { y: 510, height: 110, color: paint.forest, distance: 0.36 }),
    water(s, 690, 800),
    path('M-40 600Q160 620 240 760T200 1080H-40Z', s.tone(paint.leaf)),
    path('M1640 600Q1440 620 1360 760T1420 1080H1640Z', s.tone(paint.forest)),
    ...walkers,
    rect(-40, 606, 1680, 40, s.blend(s.tone(lighter(paint.stone, 0.35)), s.tone(darker(paint.stone, 0.35)))),
    path(
      'M120 646H1480V690Q1440 640 1300 800H1250Q1130 660 1030 800H980Q800 650 620 800H570Q470 660 350 800H300Q160 640 120 690Z',
      s.blend(s.tone(paint.stone), s.tone(darker(paint.stone, 0.5))),
    ),
    stroke(
      `M-40 560H1640${Array.from({ length: 34 }, (_, i) => `M${i * 50 - 30} 560V608`).join('')}`,
      s.tone(paint.teal),
      5,
    ),
    ...[325, 595, 1005, 1275].map((x) => rect(x - 25, 790, 50, 130, s.tone(darker(paint.stone, 0.4)))),
    pole(s, 215, 320, 610, 9),
    flag(s, 220, 330, 130),
    pole(s, 1390, 320, 610, 9),
    flag(s, 1394, 330, 130, [paint.paper, paint.paper, paint.teal]),
    tree(s, 90, 860, 330, paint.forest),
    tree(s, 1530, 880, 360, paint.leaf),
  ].join('')
}
