/*
 * Builds the outdoor background as SVG markup: sky, land, water and plants, returned as strings in
 * which later shapes cover earlier ones. `hills` has `ridge` make a line of points and hands it to
 * `land`, which closes it down to the lower edge and brushes it with dots. The y axis points down,
 * so smaller values lie higher. Random sizes and places come from the sketch, and sky and water
 * also read its light and mood.
 */
import { darker, lighter, mix, paint } from './palette'
import type { Sketch } from './Sketch'
import { blob, circle, curve, ellipse, outline, type Point, path, rect, round, stroke } from './shapes'

/**
 * Full-width shapes overshoot the 0 to 1600 span, over which dots are scattered, by 40 units on
 * each side, so their ends stay out of it.
 */
const left = -40
const right = 1640
const bottom = 1080

/** The whole sky down to the horizon, with its sun or moon at `sunX`, clouds and stars. */
export function sky(s: Sketch, horizon = 620, sunX = 1080, sunY = horizon - 210): string {
  const [top, high, low, edge] = s.light.sky
  // The rectangle starts at -180 and is `horizon + 200` tall, so it runs 20 units past the horizon
  // and leaves no gap behind land or water that begins there.
  const parts = [
    rect(
      left,
      -180,
      right - left,
      horizon + 200,
      s.gradient([
        [0, top],
        [0.45, high],
        [0.8, low],
        [1, edge],
      ]),
    ),
  ]
  if (s.mood === 'night') parts.push(stars(s, horizon))
  if (s.mood === 'rain') parts.push(rainClouds(s))
  else {
    // By day and night the sun or moon is held high whatever `sunY` says. With the default 410 it
    // stands at 190 by day and 170 at night, and only at dawn and dusk does it sink to 410.
    const height = s.mood === 'day' ? Math.min(sunY, 190) : s.mood === 'night' ? Math.min(sunY, 170) : sunY
    parts.push(s.glow(sunX, height, 420, s.light.glow, s.mood === 'night' ? 0.35 : 0.75))
    // Both ends of the path lie on a circle of radius 36 around (sunX, height). The long outer arc
    // follows that circle, and the arc of radius 30 cuts back through the disc to leave a
    // crescent.
    const crescent = `M${round(sunX)} ${round(height - 36)}a36 36 0 1 1 -33 50a30 30 0 0 0 33 -50Z`
    parts.push(s.mood === 'night' ? path(crescent, s.light.sun) : circle(sunX, height, 46, s.light.sun))
    parts.push(clouds(s, 90, horizon - 170, s.whole(3, 5)))
  }
  return parts.join('')
}

function stars(s: Sketch, horizon: number): string {
  // Multiplying two random shares averages a quarter, not a half, so stars crowd towards the top.
  // With a horizon of 620 their mean height is 20, and none falls below 530.
  return s.stipple(
    130,
    (random) => [random() * 1600, -150 + random() * random() * (horizon + 60)],
    paint.white,
    0.75,
    2.4,
  )
}

function rainClouds(s: Sketch): string {
  const bank = (y: number, color: string) => {
    // The points go round the bank: both upper corners from right to left, then the ragged lower
    // edge from left to right. Swapping the corners would make the outline cross itself.
    const points: Point[] = [
      [right, -200],
      [left, -200],
    ]
    for (let x = left; x <= right; x += 140) points.push([x, y + s.between(-34, 34)])
    return blob(points, color, 'opacity="0.55"')
  }
  return bank(250, s.light.sky[1]) + bank(150, s.light.sky[0]) + bank(40, darker(s.light.sky[0], 0.2))
}

