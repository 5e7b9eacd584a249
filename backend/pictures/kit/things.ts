/*
 * Draws single props as SVG text: flags, containers, shelves, plants, lamps, paper and columns.
 * The functions return strings in picture coordinates, where y grows downwards, so heights are
 * subtracted from a base line. Pieces are joined in painting order, and a later one covers an
 * earlier one. Colours and chance come from the sketch that is passed in, and sizes are mostly
 * shares of one given measure, so a prop scales as a whole. Only the shelves build on another
 * prop, the vessel.
 */
import { darker, lighter, paint } from './palette'
import type { Sketch } from './Sketch'
import { circle, ellipse, group, path, polygon, rect, round, stroke } from './shapes'

/** Yellow, blue and red, the yellow half as tall as the whole, moving in the wind; (x, y) is its upper corner at the pole. */
export function flag(
  s: Sketch,
  x: number,
  y: number,
  width: number,
  bands: readonly string[] = [paint.amber, paint.amber, paint.ink, paint.brick],
  distance = 0,
): string {
  const height = width * 0.64
  const wave = width * s.between(0.05, 0.1)
  // The default list names amber twice, which is what makes it half of the flag: at width 100 the
  // height is 64, a band is 16 and amber fills 32.
  const band = height / bands.length
  const strips = bands.map((color, i) => {
    const top = y + i * band
    // The way back is the same curve with its control points in reverse order. It starts without a
    // move, because it has to go on from the right end of the strip to close one shape.
    const edge = (at: number, back: boolean) =>
      back
        ? `C${round(x + width * 0.66)} ${round(at + wave * 2)} ${round(x + width * 0.33)} ${round(at - wave * 2)} ${round(x)} ${round(at)}Z`
        : `M${round(x)} ${round(at)}C${round(x + width * 0.33)} ${round(at - wave * 2)} ${round(x + width * 0.66)} ${round(at + wave * 2)} ${round(x + width)} ${round(at)}`
    // The lower edge lies one unit too deep, so that no seam shows between bands; the next strip
    // paints over the surplus.
    return path(
      `${edge(top, false)}V${round(top + band + 1)}${edge(top + band + 1, true)}`,
      s.tone(color, distance),
    )
  })
  // The sideways steps of both curves cancel out (0.24 of the width there and back), so the
  // closing line runs straight up. The fold comes after the strips because it shades them through
  // its opacity.
  const fold = path(
    `M${round(x + width * 0.42)} ${round(y)}q${round(width * 0.16)} ${round(wave)} ${round(width * 0.24)} ${round(wave * 0.4)}v${round(height)}q${round(-width * 0.1)} ${round(wave * 0.2)} ${round(-width * 0.24)} ${round(-wave * 0.4)}Z`,
    paint.night,
    'opacity="0.16"',
  )
  return strips.join('') + fold
}

/**
 * `x` is the middle of the pole and `top` must be less than `base`, or the height turns negative.
 * The knob rises above `top` by 1.4 widths, 9.8 units at the default 7.
 */
export const pole = (s: Sketch, x: number, top: number, base: number, width = 7, distance = 0) =>
  rect(x - width / 2, top, width, base - top, s.tone(paint.stone, distance)) +
  circle(x, top - width * 0.4, width, s.tone(paint.amber, distance))

