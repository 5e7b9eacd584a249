/*
 * Stages a street carnival: houses and strings of flags behind, a crowd and two musicians in the
 * middle, two dancers in front and confetti over everything. Local code builds the dancers in
 * proportion to their size and hangs the flags by a curve formula. All pieces end up in one SVG
 * string, so a later entry covers an earlier one. Moving an entry in the list therefore changes
 * what is seen, not just where the code stands.
 */
import { ground, sky } from '../../kit/land'
import { clothes, darker, lighter, paint } from '../../kit/palette'
import { crowd, figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, line, moved, path, polygon, rect, round, stroke } from '../../kit/shapes'
import { townHouse } from '../../kit/town'

export function carnival(s: Sketch): string {
  const dancer = (x: number, base: number, size: number, color: string, accent: string, left: boolean) => {
    const way = left ? -1 : 1
    // Only the raised corner of the skirt depends on way: it lies 0.56 of size to the right of x,
    // or 0.44 to the left when left is set. The remaining points are the same for both directions.
    const skirt = path(
      `M${round(x - size * 0.07)} ${round(base - size * 0.58)}h${round(size * 0.14)}Q${round(x + size * 0.46)} ${round(base - size * 0.42)} ${round(x + size * 0.5 * way + size * 0.06)} ${round(base - size * 0.5)}Q${round(x + size * 0.44)} ${round(base - size * 0.06)} ${round(x)} ${round(base - size * 0.05)}T${round(x - size * 0.42)} ${round(base - size * 0.2)}Q${round(x - size * 0.2)} ${round(base - size * 0.34)} ${round(x - size * 0.07)} ${round(base - size * 0.58)}Z`,
      s.blend(s.tone(lighter(color, 0.15)), s.tone(darker(color, 0.25))),
    )
    // Each ruffle sits higher and is narrower than the one before, following the skirt as it
    // tapers. The colours run accent, paper, accent.
    const ruffles = [0.1, 0.17, 0.24]
      .map((drop, i) =>
        stroke(
          `M${round(x - size * (0.38 - i * 0.07))} ${round(base - size * (0.14 + drop))}Q${round(x)} ${round(base - size * drop + size * 0.04)} ${round(x + size * (0.42 - i * 0.06))} ${round(base - size * (0.12 + drop))}`,
          s.tone(i % 2 ? paint.paper : accent),
          size * 0.022,
        ),
      )
      .join('')
    // The skirt must follow the figure to cover its legs, and the ruffles must follow the skirt.
    // The two flower discs are placed near the top of the figure and swap sides with way.
    return (
      figure(s, x, base, size, {
        left,
        top: color,
        bottom: paint.wine,
        long: true,
        pose: {
          lean: -8,
          legs: [14, 4, -22, -40],
          arms: [62, 110, -70, -120],
          nod: -8,
        },
      }) +
      skirt +
      ruffles +
      circle(x - way * size * 0.02, base - size * 0.97, size * 0.035, s.tone(accent)) +
      circle(x + way * size * 0.03, base - size * 0.98, size * 0.03, s.tone(paint.amber))
    )
  }
  // Three strings, each lower than the last, with a random sideways pull on the middle of the
  // curve.
  const strings = [0, 1, 2].map((row) => {
    const hang = `M-40 ${20 + row * 90}Q${s.between(500, 1100)} ${210 + row * 90} 1640 ${10 + row * 80}`
    return (
      stroke(hang, s.tone(paint.charcoal), 3) +
      Array.from({ length: 21 }, (_, i) => {
        // Dividing by 20 for 21 flags puts the first at 0 and the last at 1, so both ends of the
        // string carry one.
        const t = i / 20
        const x = -40 + 1680 * t
        // Quadratic Bezier height from the same three values as in hang, so change them in both
        // places. For row 0 at t 0.5 it gives 5 + 105 + 2.5 = 112.5.
        const y =
          (1 - t) ** 2 * (20 + row * 90) + 2 * t * (1 - t) * (210 + row * 90) + t * t * (10 + row * 80)
        // Adding row shifts the colours by one from string to string. The remainder stays within 0
        // to 4, which is what makes the cast to string hold.
        return polygon(
          [x - 20, y, x + 20, y, x, y + 42],
          s.tone([paint.brick, paint.amber, paint.teal, paint.paper, paint.moss][(i + row) % 5] as string),
        )
      }).join('')
    )
  })
  // One decorated cylinder is drawn before the left musician and the other after, so the figure
  // stands between them. In the poses, arms must follow the spread, or the preset arms would
  // replace the ones given here.
  return [
    sky(s, 620, s.between(400, 1200), 330),
    ...[-60, 230, 520, 810, 1100, 1390].map((x) =>
      townHouse(s, x, 640, 280, s.between(290, 370), { distance: 0.2 }),
    ),
    ...strings,
    ground(s, 630, paint.sand),
    crowd(s, 600, 34, { distance: 0.2 }),
    moved(
      rect(-26, -70, 52, 130, s.tone(paint.brick)) +
        ellipse(0, -70, 27, 9, s.tone(paint.cream)) +
        stroke('M-26 -50L26 40M26 -50L-26 40', s.tone(paint.amber), 4),
      420,
      780,
      1.1,
    ),
    figure(s, 370, 880, 400, {
      top: paint.white,
      bottom: paint.white,
      hat: 'straw',
      pose: {
        ...poses.reach,
        arms: [40, 70, 50, 90],
      },
    }),
    moved(
      rect(-30, -80, 60, 140, s.tone(paint.teal)) + ellipse(0, -80, 31, 10, s.tone(paint.cream)),
      420,
      750,
      1,
    ),
    figure(s, 1240, 880, 410, {
      left: true,
      top: paint.white,
      bottom: paint.white,
      hat: 'straw',
      pose: {
        ...poses.walk,
        arms: [30, 120, 40, 124],
      },
    }),
    line(1200, 640, 1120, 668, s.tone(paint.bark), 11),
    dancer(s.between(960, 1010), 830, 420, paint.teal, paint.amber, true),
    dancer(s.between(650, 720), 890, 560, s.pick([paint.brick, paint.ochre]), paint.amber, false),
    ...Array.from({ length: 90 }, () => {
      const [x, y] = [s.between(0, 1600), s.between(-100, 880)]
      // Rotates about the piece's own corner; without that centre it would swing round the
      // picture's origin and land elsewhere.
      return rect(
        x,
        y,
        11,
        7,
        s.tone(s.pick(clothes)),
        `transform="rotate(${s.whole(0, 90)} ${round(x)} ${round(y)})"`,
      )
    }),
  ].join('')
}