/** Long flat clouds with a lit top. */
export function clouds(s: Sketch, from: number, to: number, count: number): string {
  let drawn = ''
  for (let i = 0; i < count; i++) {
    const x = s.between(60, 1540)
    // A high horizon can put `to` above `from`; the range then still keeps 20 units. A horizon of
    // 250 gives 90 to 80, which becomes 90 to 110.
    const y = s.between(from, Math.max(from + 20, to))
    const width = s.between(170, 380)
    const height = width * s.between(0.09, 0.15)
    const points: Point[] = [[x - width / 2, y]]
    const humps = s.whole(3, 5)
    // Counting from 1 leaves out both ends, which stay on the flat base line. Four humps on a
    // cloud 200 wide give three raised points, at -50, 0 and 50 from its middle.
    for (let hump = 1; hump < humps; hump++) {
      points.push([x - width / 2 + (width * hump) / humps, y - height * s.between(0.7, 1.6)])
    }
    points.push(
      [x + width / 2, y],
      [x + width * 0.2, y + height * 0.22],
      [x - width * 0.25, y + height * 0.16],
    )
    const color = s.mood === 'night' ? '#35546a' : lighter(s.light.sky[3], 0.35)
    drawn += blob(
      points,
      s.gradient([
        [0, color, 0.85],
        [1, s.light.sky[2], 0.25],
      ]),
    )
  }
  return drawn
}

/** A line of heights from left to right: long waves with smaller ones on them. */
export function ridge(s: Sketch, y: number, height: number, sharpness = 1, step = 40): Point[] {
  // Faster waves are smaller: for pasture of height 100 the sizes are 100, 38.5, 23.8 and 17.2,
  // and half their sum keeps the line within about 90 units of `y`. `sharpness` is only compared
  // with 1, so 1.1 and 1.7 give the same rock.
  const waves = [1, 2.3, 4.7, 9.1].map((pace, index) => ({
    pace: pace * s.between(0.8, 1.2) * (sharpness > 1 ? 0.0062 : 0.0042),
    shift: s.between(0, 6.3),
    size: height / (1 + index * (sharpness > 1 ? 1.1 : 1.6)),
  }))
  const points: Point[] = []
  // `step` has to divide the 1680 units from `left` to `right`, as 28, 40 and 70 do. With 100 the
  // last point would be at 1560, and `land` would slant from there to the lower corner.
  for (let x = left; x <= right; x += step) {
    // Rock breaks into crests where pasture only swells.
    const swell = (turn: number) => (sharpness > 1 ? 1 - 2 * Math.abs(Math.sin(turn / 2)) : Math.sin(turn))
    points.push([
      x,
      y - waves.reduce((sum, wave) => sum + wave.size * swell(x * wave.pace + wave.shift) * 0.5, 0),
    ])
  }
  return points
}

interface HillOptions {
  y: number
  height: number
  color: string
  distance?: number
  /** Angular like rock instead of round like pasture. */
  rocky?: boolean
}

/** One layer of land that reaches down beyond the picture's edge, brushed darker towards its foot. */
export function hills(s: Sketch, { y, height, color, distance = 0, rocky = false }: HillOptions): string {
  const line = ridge(s, y, height, rocky ? 1.7 : 0.6, rocky ? 28 : 70)
  return land(s, line, color, distance, rocky)
}

/** Land under a given line. */
export function land(s: Sketch, line: readonly Point[], color: string, distance = 0, rocky = false): string {
  const top = Math.min(...line.map(([, y]) => y))
  const lit = s.tone(lighter(color, 0.12), distance)
  const deep = s.tone(darker(color, 0.28), distance)
  // The line must hold at least one point and run from left to right, because the closing strokes
  // go to the lower right corner first and then back to the left.
  const d = `${rocky ? outline(line, false) : curve(line)}L${right} ${bottom}L${left} ${bottom}Z`
  const brushed = s.stipple(
    Math.round(420 * (1 - distance * 0.7)),
    (random) => {
      // Dots hang below a random point of the line and reach deeper under its valleys: at most 274
      // units under the highest point, 324 where the line lies 50 lower. The clip removes those
      // that stray over the edge.
      const [x, y] = line[Math.floor(random() * line.length)] as Point
      return [x + random() * 60 - 20, y + 14 + random() * random() * (260 + (y - top))]
    },
    deep,
    0.4 * (1 - distance * 0.5),
    2.6,
  )
  return (
    path(
      d,
      s.gradient([
        [0, lit],
        [0.5, s.tone(color, distance)],
        [1, deep],
      ]),
    ) + s.clip(d, brushed)
  )
}

/** Level ground from `y` to the lower edge. */
export function ground(s: Sketch, y: number, color: string): string {
  const fill = s.blend(s.tone(lighter(color, 0.14), 0.12), s.tone(darker(color, 0.3)))
  return (
    rect(left, y, right - left, bottom - y, fill) +
    s.stipple(
      380,
      (random) => [random() * 1600, y + 6 + random() * (bottom - y)],
      s.tone(darker(color, 0.45)),
      0.28,
      2.8,
    )
  )
}

