/*
 * Lays out a market square with a line of houses, three stalls, and sellers and shoppers. Each
 * stall is assembled by one helper from its foot position, width and cloth colour, with its
 * proportions taken from the width. The stall in the middle is larger and stands lower in the
 * picture, so it is joined after the two at the back and the people around them.
 */
import { ground, shade, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, path, rect, round } from '../../kit/shapes'
import { townHouse } from '../../kit/town'
import { mountains } from './mountains'

function stall(s: Sketch, x: number, y: number, width: number, cloth: string): string {
  const top = y - width * 0.82
  let drawn =
    rect(x + 8, top, 9, width * 0.82, s.tone(paint.bark)) +
    rect(x + width - 17, top, 9, width * 0.82, s.tone(paint.bark))
  drawn += rect(
    x,
    y - width * 0.3,
    width,
    width * 0.3,
    s.blend(s.tone(paint.wood), s.tone(darker(paint.wood, 0.4))),
  )
  for (let i = 0; i < 4; i++) {
    const color = s.pick([paint.ochre, paint.brick, paint.moss, paint.amber, paint.wine, paint.leaf])
    const left = x + 10 + (i * (width - 20)) / 4
    const crate = (width - 20) / 4 - 6
    // Nine fruits make a heap of two layers: numbers 0 to 4 lie below, and 5 to 8 restart at the
    // left, raised and shifted by about half a gap to sit between the lower ones.
    for (let fruit = 0; fruit < 9; fruit++) {
      const [fx, fy] = [
        left + (fruit % 5) * (crate / 4.6) + (fruit > 4 ? crate / 9 : 0) + 6,
        y - width * 0.31 - (fruit > 4 ? crate * 0.2 : 0),
      ]
      drawn += circle(fx, fy, crate * 0.14, s.tone(fruit % 2 ? color : lighter(color, 0.18)))
    }
    // Drawn after the fruit so the crate front hides its lower edge. At width 440 the fruit
    // centres lie about 136 above the foot and the front begins about 128 above it.
    drawn += rect(left, y - width * 0.29, crate, width * 0.12, s.tone(lighter(paint.wood, 0.2)))
  }
  // An odd number of strips makes both outer ones show the cloth colour, since odd positions are
  // paper.
  const strips = 7
  for (let i = 0; i < strips; i++) {
    // The awning is 50 wider than the stall and starts 25 to its left, so it overhangs equally on
    // both sides.
    const wide = (width + 50) / strips
    const left = x - 25 + i * wide
    drawn += path(
      `M${round(left + wide * 0.12)} ${round(top - width * 0.16)}h${round(wide * 0.9)}l${round(i < strips / 2 ? -wide * 0.02 : wide * 0.1)} ${round(width * 0.2)}q${round(-wide / 2)} ${round(width * 0.07)} ${round(-wide)} 0Z`,
      s.tone(i % 2 ? paint.paper : cloth),
    )
  }
  return drawn + rect(x + 4, top + width * 0.05, width - 8, width * 0.16, paint.night, 'opacity="0.16"')
}

export function streetMarket(s: Sketch): string {
  // The order matters: the first colour goes to the front stall, the second to the left one and
  // the third to the right one.
  const cloths =
    s.variant % 2 ? [paint.teal, paint.ochre, paint.brick] : [paint.brick, paint.teal, paint.ochre]
  return [
    sky(s, 560),
    mountains(s, 330),
    ...[-40, 250, 560, 870, 1180, 1460].map((x) =>
      townHouse(s, x, 620, 290, s.between(250, 330), { distance: 0.22 }),
    ),
    ground(s, 615, paint.sand),
    stall(s, 150, 700, 300, cloths[1] as string),
    stall(s, 1140, 700, 310, cloths[2] as string),
    figure(s, 300, 745, 230, { pose: poses.walk, distance: 0.08, bag: true }),
    figure(s, 1060, 725, 225, { pose: poses.wait, left: true, distance: 0.08, dress: true, long: true }),
    figure(s, 800 + s.between(-60, 60), 700, 240, { pose: poses.lecture, hat: 'straw', top: paint.cream }),
    stall(s, 570, 810, 440, cloths[0] as string),
    shade(470, 865, 170),
    figure(s, 470, 862, 380, { pose: poses.reach, top: paint.ochre, dress: true, long: true }),
    figure(s, 1130, 890, 400, { pose: poses.carry, left: true, top: paint.ink, hat: 'straw' }),
  ].join('')
}
