/*
 * Describes the evening square as a `TourScene`: a mood, a middle and a `draw` that returns the
 * SVG pieces from back to front. The helpers above it draw shops, their goods, strings of lights
 * and the table, and take their colours and glows from the `Sketch` they are handed. Shops and
 * goods measure their heights from `street`, the line where the houses meet the square.
 */
import { castShadow } from '../../../backend/pictures/kit/indoors'
import { sky } from '../../../backend/pictures/kit/land'
import { darker, lighter, paint } from '../../../backend/pictures/kit/palette'
import { figure } from '../../../backend/pictures/kit/people'
import { poses } from '../../../backend/pictures/kit/poses'
import type { Sketch } from '../../../backend/pictures/kit/Sketch'
import { circle, ellipse, path, polygon, rect, round, stroke } from '../../../backend/pictures/kit/shapes'
import { plant, vessel } from '../../../backend/pictures/kit/things'
import { townHouse } from '../../../backend/pictures/kit/town'
import { repeat } from '../repeat'
import type { TourScene } from './tourPicture'

const street = 330

/** A shop with its window lit from inside and a striped awning; (x, street) is its left foot. */
function shop(
  s: Sketch,
  x: number,
  width: number,
  color: string,
  goods: (x: number, width: number) => string,
) {
  // For a street at 330 the top is 154, the wall runs from 144 to 330 and the window from 184 to
  // 296.
  const [top, stripes] = [street - 176, 8]
  // The awning flares from its middle: the lower edge of each stripe is 3 wider than the upper one
  // and shifted by its place, so neighbours still meet below and the whole ends 12 further out on
  // either side. Another number of stripes changes that overhang.
  const stripe = width / stripes
  return [
    rect(x, top - 10, width, 186, s.tone(darker(color, 0.3))),
    rect(x + 12, top + 30, width - 24, 112, s.blend('#ffe6ad', '#f0b45c')),
    goods(x + 12, width - 24),
    rect(x + 12, top + 142, width - 24, 10, s.tone(lighter(color, 0.2))),
    repeat(stripes, (i) =>
      path(
        `M${round(x + i * stripe)} ${top - 12}h${round(stripe)}l${round((i - stripes / 2 + 1) * 3)} 50a${round(stripe / 2)} 13 0 0 1 ${round(-stripe - 3)} 0Z`,
        i % 2 ? '#f6e6c6' : color,
      ),
    ),
    s.glow(x + width / 2, street - 40, width * 0.72, '#ffc873', 0.42),
  ].join('')
}

/**
 * Takes the sketch first and returns the function that `shop` calls with the inside of its window.
 * A shop of 240 has a window of 216, which holds 14 books. They are 46 to 67 high, and `y` takes
 * off the same height, so all stand on one shelf line, 38 above the street.
 */
const books = (s: Sketch) => (x: number, width: number) =>
  repeat(Math.floor(width / 15), (i) =>
    rect(
      x + 6 + i * 15,
      street - 38 - 46 - (i % 4) * 7,
      11,
      46 + (i % 4) * 7,
      s.pick([paint.brick, paint.teal, paint.moss, paint.wine, paint.ink]),
      'rx="1.5"',
    ),
  )

/**
 * Works like `books`, at steps of 30: a window of 206 holds 6 vessels. The first and the fourth
 * are jars, the others bottles.
 */
const bottles = (s: Sketch) => (x: number, width: number) =>
  repeat(Math.floor(width / 30), (i) =>
    vessel(
      s,
      x + 20 + i * 30,
      street - 35,
      62 - (i % 2) * 14,
      s.pick([paint.teal, paint.brick, paint.moss]),
      i % 3 ? 'bottle' : 'jar',
    ),
  )

function lights(s: Sketch, x1: number, y1: number, x2: number, y2: number, sag: number): string {
  // A point on the string at `t` from 0 to 1, sagging most in the middle.
  const at = (t: number) => [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + Math.sin(t * Math.PI) * sag] as const
  // About one bulb for each 54 units: a span of 470 gets 9. They sit at half steps, so none hangs
  // at an end, and two strings that meet at one point do not double a bulb there.
  const count = Math.round(Math.abs(x2 - x1) / 54)
  // A quadratic curve reaches only half way to its control point, hence twice the sag: the cord
  // then hangs as deep in the middle as `at` puts the bulbs.
  return (
    stroke(
      `M${x1} ${y1}Q${(x1 + x2) / 2} ${round((y1 + y2) / 2 + sag * 2)} ${x2} ${y2}`,
      s.tone(paint.charcoal),
      2.4,
    ) +
    repeat(count, (i) => {
      const [x, y] = at((i + 0.5) / count)
      return s.glow(x, y + 8, 34, '#ffd27d', 0.75) + circle(x, y + 8, 5.6, '#fff0c4')
    })
  )
}

/**
 * (x, y) is the middle of the table top; the foot stands 150 lower, where the shadow lies. The
 * darker ellipse 6 below the top shows as its edge.
 */