/** Water that carries the sky's colours and, under `sunX`, its light. */
export function water(s: Sketch, y: number, sunX = 1080, to = bottom): string {
  const [top, , low, edge] = s.light.sky
  const deep = mix(top, s.tone(paint.teal), 0.45)
  const height = to - y
  const parts = [
    rect(
      left,
      y,
      right - left,
      height,
      s.gradient([
        [0, mix(edge, deep, 0.25)],
        [0.3, mix(low, deep, 0.55)],
        [1, darker(deep, 0.3)],
      ]),
    ),
  ]
  let bright = ''
  let dull = ''
  // The power crowds dashes towards the far edge: a draw of 0.5 becomes a depth of 0.33. Dashes
  // also grow from 10 to 100 units and the sun's track widens with depth, which makes the surface
  // recede.
  for (let i = 0; i < 110; i++) {
    const depth = s.between(0, 1) ** 1.6
    const reach = 10 + depth * 90
    const down = round(y + 5 + depth * height)
    bright += `M${round(sunX + s.between(-1, 1) * (30 + depth * 210) - reach / 2)} ${down}h${round(reach * s.between(0.4, 1))}`
    dull += `M${round(s.between(-40, 1600))} ${round(y + 5 + s.between(0, 1) ** 1.4 * height)}h${round(reach * 1.3)}`
  }
  parts.push(stroke(dull, darker(deep, 0.35), 2.6, 'opacity="0.32"'))
  parts.push(stroke(bright, s.light.sun, 3, `opacity="${s.mood === 'rain' ? 0.25 : 0.6}"`))
  return parts.join('')
}

/** A leafy crown with its lit and its shaded side on a short trunk; (x, y) is the foot. */
export function tree(
  s: Sketch,
  x: number,
  y: number,
  height: number,
  color: string = paint.leaf,
  distance = 0,
): string {
  const crown = height * 0.36
  const middle = y - height * 0.62
  const points: Point[] = []
  const count = 9
  for (let i = 0; i < count; i++) {
    const angle = (i / count) * Math.PI * 2
    const reach = crown * s.between(0.84, 1.12)
    points.push([x + Math.cos(angle) * reach, middle + Math.sin(angle) * reach * 1.05])
  }
  const trunk = s.tone(paint.bark, distance)
  const width = height * 0.045
  const d = curve(points, true)
  return (
    path(
      `M${round(x - width)} ${round(y)}L${round(x - width * 0.5)} ${round(middle)}h${round(width)}L${round(x + width)} ${round(y)}Z`,
      trunk,
    ) +
    stroke(
      `M${round(x)} ${round(y - height * 0.3)}L${round(x + crown * 0.4)} ${round(middle)}`,
      trunk,
      width * 0.7,
    ) +
    path(
      d,
      s.gradient(
        [
          [0, s.tone(lighter(color, 0.2), distance)],
          [0.5, s.tone(color, distance)],
          [1, s.tone(darker(color, 0.42), distance)],
        ],
        [0.8, 0, 0.2, 1],
      ),
    ) +
    s.stipple(
      Math.round(height / 5),
      (random) => {
        const angle = random() * 6.28
        // The square root spreads the dots evenly over the disc; a plain random radius would bunch
        // them in the middle.
        const reach = Math.sqrt(random()) * crown * 0.86
        return [x - crown * 0.06 + Math.cos(angle) * reach, middle + Math.sin(angle) * reach]
      },
      s.tone(darker(color, 0.55), distance),
      0.45,
      height / 70,
    )
  )
}

