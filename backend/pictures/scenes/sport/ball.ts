/*
 * Draws a shaded ball with one dark patch in the middle and five around it, cut off at the rim.
 */
import { paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, round } from '../../kit/shapes'

export function ball(s: Sketch, x: number, y: number, r: number): string {
  const patches = [0, 1, 2, 3, 4]
    .map((i) => {
      const angle = (i / 5) * 6.283 + 0.5
      // These patches reach 1.06 times the radius, which is why they are clipped below.
      return circle(
        x + Math.cos(angle) * r * 0.82,
        y + Math.sin(angle) * r * 0.82,
        r * 0.24,
        s.tone(paint.ink),
      )
    })
    .join('')
  // The clip circle is made of two half arcs, because an arc that ends where it starts draws
  // nothing.
  return (
    circle(x, y, r, s.blend(s.tone(paint.white), s.tone(paint.stone), [0, 0, 1, 1])) +
    s.clip(
      `M${round(x - r)} ${round(y)}a${round(r)} ${round(r)} 0 1 0 ${round(r * 2)} 0a${round(r)} ${round(r)} 0 1 0 ${round(-r * 2)} 0`,
      patches + circle(x, y, r * 0.3, s.tone(paint.ink)),
    )
  )
}