function table(s: Sketch, x: number, y: number, width: number): string {
  const glass = (at: number, color: string) =>
    path(`M${round(at - 9)} ${y - 38}h18l-3 22h-12Z`, color, 'opacity="0.92"') +
    rect(at - 1.5, y - 18, 3, 13, '#f3e3c4') +
    ellipse(at, y - 5, 9, 2.6, '#f3e3c4')
  return [
    castShadow(x, y + 150, width * 0.6, 70, 22),
    rect(x - 5, y, 10, 150, s.tone(paint.charcoal)),
    ellipse(x, y + 150, width * 0.2, 8, s.tone(paint.charcoal)),
    ellipse(x, y + 6, width / 2, 15, s.tone(darker(paint.brick, 0.35))),
    ellipse(x, y, width / 2, 15, s.blend('#f7e3ba', '#d9a863', [0, 0, 1, 0])),
    glass(x - width * 0.26, '#d8683f'),
    glass(x + width * 0.24, '#e9a441'),
    ellipse(x, y - 4, width * 0.13, 6, '#fff5dd'),
    ellipse(x, y - 8, width * 0.08, 6, paint.moss),
    s.glow(x, y - 12, 96, '#ffd48a', 0.42),
  ].join('')
}

/** An evening in the old town: shops that are still open, friends at the tables, lights over the square. */
export const clubEvening: TourScene = {
  mood: 'dusk',
  middle: 804,
  draw(s) {
    // The chair is drawn before the figure and so stays behind it. `left` is the way the guest
    // faces, and the back of the chair goes to the other side: at 914 facing left it stands at
    // 948, at 694 facing right at 660.
    const sit = (
      x: number,
      top: string,
      left: boolean,
      arms: readonly [number, number, number, number],
      long: boolean,
    ) =>
      stroke(
        `M${x + (left ? 34 : -34)} 392v-104M${x + (left ? 34 : -34)} 394h${left ? -62 : 62}M${x - 26} 396v104M${x + 26} 396v104`,
        s.tone(paint.charcoal),
        7,
      ) + figure(s, x, 384, 330, { seated: true, left, top, long, pose: { ...poses.sit, lean: 4, arms } })
    // From back to front. Each shop starts 10 inside its house and is 20 narrower, so the two must
    // move together. The square comes after the shops and covers the glow that spills below the
    // street. Its rows of paving lie further apart towards the viewer, 13 and then 21 units for
    // the first two steps, with odd rows shifted by half a stone. The guests sit 110 to either
    // side of the table at 804, which is drawn last and stands before them.
    return [
      sky(s, 320, 800, 40),
      townHouse(s, -230, street, 300, 340, { wall: paint.ochre, trim: paint.ink }),
      townHouse(s, 60, street, 290, 400, { wall: paint.clay, trim: paint.forest }),
      townHouse(s, 340, street, 260, 340, { wall: paint.paper, trim: paint.teal, doors: 2 }),
      townHouse(s, 590, street, 250, 376, { wall: paint.ochre, trim: paint.ink, doors: 2 }),
      townHouse(s, 832, street, 270, 330, { wall: paint.mist, trim: paint.brick, doors: 2 }),
      townHouse(s, 1094, street, 250, 390, { wall: paint.clay, trim: paint.teal, doors: 2 }),
      townHouse(s, 1336, street, 300, 350, { wall: paint.paper, trim: paint.forest }),
      shop(s, 350, 240, paint.teal, books(s)),
      shop(s, 600, 230, paint.brick, bottles(s)),
      shop(s, 842, 250, paint.forest, books(s)),
      shop(s, 1104, 230, paint.ochre, bottles(s)),
      rect(
        -40,
        street,
        1680,
        760,
        s.blend(s.tone(lighter(paint.clay, 0.05)), s.tone(darker(paint.wine, 0.3))),
      ),
      polygon(
        [-40, street, 1640, street, 1640, street + 12, -40, street + 12],
        s.tone(paint.sand),
        'opacity="0.7"',
      ),
      repeat(11, (row) =>
        stroke(
          repeat(26, (i) => `M${(i - 1) * 66 + (row % 2) * 33} ${street + 26 + row * row * 4 + row * 9}h44`),
          s.tone(paint.wine),
          2.4 + row * 0.3,
          'opacity="0.34"',
        ),
      ),
      plant(s, 560, street + 34, 130),
      plant(s, 1118, street + 34, 130),
      figure(s, 470, street + 66, 250, { pose: poses.walk, top: paint.cream, bag: true }),
      figure(s, 1250, street + 60, 250, {
        pose: poses.walk,
        left: true,
        top: paint.teal,
        dress: true,
        long: true,
      }),
      lights(s, 330, -60, 800, -10, 40),
      lights(s, 800, -10, 1320, -74, 44),
      lights(s, 420, 62, 1210, 50, 52),
      sit(694, paint.teal, false, [36, 108, 30, 84], true),
      sit(914, paint.brick, true, [52, 132, 26, 80], false),
      table(s, 804, 356, 190),
    ].join('')
  },
}