/** A bottle, jar or tin. */
export function vessel(
  s: Sketch,
  x: number,
  base: number,
  height: number,
  color: string,
  kind: 'bottle' | 'jar' | 'tin' = 'bottle',
): string {
  // `shelves` spaces its goods by these shares, so a wider vessel here needs a longer step there.
  const width = height * (kind === 'bottle' ? 0.3 : kind === 'jar' ? 0.66 : 0.6)
  const fill = s.gradient(
    [
      [0, s.tone(lighter(color, 0.3))],
      [0.45, s.tone(color)],
      [1, s.tone(darker(color, 0.45))],
    ],
    [0, 0, 1, 0],
  )
  if (kind === 'tin')
    return (
      rect(x - width / 2, base - height, width, height, fill, 'rx="3"') +
      rect(x - width / 2, base - height * 0.7, width, height * 0.42, s.tone(paint.paper), 'opacity="0.75"')
    )
  // The lid reaches down to 0.8 of the height and the glass up to 0.84, an overlap that keeps a
  // gap from opening between them.
  if (kind === 'jar')
    return (
      rect(x - width / 2, base - height * 0.84, width, height * 0.84, fill, `rx="${round(width * 0.16)}"`) +
      rect(x - width * 0.42, base - height, width * 0.84, height * 0.2, s.tone(paint.wine), 'rx="3"')
    )
  // Only the bottle is left here. Its outline goes up the left side to 0.58 of the height, bends
  // in over the shoulder to a neck 0.36 of the width wide, and comes down as a mirror image.
  return (
    path(
      `M${round(x - width / 2)} ${round(base)}V${round(base - height * 0.58)}Q${round(x - width * 0.46)} ${round(base - height * 0.72)} ${round(x - width * 0.18)} ${round(base - height * 0.8)}V${round(base - height)}h${round(width * 0.36)}V${round(base - height * 0.8)}Q${round(x + width * 0.46)} ${round(base - height * 0.72)} ${round(x + width / 2)} ${round(base - height * 0.58)}V${round(base)}Z`,
      fill,
    ) + rect(x - width / 2, base - height * 0.46, width, height * 0.26, s.tone(paint.paper), 'opacity="0.8"')
  )
}

/** Shelves filled with goods. */
export function shelves(
  s: Sketch,
  x: number,
  y: number,
  width: number,
  height: number,
  rows: number,
  color: string = paint.wood,
): string {
  const gap = height / rows
  let drawn =
    rect(x - 12, y - 12, width + 24, height + 24, s.tone(darker(color, 0.3))) +
    rect(x, y, width, height, s.tone(darker(color, 0.55)))
  for (let row = 1; row <= rows; row++) {
    // Goods stand 8 above the end of their row and the board is 10 thick, so the lowest board
    // passes the back wall by 2, still within the frame of 12.
    const base = y + row * gap - 8
    // The loop has no step of its own: `at` moves on inside, past each vessel and after each
    // batch. The last addition alone is enough to end it, as long as the gap is above zero.
    for (let at = x + gap * 0.3; at < x + width - gap * 0.2; ) {
      const kind = s.pick(['bottle', 'jar', 'tin', 'tin'] as const)
      const goods = s.pick([
        paint.brick,
        paint.ochre,
        paint.teal,
        paint.moss,
        paint.cream,
        paint.clay,
        paint.amber,
      ])
      // Kind, colour and height are chosen once per batch, so equal goods stand together as in a
      // shop.
      const tall = gap * (kind === 'bottle' ? 0.76 : s.between(0.42, 0.58))
      const count = s.whole(2, 4)
      // The room is tested again for each piece, so a batch breaks off at the right end instead of
      // running through the frame.
      for (let i = 0; i < count && at < x + width - gap * 0.2; i++) {
        drawn += vessel(s, at, base, tall, goods, kind)
        // A step is a little more than the width of the vessel: with a gap of 100 a bottle is 76
        // tall and 22.8 wide, and the next stands 27.4 further.
        at += tall * (kind === 'bottle' ? 0.36 : 0.7)
      }
      at += gap * 0.1
    }
    drawn += rect(x, base, width, 10, s.tone(lighter(color, 0.12)))
  }
  return drawn
}

/** A pot plant. */
export function plant(s: Sketch, x: number, base: number, height: number): string {
  let drawn = ''
  // Nine leaves fan out around the middle one, number 4. At height 100 that one ends straight
  // above the pot at 100, and the outermost end 40 to the side at 64.
  for (let i = 0; i < 9; i++) {
    const lean = (i - 4) * height * 0.1
    const top = base - height * (1 - Math.abs(i - 4) * 0.09)
    drawn += path(
      `M${round(x)} ${round(base - height * 0.24)}Q${round(x + lean * 0.4 - height * 0.07)} ${round((base + top) / 2)} ${round(x + lean)} ${round(top)}Q${round(x + lean * 0.8 + height * 0.05)} ${round((base + top) / 2)} ${round(x)} ${round(base - height * 0.24)}Z`,
      s.tone(i % 2 ? paint.leaf : paint.forest),
    )
  }
  // The pot goes on last: its rim at 0.28 of the height hides the point at 0.24 where the leaves
  // meet.
  return (
    drawn +
    polygon(
      [
        x - height * 0.16,
        base - height * 0.28,
        x + height * 0.16,
        base - height * 0.28,
        x + height * 0.11,
        base,
        x - height * 0.11,
        base,
      ],
      s.blend(s.tone(paint.clay), s.tone(darker(paint.brick, 0.35)), [0, 0, 1, 0]),
    )
  )
}