/** A palm; `slender` ones are the wax palms of the mountains. */
export function palm(s: Sketch, x: number, y: number, height: number, distance = 0, slender = false): string {
  const lean = slender ? s.between(-6, 6) : s.between(-0.18, 0.18) * height
  const top: Point = [x + lean, y - height]
  const trunk = s.tone(slender ? paint.cream : paint.wood, distance)
  const width = height * (slender ? 0.016 : 0.035)
  const leaves = slender ? 11 : 10
  const reach = height * (slender ? 0.15 : 0.33)
  let dark = ''
  let lit = ''
  for (let i = 0; i < leaves; i++) {
    // The fan runs from about -25 to 205 degrees, counted upwards from the right, so the outermost
    // leaves start a little below level on both sides. The small random turn keeps the spacing
    // uneven.
    const angle = Math.PI * (-0.14 + (1.28 * i) / (leaves - 1)) + s.between(-0.08, 0.08)
    const tip: Point = [
      top[0] + Math.cos(angle) * reach,
      top[1] - Math.sin(angle) * reach * 0.62 + reach * 0.34,
    ]
    const knee: Point = [
      top[0] + Math.cos(angle) * reach * 0.55,
      top[1] - Math.sin(angle) * reach * 0.75 - reach * 0.1,
    ]
    const back: Point = [knee[0] - Math.sin(angle) * reach * 0.05, knee[1] + reach * 0.17]
    const leaf = `M${round(top[0])} ${round(top[1])}Q${round(knee[0])} ${round(knee[1])} ${round(tip[0])} ${round(tip[1])}Q${round(back[0])} ${round(back[1])} ${round(top[0])} ${round(top[1])}Z`
    // Alternate leaves collect in two paths, so the whole crown needs only two elements, with the
    // lit leaves over the dark ones.
    if (i % 2) lit += leaf
    else dark += leaf
  }
  return (
    stroke(
      `M${round(x)} ${round(y)}Q${round(x + lean * 0.2)} ${round(y - height * 0.55)} ${round(top[0])} ${round(top[1])}`,
      trunk,
      width,
    ) +
    path(dark, s.tone(darker(paint.leaf, 0.35), distance)) +
    path(lit, s.tone(paint.leaf, distance))
  )
}

/** Broad leaves at the picture's edge, close to the eye. */
export function leaves(
  s: Sketch,
  x: number,
  y: number,
  size: number,
  color: string = paint.forest,
  count = 7,
): string {
  let drawn = ''
  for (let i = 0; i < count; i++) {
    // Angles run from -18 to -162 degrees, upwards from right to left. The `Math.max` keeps a
    // single leaf from computing 0 / 0, which would put NaN into its path.
    const angle = -Math.PI * (0.1 + (0.8 * i) / Math.max(1, count - 1)) + s.between(-0.1, 0.1)
    const reach = size * s.between(0.75, 1.1)
    const tip: Point = [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach]
    const side = size * 0.13
    const [middleX, middleY] = [(x + tip[0]) / 2, (y + tip[1]) / 2 - size * 0.08]
    // These offsets move the control points, and a quadratic curve goes only halfway to its
    // control point, so a leaf of size 100 is about 13 units wide, not 26.
    const [acrossX, acrossY] = [-Math.sin(angle) * side, Math.cos(angle) * side]
    drawn +=
      path(
        `M${round(x)} ${round(y)}Q${round(middleX + acrossX)} ${round(middleY + acrossY)} ${round(tip[0])} ${round(tip[1])}Q${round(middleX - acrossX)} ${round(middleY - acrossY)} ${round(x)} ${round(y)}Z`,
        s.tone(i % 2 ? color : lighter(color, 0.1)),
      ) +
      stroke(
        `M${round(x)} ${round(y)}Q${round(middleX)} ${round(middleY)} ${round(tip[0])} ${round(tip[1])}`,
        s.tone(darker(color, 0.3)),
        size * 0.009,
      )
  }
  return drawn
}

/** A tuft of grass or reeds. */
export function grass(s: Sketch, x: number, y: number, size: number, color: string): string {
  let d = ''
  for (let i = 0; i < 9; i++) {
    const lean = s.between(-0.7, 0.7) * size
    d += `M${round(x + lean * 0.2)} ${round(y)}q${round(lean * 0.2)} ${round(-size * 0.6)} ${round(lean)} ${round(-size * s.between(0.7, 1.1))}`
  }
  return stroke(d, s.tone(color), Math.max(1.5, size * 0.05))
}

/**
 * `width` and `height` are full measures around the centre (x, y): a width of 100 gives radii of
 * 50 and 7.
 */
export const shade = (x: number, y: number, width: number, height = width * 0.14) =>
  ellipse(x, y, width / 2, height / 2, paint.night, 'opacity="0.25"')
