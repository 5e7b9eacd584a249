/*
 * Draws buildings as SVG text, from a plain tower with its window grid to a row of towers, a town
 * house and a hillside hut. A skyline calls the tower repeatedly, and the tower lays a grid on its
 * front and its side; the two houses draw their own openings. Walls come first and details follow,
 * since later pieces cover earlier ones. `s.light.lamps` is the chance that a window is lit, and
 * lit panes keep plain amber while the other colours are toned for distance.
 */
import { darker, lighter, paint } from './palette'
import type { Sketch } from './Sketch'
import { path, polygon, rect, round } from './shapes'

/**
 * Shared with `skyline`, which hands these on to its towers.
 */
interface TowerOptions {
  color?: string
  distance?: number
  /** Width of one window bay. */
  bay?: number
  /** Share of the front taken by the shaded side wall; 0 shows the front only. */
  side?: number
}

/** A flat-roofed building with its lit front, its shaded side and a grid of windows; (x, base) is its left foot. */
export function tower(
  s: Sketch,
  x: number,
  base: number,
  width: number,
  height: number,
  options: TowerOptions = {},
): string {
  // The colour is picked only when none is given, so towers in one skyline differ unless the
  // caller fixes it.
  const {
    color = s.pick([paint.clay, paint.cream, paint.stone, paint.brick, paint.mist]),
    distance = 0,
    bay = 22,
    side = 0.3,
  } = options
  // At width 100 and the default share the front takes 70 and the shaded wall 30; both get whole
  // windows of the same bay.
  const front = width * (1 - side)
  const top = base - height
  // The foot of the wall is toned as slightly further away than its top; the cap keeps the
  // distance from passing 1.
  const wall = s.blend(
    s.tone(lighter(color, 0.1), distance),
    s.tone(darker(color, 0.14), Math.min(1, distance + 0.08)),
  )
  const parts = [rect(x, top, front, height, wall)]
  if (side > 0) parts.push(rect(x + front, top, width - front, height, s.tone(darker(color, 0.42), distance)))
  parts.push(rect(x, top, width, Math.max(3, bay * 0.2), s.tone(lighter(color, 0.3), distance)))
  // The grid starts 0.6 of a bay under the roof and is one bay shorter than the wall, which leaves
  // 0.4 of a bay free at the foot.
  parts.push(windowGrid(s, x, top + bay * 0.6, front, height - bay, bay, distance))
  if (side > 0)
    parts.push(windowGrid(s, x + front, top + bay * 0.6, width - front, height - bay, bay, distance, 0.5))
  return parts.join('')
}

/** Rows of windows; some have a lamp on, as many as the hour wants. */
export function windowGrid(
  s: Sketch,
  x: number,
  y: number,
  width: number,
  height: number,
  bay: number,
  distance = 0,
  strength = 1,
): string {
  // Only whole bays count. A front of 70 with bays of 22 gives 63.4 / 22, so 2 columns, and the
  // margin of 17.4 centres them. A wall too narrow for one column gets no windows, and one too low
  // gives no rows and so an empty text.
  const columns = Math.floor((width - bay * 0.3) / bay)
  const rows = Math.floor(height / (bay * 1.25))
  if (columns < 1) return ''
  const margin = (width - columns * bay) / 2 + bay * 0.2
  // The panes are gathered into two paths, one dark and one lit, so a tower front costs two
  // elements at most instead of one per window.
  let dark = ''
  let lit = ''
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const pane = `M${round(x + margin + column * bay)} ${round(y + row * bay * 1.25)}h${round(bay * 0.58)}v${round(bay * 0.72)}h${round(-bay * 0.58)}Z`
      if (s.chance(s.light.lamps)) lit += pane
      else dark += pane
    }
  }
  // An empty path is left out altogether. Lit panes are not toned but fade through their opacity:
  // at distance 0.34 and full strength that is 0.92 * 0.83, or 0.76.
  return (
    (dark && path(dark, s.tone(paint.ink, distance), `opacity="${(0.62 * strength).toFixed(2)}"`)) +
    (lit && path(lit, paint.amber, `opacity="${(0.92 * strength * (1 - distance * 0.5)).toFixed(2)}"`))
  )
}

/** A row of buildings of uneven heights from edge to edge. */
export function skyline(
  s: Sketch,
  base: number,
  low: number,
  high: number,
  options: TowerOptions & { from?: number; to?: number } = {},
): string {
  // The ends are split off here, so that only the tower's own options travel on in `look`.
  const { from = -30, to = 1630, ...look } = options
  let drawn = ''
  // Each tower moves `x` on by its width, give or take a small overlap or gap. With `high` at 330
  // widths run from 91 to 182, so the overlap of 6 can never stop the row; the last one may stand
  // out past `to`.
  for (let x = from; x < to; ) {
    const width = s.between(0.55, 1.1) * (high * 0.35 + 50)
    drawn += tower(s, x, base, width, s.between(low, high), look)
    x += width + s.between(-6, 10)
  }
  return drawn
}

interface HouseOptions {
  wall?: string
  trim?: string
  distance?: number
  doors?: number
}