/** A hanging lamp with the light that it gives. */
export const hangingLamp = (s: Sketch, x: number, y: number, size: number, color: string = paint.ink) =>
  stroke(`M${round(x)} -180V${round(y - size * 0.5)}`, s.tone(paint.charcoal), 4) +
  s.glow(x, y + size * 0.2, size * 3.4, '#ffd795', s.dark ? 0.75 : 0.35) +
  path(
    `M${round(x - size * 0.7)} ${round(y)}Q${round(x - size * 0.6)} ${round(y - size * 0.6)} ${round(x)} ${round(y - size * 0.62)}T${round(x + size * 0.7)} ${round(y)}Z`,
    s.blend(s.tone(lighter(color, 0.2)), s.tone(darker(color, 0.3)), [0, 0, 1, 0]),
  ) +
  ellipse(x, y, size * 0.7, size * 0.09, '#ffe7b0')

export function microphone(
  s: Sketch,
  x: number,
  y: number,
  height: number,
  turn: number,
  color: string = paint.charcoal,
): string {
  // Drawn upright with its foot at the origin, then turned, then moved, so (x, y) stays the foot
  // at any angle. The head reaches down to 0.66 of the height and covers the end of the handle at
  // 0.7.
  return group(
    stroke(`M0 0V${round(-height * 0.7)}`, s.tone(paint.charcoal), height * 0.05) +
      rect(
        -height * 0.09,
        -height,
        height * 0.18,
        height * 0.34,
        s.blend(s.tone(lighter(color, 0.25)), s.tone(darker(color, 0.3)), [0, 0, 1, 0]),
        `rx="${round(height * 0.09)}"`,
      ),
    `translate(${round(x)} ${round(y)}) rotate(${round(turn)})`,
  )
}

/** Sheets lying on each other, a little awry. */
export function paperPile(s: Sketch, x: number, base: number, width: number, sheets: number): string {
  let drawn = ''
  for (let i = 0; i < sheets; i++) {
    // One shift serves both the sheet and its shadow, so the shadow keeps ending at the right edge
    // of the sheet. Sheets are 8 thick at steps of 9, which leaves a thin line between them; ten
    // reach 90 above the base.
    const shift = s.between(-0.05, 0.05) * width
    const color = s.chance(0.14)
      ? s.pick([paint.clay, paint.ochre, paint.teal])
      : i % 2
        ? paint.paper
        : paint.cream
    drawn +=
      rect(x - width / 2 + shift, base - (i + 1) * 9, width, 8, s.tone(color)) +
      rect(x + width * 0.22 + shift, base - (i + 1) * 9, width * 0.28, 8, paint.night, 'opacity="0.2"')
  }
  return drawn
}

/**
 * The slabs at head and foot are 1.44 times as wide as the shaft and stick out past `top` and
 * `base`: at width 50 they are 72 wide, 5 above and 3 below. Leave room for that when placing one
 * against a roof or a floor.
 */
export const column = (
  s: Sketch,
  x: number,
  top: number,
  base: number,
  width: number,
  distance = 0,
  color: string = paint.cream,
) =>
  rect(
    x - width / 2,
    top,
    width,
    base - top,
    s.gradient(
      [
        [0, s.tone(lighter(color, 0.4), distance)],
        [0.4, s.tone(color, distance)],
        [1, s.tone(darker(color, 0.5), distance)],
      ],
      [0, 0, 1, 0],
    ),
  ) +
  rect(
    x - width * 0.72,
    top - width * 0.1,
    width * 1.44,
    width * 0.34,
    s.tone(lighter(color, 0.3), distance),
  ) +
  rect(x - width * 0.72, base - width * 0.24, width * 1.44, width * 0.3, s.tone(color, distance))
