import { darker, lighter, paint } from './palette'
import type { Sketch } from './Sketch'
import { ellipse, path, polygon, rect, round } from './shapes'

/** Wall and floor, with the light of a window that we don't see falling across both. */
export function room(s: Sketch, wall: string, floor: string, edge = 640): string {
  s.goIndoors()
  const shine = s.dark ? '#ffd28a' : s.light.glow
  return (
    rect(-40, -180, 1680, edge + 181, s.blend(s.tone(darker(wall, 0.34)), s.tone(wall), [0, 0, 0.7, 1])) +
    rect(-40, edge, 1680, 1080 - edge, s.blend(s.tone(lighter(floor, 0.06)), s.tone(darker(floor, 0.4)))) +
    s.stipple(
      420,
      (random) => [random() * 1600, -150 + random() * random() * 760],
      s.tone(darker(wall, 0.5)),
      0.22,
      2.6,
    ) +
    polygon([760, -180, 1240, -180, 860, edge, 300, edge], shine, `opacity="${s.dark ? 0.09 : 0.2}"`) +
    polygon([300, edge, 860, edge, 560, 1080, -160, 1080], shine, `opacity="${s.dark ? 0.07 : 0.16}"`)
  )
}

/** A table top close to the eye under an even wall: the stage of a still life. Things stand at about y = 700. */
export function tabletop(s: Sketch, wall: string, table: string, edge = 560): string {
  s.goIndoors()
  const shine = s.dark ? '#ffcf87' : s.light.glow
  return (
    rect(
      -40,
      -180,
      1680,
      edge + 181,
      s.blend(s.tone(darker(wall, 0.42)), s.tone(lighter(wall, 0.06)), [1, 0, 0.25, 1]),
    ) +
    s.glow(560, 180, 760, shine, s.dark ? 0.36 : 0.42) +
    rect(
      -40,
      edge,
      1680,
      1080 - edge,
      s.blend(s.tone(lighter(table, 0.16)), s.tone(darker(table, 0.42)), [0.2, 0, 0.6, 1]),
    ) +
    rect(-40, edge, 1680, 5, s.tone(lighter(table, 0.4)), 'opacity="0.6"') +
    s.stipple(
      520,
      (random) => [random() * 1600, edge + 8 + random() * (1060 - edge)],
      s.tone(darker(table, 0.55)),
      0.26,
      5,
    ) +
    s.stipple(
      420,
      (random) => [1600 - random() * random() * 1600, -150 + random() * (edge + 140)],
      s.tone(darker(wall, 0.6)),
      0.24,
      2.6,
    )
  )
}

/** The shadow that a thing of this width throws to the lower right of its foot. */
export const castShadow = (x: number, y: number, width: number, reach = width * 0.8, thickness = 46) =>
  path(
    `M${round(x - width / 2)} ${round(y - thickness * 0.3)}Q${round(x)} ${round(y + thickness * 0.5)} ${round(x + width / 2 + reach)} ${round(y + thickness)}Q${round(x + width / 2 + reach * 1.04)} ${round(y + thickness * 0.2)} ${round(x + width / 2)} ${round(y - thickness * 0.5)}Z`,
    paint.night,
    'opacity="0.3"',
  )

/** A window on the sky outside, with glazing bars. */
export function windowView(
  s: Sketch,
  x: number,
  y: number,
  width: number,
  height: number,
  view = '',
  frame: string = paint.paper,
): string {
  const [top, high, low, edge] = s.light.sky
  const bar = Math.max(6, width * 0.025)
  const wood = s.tone(frame)
  return (
    rect(x - bar * 1.6, y - bar * 1.6, width + bar * 3.2, height + bar * 3.2, s.tone(darker(frame, 0.22))) +
    rect(
      x,
      y,
      width,
      height,
      s.gradient([
        [0, top],
        [0.4, high],
        [0.8, low],
        [1, edge],
      ]),
    ) +
    s.clip(`M${round(x)} ${round(y)}h${round(width)}v${round(height)}h${round(-width)}Z`, view) +
    rect(x + width / 2 - bar / 2, y, bar, height, wood) +
    rect(x, y + height * 0.36, width, bar, wood) +
    rect(x - bar * 2.4, y + height + bar, width + bar * 4.8, bar * 1.8, wood)
  )
}

/** A lamp's cone of light from (x, y) down to `floor`. */
export const beam = (
  s: Sketch,
  x: number,
  y: number,
  floor: number,
  width: number,
  lean = 0,
  strength = 0.4,
  color = '#ffe2a6',
) =>
  polygon(
    [x - 8, y, x + 8, y, x + lean + width / 2, floor, x + lean - width / 2, floor],
    s.gradient([
      [0, color, strength],
      [1, color, strength * 0.12],
    ]),
  ) + ellipse(x + lean, floor, width / 2, width * 0.09, color, `opacity="${(strength * 0.5).toFixed(2)}"`)
