/*
 * Draws twelve dishes from above, each as a string of SVG shapes around the point 0, 0, so that
 * the user of the list can put them on any plate. Small helpers spread things around a circle,
 * turn an angle into a point, and draw a leaf or a shaded ball. Each dish layers these from the
 * bottom up, as later shapes cover earlier ones. Positions and picks come from the sketch passed
 * in, and no state is kept between dishes.
 */
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, moved, path, rect, round, stroke } from '../../kit/shapes'

/** A dish as it is seen from above, around the middle of its plate; the plate's own floor has a radius of 240. */
type Dish = (s: Sketch) => string

/**
 * Divides the full circle into equal steps, in radians, and joins the pieces. With a count of 4
 * the angles are 0, 1.57, 3.14 and 4.71; the full turn itself is left out, as it would land on the
 * first piece again.
 */
const turns = (count: number, draw: (angle: number, index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw((index / count) * Math.PI * 2, index)).join('')

/**
 * Takes radians. Because y grows downwards in SVG, angles run clockwise: a quarter turn at reach
 * 100 lies 100 below the middle.
 */
const at = (angle: number, reach: number) => [Math.cos(angle) * reach, Math.sin(angle) * reach] as const

/**
 * Unlike the angles above, turn is in degrees. The leaf points up at 0 and is 64 long at size 1.
 */
const leaf = (s: Sketch, x: number, y: number, size: number, turn: number, color: string = paint.leaf) =>
  moved(
    path('M0 -30Q22 0 0 34Q-22 0 0 -30Z', s.tone(color)) +
      stroke('M0 -24V28', s.tone(lighter(color, 0.35)), 3),
    x,
    y,
    size,
    turn,
  )

/**
 * The shadow is shifted by 8 and 12 percent of the radius, so large and small balls seem lit from
 * the same side.
 */
const round3d = (s: Sketch, x: number, y: number, r: number, color: string) =>
  circle(x + r * 0.08, y + r * 0.12, r, paint.night, 'opacity="0.22"') +
  circle(x, y, r, s.blend(s.tone(lighter(color, 0.22)), s.tone(darker(color, 0.2)), [0, 0, 1, 1]))

/**
 * The cheese edge wavers between 172 and 202 at its points and so leaves a ring of the sauce,
 * radius 212, in view. The cuts come last to run through the toppings; their ends, such as 122,
 * 211, are 244 long at steps of 60 degrees.
 */
const pizza: Dish = (s) =>
  round3d(s, 0, 0, 244, '#c98a4a') +
  circle(0, 0, 212, s.tone(paint.brick)) +
  blob(
    Array.from({ length: 22 }, (_, i) => at((i / 22) * 6.283, 186 + s.between(-14, 16))),
    s.tone(lighter(paint.amber, 0.3)),
  ) +
  turns(7, (angle) => {
    // Seven slices are about 0.9 radians apart and each strays by at most 0.2, so their directions
    // stay at least 0.5 apart.
    const [x, y] = at(angle + s.between(-0.2, 0.2), s.between(86, 150))
    return round3d(s, x, y, 33, paint.brick) + circle(x - 8, y - 8, 6, s.tone(lighter(paint.clay, 0.3)))
  }) +
  turns(9, (angle) => {
    const [x, y] = at(angle + 0.4, s.between(30, 172))
    return leaf(s, x, y, 0.75, s.whole(0, 180))
  }) +
  stroke(
    'M0 0L244 0M0 0L122 211M0 0L-122 211M0 0L-244 0M0 0L-122 -211M0 0L122 -211',
    s.tone('#8f5a2c'),
    4,
    'opacity="0.55"',
  )

/**
 * The outer circle shows as a rim 14 wide around the broth. The two corn pieces land at -70, 40
 * and 60, -80 with turns of 24 and -36, and the kernels are dotted within each piece's own frame
 * so that they turn with it.
 */
const soup: Dish = (s) =>
  circle(0, 0, 236, s.tone(darker(paint.ochre, 0.12))) +
  circle(0, 0, 222, s.blend(s.tone('#eec877'), s.tone(paint.ochre), [0, 0, 1, 1])) +
  turns(6, (angle) => {
    const [x, y] = at(angle, s.between(70, 150))
    return blob(
      [x - 30, y - 18, x + 6, y - 30, x + 34, y - 4, x + 16, y + 26, x - 24, y + 20],
      s.tone('#f6e3a4'),
    )
  }) +
  [-70, 60]
    .map((x, i) =>
      moved(
        rect(-46, -26, 92, 52, s.tone(paint.amber), 'rx="18"') +
          s.stipple(40, (r) => [-38 + r() * 76, -18 + r() * 36], s.tone(paint.ochre), 0.9, 9),
        x,
        40 - i * 120,
        1,
        24 - i * 60,
      ),
    )
    .join('') +
  path('M-20 -150Q90 -190 150 -70Q60 -20 -30 -60Q-60 -110 -20 -150Z', s.tone(paint.white), 'opacity="0.85"') +
  turns(12, (angle) => {
    // Twelve steps are about 0.52 radians each, so a shift of up to 0.5 keeps each pea in its own
    // sector.
    const [x, y] = at(angle + s.between(0, 0.5), s.between(20, 190))
    return circle(x, y, 9, s.tone(paint.leaf)) + circle(x - 2, y - 2, 4, s.tone(lighter(paint.moss, 0.4)))
  })

const sushi: Dish = (s) =>
  rect(-226, -150, 452, 300, s.tone(darker(paint.charcoal, 0.1)), 'rx="14"') +
  rect(
    -214,
    -138,
    428,
    276,
    s.blend(s.tone(lighter(paint.charcoal, 0.14)), s.tone(paint.charcoal), [0, 0, 1, 1]),
    'rx="10"',
  ) +
  [0, 1, 2, 3]
    .map((i) => {
      // Four rolls at -156, -52, 52 and 156 are centred on the board, and a radius of 46 leaves 12
      // between them.
      const x = -156 + i * 104
      const heart = s.pick([paint.clay, paint.leaf, paint.amber, paint.brick])
      return (
        round3d(s, x, -66, 46, paint.night) +
        circle(x, -66, 36, s.tone(paint.white)) +
        circle(x, -66, 15, s.tone(heart)) +
        circle(x + 7, -74, 7, s.tone(paint.moss))
      )
    })
    .join('') +
  [0, 1, 2]
    .map((i) => {
      // The rice reaches down to 120 and the fish laid over it only to 104, so a strip of rice
      // shows below.
      const x = -130 + i * 116
      return (
        rect(x - 38, 18, 76, 102, s.tone(paint.white), 'rx="20"') +
        rect(x - 42, 12, 84, 92, s.blend(s.tone('#ef9a73'), s.tone('#d9714f')), 'rx="24"') +
        stroke(
          `M${x - 28} 36q28 20 56 0M${x - 30} 62q30 20 60 0M${x - 26} 86q26 16 52 0`,
          s.tone('#f9cdb0'),
          6,
        )
      )
    })
    .join('')

/**
 * Lettuce goes first so that patty and bun hide the inner halves of the leaves and only a frill
 * sticks out.
 */
const burger: Dish = (s) =>
  turns(14, (angle) => {
    const [x, y] = at(angle, 176)
    // The angle is converted to degrees, and the extra 90 turns the upright leaf outwards: at
    // angle 0 it lies on the right and points right.
    return leaf(s, x, y, 1.7, (angle * 180) / Math.PI + 90, paint.moss)
  }) +
  round3d(s, 0, 0, 172, paint.brick) +
  round3d(s, -6, -8, 160, '#d08c45') +
  s.stipple(
    70,
    (r) => {
      // Without the square root the seeds would crowd the middle. A random 0.25 gives half the
      // reach, and half the reach encloses just a quarter of the area.
      const [x, y] = at(r() * 6.283, Math.sqrt(r()) * 128)
      // The shift moves the seeds along with the upper bun, which itself sits a little up and to
      // the left.
      return [x - 6, y - 12]
    },
    s.tone(paint.cream),
    0.95,
    12,
  ) +
  circle(-54, -62, 44, s.tone(paint.white), 'opacity="0.14"')

const salad: Dish = (s) =>
  Array.from({ length: 34 }, () => {
    // Uses the same square root to cover the plate evenly with leaves, which form the bed for the
    // tomatoes and cheese painted after them.
    const [x, y] = at(s.between(0, 6.28), Math.sqrt(s.between(0, 1)) * 190)
    return leaf(s, x, y, s.between(1.2, 2.2), s.whole(0, 360), s.pick([paint.leaf, paint.moss, paint.forest]))
  }).join('') +
  turns(6, (angle) => {
    const [x, y] = at(angle + 0.3, s.between(60, 150))
    return round3d(s, x, y, 34, paint.brick) + circle(x, y, 24, s.tone(lighter(paint.brick, 0.22)))
  }) +
  turns(5, (angle) => {
    const [x, y] = at(angle, s.between(20, 120))
    return rect(x - 20, y - 20, 40, 40, s.tone(paint.white), 'rx="5"')
  })

/**
 * Each shell is drawn in two parts with the filling between them: the back first, then 18 pieces
 * from y -150 to 156, then the narrow front edge that holds them in. The three turns are -8, -2
 * and 4 degrees, so the row looks laid by hand.
 */
const tacos: Dish = (s) =>
  [-130, 0, 130]
    .map((x, i) =>
      moved(
        path(
          'M-66 -170Q-118 0 -66 170Q-20 190 0 170Q40 0 0 -170Q-20 -190 -66 -170Z',
          s.blend(s.tone(lighter(paint.amber, 0.25)), s.tone(paint.ochre), [0, 0, 1, 0]),
        ) +
          Array.from({ length: 18 }, (_, k) =>
            circle(
              18 + s.between(-12, 18),
              -150 + k * 18,
              s.between(13, 20),
              s.tone(s.pick([paint.leaf, paint.brick, paint.wood, paint.white, paint.moss])),
            ),
          ).join('') +
          path(
            'M66 -170Q118 0 66 170Q46 184 40 160Q66 0 40 -160Q46 -184 66 -170Z',
            s.tone(darker(paint.ochre, 0.1)),
          ),
        x,
        0,
        0.92,
        -8 + i * 6,
      ),
    )
    .join('')

/**
 * The onion rings are written out as circle tags with no fill, so the fish stays visible through
 * them.
 */
const ceviche: Dish = (s) =>
  circle(0, 0, 226, s.blend(s.tone('#f3ead2'), s.tone('#e2cfa0'), [0, 0, 1, 1])) +
  Array.from({ length: 26 }, () => {
    // Fish pieces are centred within 160, while the broth reaches 226, which leaves a margin of
    // clear broth for the lime.
    const [x, y] = at(s.between(0, 6.28), Math.sqrt(s.between(0, 1)) * 160)
    return moved(
      path(
        'M-26 10Q-20 -26 14 -22Q34 -12 20 8Q2 -6 -6 16Z',
        s.tone(s.pick(['#f0a98a', '#f6c9ae', paint.white])),
      ),
      x,
      y,
      1,
      s.whole(0, 360),
    )
  }).join('') +
  turns(
    5,
    (angle) =>
      `<circle cx="${round(at(angle, 120)[0])}" cy="${round(at(angle, 120)[1])}" r="38" fill="none" stroke="${s.tone('#a3507a')}" stroke-width="7" opacity="0.8"/>`,
  ) +
  turns(3, (angle) => {
    // At 178 out with a radius of 40, the lime slices end at 218, inside the edge of the broth.
    const [x, y] = at(angle + 0.8, 178)
    return (
      circle(x, y, 40, s.tone(paint.leaf)) +
      circle(x, y, 32, s.tone(lighter(paint.moss, 0.6))) +
      stroke(`M${round(x - 28)} ${round(y)}h56M${round(x)} ${round(y - 28)}v56`, s.tone(paint.moss), 4)
    )
  })

const pasta: Dish = (s) =>
  turns(26, (angle, i) => {
    // Five sizes repeat, giving half widths from 104 to 216, so the strands cross at many depths.
    const reach = 60 + (i % 5) * 28
    const [x, y] = at(angle, 36)
    // The rotation has no centre of its own and so turns around the plate's middle, carrying the
    // offset ellipse with it. Steps of 29 degrees give the 26 strands 26 different turns.
    return `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${reach + 44}" ry="${round(reach * 0.8 + 40)}" transform="rotate(${i * 29})" fill="none" stroke="${s.tone(i % 2 ? '#f0cf86' : '#e0b463')}" stroke-width="11"/>`
  }) +
  blob(
    Array.from({ length: 12 }, (_, i) => at((i / 12) * 6.283, s.between(76, 112))),
    s.tone(paint.brick),
  ) +
  turns(4, (angle) => {
    const [x, y] = at(angle, 46)
    return round3d(s, x, y, 30, paint.wood)
  }) +
  leaf(s, 4, -4, 1.5, 30) +
  leaf(s, 30, 14, 1.3, 110)

/**
 * The inner shape repeats the outer one slightly smaller, and the dark rest forms the crust. The
 * chips are scattered around one spot below right and turned by 41 degrees more each time, so they
 * form a loose heap.
 */
const steak: Dish = (s) =>
  blob(
    [-190, -60, -80, -140, 60, -120, 130, -40, 90, 70, -40, 96, -160, 60],
    s.tone(darker(paint.bark, 0.15)),
  ) +
  blob(
    [-176, -60, -76, -126, 54, -108, 116, -38, 78, 56, -40, 80, -148, 48],
    s.blend(s.tone(lighter(paint.wood, 0.08)), s.tone(paint.bark), [0, 0, 1, 1]),
  ) +
  stroke(
    'M-140 -50L-60 60M-90 -90L10 62M-30 -106L66 44M30 -100L104 0',
    s.tone(paint.night),
    11,
    'opacity="0.55"',
  ) +
  Array.from({ length: 9 }, (_, i) =>
    moved(
      rect(-52, -11, 104, 22, s.blend(s.tone(lighter(paint.amber, 0.2)), s.tone(paint.ochre)), 'rx="5"'),
      60 + s.between(-70, 90),
      150 + s.between(-30, 34),
      1,
      i * 41,
    ),
  ).join('') +
  leaf(s, 150, -120, 1.6, 30) +
  leaf(s, 176, -84, 1.4, 80) +
  round3d(s, 168, -10, 34, paint.brick)

/**
 * The same outline is used for shadow and cake body, and the icing stops about 20 short at the
 * front so that the dark side shows. The berries climb 12 for each 44 to the right, in line with
 * that front edge. The variant decides their colour.
 */
const cake: Dish = (s) =>
  path('M-30 -200L210 120Q120 196 -60 190Z', paint.night, 'opacity="0.2" transform="translate(12 18)"') +
  path('M-30 -200L210 120Q120 196 -60 190Z', s.tone(paint.bark)) +
  path('M-30 -200L198 100Q110 170 -56 164Z', s.blend(s.tone('#f7e6d2'), s.tone('#e9c9b0'), [0, 0, 1, 1])) +
  [0, 1, 2, 3, 4]
    .map((i) => round3d(s, -20 + i * 44, 132 - i * 12, 22, s.variant % 2 ? paint.brick : paint.wine))
    .join('') +
  leaf(s, -6, -80, 1.2, 20)

/**
 * Each scoop ends within the bowl's inner radius of 176: the first lies 76 from the middle and has
 * a radius of 92, which makes 168. The third flavour depends on the variant, and the wafer and
 * cherry go on last.
 */
const iceCream: Dish = (s) =>
  circle(
    0,
    0,
    200,
    s.blend(s.tone(lighter(paint.teal, 0.5)), s.tone(lighter(paint.teal, 0.15)), [0, 0, 1, 1]),
  ) +
  circle(0, 0, 176, s.tone(darker(paint.teal, 0.2))) +
  [
    [-62, -44, '#f2b7b0'],
    [66, -38, '#f4e2b8'],
    [0, 62, s.variant % 2 ? '#7a4a36' : '#b9d3a0'],
  ]
    .map(
      ([x, y, color]) =>
        round3d(s, x as number, y as number, 92, color as string) +
        circle((x as number) - 30, (y as number) - 32, 18, s.tone(paint.white), 'opacity="0.5"'),
    )
    .join('') +
  path('M70 -60L214 -170L234 -146L96 -34Z', s.tone(paint.ochre)) +
  round3d(s, 2, -4, 24, paint.brick)

/**
 * The handle starts at 150, under the coffee's dark edge of 160, so no joint shows. The milk
 * pattern is four nested hearts that shrink from 80 to 26 in half width at their sides; every
 * second one has the brown of the coffee and makes the cream look like separate lines.
 */
const coffee: Dish = (s) =>
  round3d(s, 0, 0, 190, paint.paper) +
  path('M150 -40h92q44 40 0 80h-92Z', s.tone(darker(paint.paper, 0.08))) +
  circle(0, 0, 160, s.tone(darker(paint.wood, 0.35))) +
  circle(0, 0, 152, s.blend(s.tone('#b77b47'), s.tone(paint.wood), [0, 0, 1, 1])) +
  [0, 1, 2, 3]
    .map((i) =>
      path(
        `M0 ${-104 + i * 34}Q${92 - i * 20} ${-120 + i * 34} ${80 - i * 18} ${-50 + i * 28}Q${50 - i * 10} ${10 + i * 16} 0 ${40 + i * 14}Q${-50 + i * 10} ${10 + i * 16} ${-80 + i * 18} ${-50 + i * 28}Q${-92 + i * 20} ${-120 + i * 34} 0 ${-104 + i * 34}Z`,
        s.tone(i % 2 ? '#b77b47' : paint.cream),
      ),
    )
    .join('')

/**
 * The dishes are not exported by name, so a place in this list is what identifies one; reordering
 * it changes which dish an index gives.
 */
export const dishes = [
  pizza,
  soup,
  sushi,
  burger,
  salad,
  tacos,
  ceviche,
  pasta,
  steak,
  cake,
  iceCream,
  coffee,
]
