import { canoe } from '../../kit/boats'
import { grass, hills, leaves, palm, sky, tree, water } from '../../kit/land'
import { paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { flock } from './flock'

export function riverBoat(s: Sketch): string {
  const sun = s.between(880, 1150)
  return [
    sky(s, 520, sun, 400),
    hills(s, { y: 430, height: 110, color: paint.forest, distance: 0.56 }),
    ...Array.from({ length: 22 }, (_, i) =>
      tree(s, i * 80 + s.between(-20, 20), 528, s.between(100, 170), i % 3 ? paint.leaf : paint.forest, 0.36),
    ),
    ...Array.from({ length: 5 }, () => palm(s, s.between(0, 1600), 528, s.between(170, 230), 0.3)),
    water(s, 522, sun),
    canoe(s, 1240, 590, 210, { people: 3, distance: 0.25, color: paint.teal }),
    flock(s, s.between(300, 560), 230),
    canoe(s, s.between(740, 800), 790, 720, { people: 3 }),
    leaves(s, 60, 960, 300, paint.forest),
    leaves(s, 1560, 960, 320, paint.forest),
    ...[150, 300, 1360, 1460].map((x) => grass(s, x, 930, 150, paint.leaf)),
  ].join('')
}
