/*
 * Builds the dawn scene as one string of SVG elements, painted in the order of the array: sky and
 * hills first, then floor and railing, then the reader with the paper, the table and the plants. A
 * later entry covers an earlier one, so the order is the depth. drawTourPicture calls draw and
 * lays a navy overlay on the result from y 330 down, which is why the gestures and the paper stay
 * above that height.
 */
import { clouds, hills, sky } from '../../../backend/pictures/kit/land'
import { darker, lighter, paint } from '../../../backend/pictures/kit/palette'
import { figure } from '../../../backend/pictures/kit/people'
import { ellipse, path, polygon, rect, stroke } from '../../../backend/pictures/kit/shapes'
import { plant } from '../../../backend/pictures/kit/things'
import { skyline } from '../../../backend/pictures/kit/town'
import { repeat } from '../repeat'
import type { TourScene } from './tourPicture'

/**
 * Railing, table, cup, plants and figure are placed relative to this height. The paper has fixed
 * coordinates, so a new value here, or a new pose, means moving the two polygons and their print
 * by hand as well.
 */
const floor = 404

/** The city wakes up, and somebody on the terrace has the paper already. */
export const morningTerrace: TourScene = {
  mood: 'dawn',
  middle: 800,
  // The seams of the floor lie at floor + 24 + i * i * 14, so for i = 0, 1, 2 at 428, 442 and 484:
  // the growing gaps make the floor come towards the viewer.
  draw(s) {
    return [
      sky(s, 330, 700, 120),
      clouds(s, -60, 120, 5),
      s.glow(700, 120, 420, '#ffe0a3', 0.55),
      hills(s, { y: 190, height: 210, color: paint.forest, distance: 0.66, rocky: true }),
      hills(s, { y: 270, height: 120, color: paint.forest, distance: 0.42 }),
      skyline(s, 400, 60, 170, { distance: 0.4, bay: 13 }),
      skyline(s, 420, 40, 110, { distance: 0.2, bay: 16 }),
      rect(-40, floor, 1680, 700, s.blend('#7a4a3c', '#3a2a36')),
      stroke(
        repeat(6, (i) => `M-40 ${floor + 24 + i * i * 14}h1680`),
        '#57352f',
        3,
        'opacity="0.5"',
      ),
      // The railing, behind whoever leans on it.
      repeat(42, (i) => rect(-30 + i * 40, floor - 96, 5, 98, paint.ink, 'opacity="0.82"')),
      rect(-40, floor - 104, 1680, 10, paint.ink),
      rect(-40, floor - 6, 1680, 8, paint.ink),
      figure(s, 846, floor + 44, 330, {
        left: true,
        top: paint.wine,
        bottom: paint.slate,
        skin: '#a87050',
        hair: '#2d2220',
        pose: { lean: 4, nod: 12, legs: [10, 2, -8, -4], arms: [34, 100, 46, 106] },
      }),
      // The paper in their hands.
      polygon([700, 190, 752, 176, 752, 262, 700, 278], '#fff3d6'),
      polygon([752, 176, 800, 190, 800, 276, 752, 262], '#ead7ad'),
      stroke(
        `M708 204l36 -10M708 218l36 -10M708 232l24 -7M760 196l32 9M760 210l32 9M760 224l32 9`,
        paint.ink,
        3,
        'opacity="0.6"',
      ),
      // A small table with the first coffee.
      ellipse(620, floor - 62, 74, 13, lighter(paint.brick, 0.16)),
      rect(615, floor - 58, 10, 112, darker(paint.brick, 0.4)),
      ellipse(620, floor + 56, 40, 8, darker(paint.brick, 0.5)),
      path(`M600 ${floor - 94}h36v14a18 14 0 0 1 -36 0Z`, '#fdf6e6'),
      stroke(`M636 ${floor - 90}q14 2 8 14q-4 6 -12 4`, '#fdf6e6', 4),
      stroke(
        `M612 ${floor - 106}q-8 -12 0 -22t0 -24M625 ${floor - 106}q-8 -12 0 -22t0 -24`,
        '#ffffff',
        3,
        'opacity="0.5"',
      ),
      plant(s, 1010, floor + 60, 210),
      plant(s, 520, floor + 70, 170),
    ].join('')
  },
}
