/*
 * Paints a city before mountains: a pale skyline, two tall towers, a nearer skyline that hides
 * their feet, then ground and a row of trees.
 */
import { ground, sky, tree } from '../../kit/land'
import { paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { rect } from '../../kit/shapes'
import { skyline, tower } from '../../kit/town'
import { mountains } from './mountains'

export function citySkyline(s: Sketch): string {
  const tall = s.between(640, 900)
  // The second tower stands left or right of the tall one, never behind it: being 120 wide it
  // leaves 110 free on the left, and past the tall one's 150 it leaves 60 on the right.
  const second = tall + (s.chance(0.5) ? -230 : 210)
  return [
    sky(s, 640, s.between(350, 1250)),
    mountains(s, 450),
    skyline(s, 720, 90, 210, { distance: 0.42, bay: 15 }),
    tower(s, second, 790, 120, s.between(390, 450), { color: paint.clay, distance: 0.2, bay: 17 }),
    tower(s, tall, 800, 150, s.between(540, 600), { color: paint.mist, distance: 0.12, bay: 17 }),
    rect(tall + 50, 800 - 650, 7, 80, s.tone(paint.charcoal, 0.15)),
    skyline(s, 850, 120, 260, { distance: 0.1, bay: 22 }),
    ground(s, 830, paint.forest),
    Array.from({ length: 15 }, (_, i) =>
      tree(
        s,
        i * 115 + s.between(-30, 30),
        s.between(880, 930),
        s.between(110, 170),
        i % 3 ? paint.leaf : paint.forest,
      ),
    ).join(''),
  ].join('')
}
