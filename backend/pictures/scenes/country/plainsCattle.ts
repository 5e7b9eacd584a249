/*
 * Draws a rider among grazing cattle on an open plain, as SVG pieces joined from far to near. Thin
 * strips and small palms mark the distance, a loose herd fills the middle, and larger animals
 * stand in front. Nothing is sorted by depth, so the order of the list alone decides what covers
 * what.
 */
import { cow, horse } from '../../kit/animals'
import { clouds, grass, ground, palm, shade, sky } from '../../kit/land'
import { paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { rect } from '../../kit/shapes'

export function plainsCattle(s: Sketch): string {
  // Herd cows sit about 105 apart with up to 20 of drift, and i % 3 spreads them over the heights
  // 655, 670 and 685. The shade patches must precede the animals standing on them. The rider is a
  // separate figure placed by hand at 846, 678 over the horse at 850, 860, so move or resize both
  // together and keep the horse first.
  return [
    sky(s, 590, s.between(380, 1240), 480),
    clouds(s, 120, 420, 5),
    rect(-40, 572, 1680, 30, s.tone(paint.forest, 0.5)),
    ground(s, 590, paint.moss),
    ...Array.from({ length: 8 }, () =>
      palm(s, s.between(0, 1600), s.between(596, 612), s.between(90, 170), 0.34),
    ),
    rect(-40, 640, 1680, 26, s.light.sky[3], 'opacity="0.5"'),
    ...Array.from({ length: 16 }, (_, i) =>
      cow(s, i * 105 + s.between(-20, 20), 655 + (i % 3) * 15, 0.42, {
        left: s.chance(0.4),
        grazing: s.chance(0.5),
        distance: 0.2,
      }),
    ),
    shade(520, 800, 250, 26),
    shade(1190, 815, 260, 26),
    shade(860, 862, 320, 34),
    cow(s, 500, 800, 0.95, { grazing: true }),
    cow(s, 1190, 812, 1, { left: true, color: paint.paper }),
    cow(s, 250, 870, 1.25, { color: paint.clay }),
    horse(s, 850, 860, 1.5),
    figure(s, 846, 678, 330, {
      seated: true,
      top: paint.paper,
      hat: 'straw',
      pose: {
        lean: -2,
        legs: [46, -6, 40, -10],
        arms: [34, 78, 40, 84],
      },
    }),
    ...Array.from({ length: 14 }, (_, i) =>
      grass(s, i * 125, s.between(890, 940), 84, i % 2 ? paint.ochre : paint.leaf),
    ),
  ].join('')
}