/** A whitewashed town house with tiled roof, balcony and coloured doors; (x, base) is its left foot. */
export function townHouse(
  s: Sketch,
  x: number,
  base: number,
  width: number,
  height: number,
  options: HouseOptions = {},
): string {
  const {
    wall = s.pick([paint.paper, paint.ochre, paint.clay, paint.mist, paint.cream]),
    trim = s.pick([paint.teal, paint.forest, paint.brick, paint.ink]),
    distance = 0,
    doors = 3,
  } = options
  const tone = (color: string) => s.tone(color, distance)
  const top = base - height
  // The roof comes on top of `height`: a house of 300 reaches 348 above its base. The eaves hang
  // out 14 on both sides, which neighbours have to allow for.
  const roof = height * 0.16
  const parts = [
    rect(
      x,
      top,
      width,
      height,
      s.gradient([
        [0, tone(darker(wall, 0.16))],
        [0.18, tone(wall)],
        [1, tone(darker(wall, 0.1))],
      ]),
    ),
    rect(x, base - height * 0.1, width, height * 0.1, tone(trim)),
    polygon(
      [
        x - 14,
        top + roof * 0.25,
        x + 8,
        top - roof,
        x + width - 8,
        top - roof,
        x + width + 14,
        top + roof * 0.25,
      ],
      s.blend(tone(lighter(paint.clay, 0.06)), tone(paint.brick)),
    ),
  ]
  let tiles = ''
  for (let tile = x; tile < x + width; tile += 13)
    tiles += `M${round(tile)} ${round(top - roof * 0.95)}L${round(tile - 3)} ${round(top + roof * 0.2)}`
  parts.push(
    `<path d="${tiles}" stroke="${tone(paint.wine)}" stroke-width="2.4" stroke-opacity="0.4" fill="none"/>`,
  )
  // One bay holds a door with a window above it.
  const bay = width / doors
  for (let i = 0; i < doors; i++) {
    const middle = x + bay * (i + 0.5)
    // The second limit keeps openings slim in a wide bay: at bay 100 and height 200 the width is
    // 34, not 42.
    const wide = Math.min(bay * 0.42, height * 0.17)
    // Rolled once per bay, so the door and the window above it are lit or dark together.
    const glass = s.chance(s.light.lamps) ? paint.amber : tone(paint.ink)
    // Frame first, then glass, then two shutters of 0.32 of the width each, which leave the middle
    // 0.36 of the glass in view.
    const opening = (y: number, tall: number) =>
      rect(middle - wide / 2 - 4, y - 4, wide + 8, tall + 4, tone(lighter(wall, 0.5))) +
      rect(middle - wide / 2, y, wide, tall, glass) +
      rect(middle - wide / 2, y, wide * 0.32, tall, tone(trim)) +
      rect(middle + wide * 0.18, y, wide * 0.32, tall, tone(darker(trim, 0.2)))
    parts.push(opening(top + height * 0.16, height * 0.27), opening(base - height * 0.4, height * 0.4))
  }
  // The same level at which the upper openings end (0.16 + 0.27 of the height), so they stand on
  // the balcony floor; change these shares together. The rails come after the openings and so run
  // in front of them.
  const balcony = top + height * 0.43
  let rails = ''
  for (let rail = x + width * 0.06; rail <= x + width * 0.94; rail += 9)
    rails += `M${round(rail)} ${round(balcony)}v${round(-height * 0.11)}`
  parts.push(`<path d="${rails}" stroke="${tone(trim)}" stroke-width="2.6" fill="none"/>`)
  parts.push(
    rect(x + width * 0.04, balcony - height * 0.115, width * 0.92, 5, tone(trim)),
    rect(x + width * 0.04, balcony, width * 0.92, 8, tone(darker(trim, 0.25))),
  )
  parts.push(rect(x + width * 0.04, balcony + 8, width * 0.92, height * 0.05, paint.night, 'opacity="0.16"'))
  return parts.join('')
}

/** A small brick house of the hillsides. */
export function hut(
  s: Sketch,
  x: number,
  base: number,
  size: number,
  distance = 0,
  wall: string = s.pick([paint.brick, paint.clay, paint.ochre, paint.teal, paint.cream, paint.mist]),
): string {
  const width = size * s.between(0.9, 1.3)
  const height = size * s.between(0.75, 1.15)
  const top = base - height
  const tone = (color: string) => s.tone(color, distance)
  const lit = s.chance(s.light.lamps)
  // Both windows fit on the lit front even at the narrowest: at size 100 and width 90 the second
  // ends at 59.8, before the side wall at 64.8.
  const pane = size * 0.22
  return (
    rect(x, top, width * 0.72, height, tone(wall)) +
    rect(x + width * 0.72, top, width * 0.28, height, tone(darker(wall, 0.4))) +
    polygon(
      [
        x - 3,
        top + 3,
        x + size * 0.1,
        top - size * 0.12,
        x + width + 1,
        top - size * 0.12,
        x + width + 4,
        top + 3,
      ],
      tone(s.pick([paint.slate, paint.wine, paint.stone])),
    ) +
    rect(x + width * 0.1, top + height * 0.28, pane, pane * 1.1, lit ? paint.amber : tone(paint.ink)) +
    rect(
      x + width * 0.42,
      top + height * 0.28,
      pane,
      pane * 1.1,
      s.chance(s.light.lamps) ? paint.amber : tone(paint.ink),
    )
  )
}
