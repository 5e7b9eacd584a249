/*
 * Draws a single plant as a thick stem with a fan of pointed leaves, sized from its height. The
 * leaves are sorted into two paths, a darker one behind and a paler one in front, so the rosette
 * gains depth from two fills. Shade and stem go first because the leaves must cover the top of the
 * stem.
 */
import { shade } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, type Point, path, round, stroke } from '../../kit/shapes'

/** The woolly rosette on its stem that grows in the high moors only. */
export function frailejon(s: Sketch, x: number, y: number, height: number, distance = 0): string {
  const radius = height * 0.42
  const top = y - height * 0.64
  let back = ''
  let front = ''
  for (let i = 0; i < 23; i++) {
    // Angles run from -0.24 to 1.24 of pi, about -43 to 223 degrees, leaving the gap at the bottom
    // where the stem is.
    const angle = Math.PI * (-0.24 + (1.48 * i) / 22)
    const reach = radius * s.between(0.86, 1.1)
    // The sine is subtracted because y grows downwards in the picture.
    const tip: Point = [x + Math.cos(angle) * reach, top - Math.sin(angle) * reach]
    // An offset at right angles to the leaf. Applied to opposite sides of its midpoint, it bends
    // the two edges apart into a lens shape that meets at the tip.
    const [across, up] = [Math.sin(angle) * radius * 0.1, Math.cos(angle) * radius * 0.1]
    const [middleX, middleY] = [x + Math.cos(angle) * reach * 0.5, top - Math.sin(angle) * reach * 0.5]
    const leaf = `M${round(x)} ${round(top)}Q${round(middleX - across)} ${round(middleY - up)} ${round(tip[0])} ${round(tip[1])}Q${round(middleX + across)} ${round(middleY + up)} ${round(x)} ${round(top)}Z`
    // The 12 even leaves go behind and the 11 odd ones in front, so neighbours alternate in shade.
    if (i % 2) front += leaf
    else back += leaf
  }
  const dry = s.tone(paint.wood, distance)
  // The dry marks on the stem form three rows of four, from i % 4 and i / 4 rounded down. The
  // flower stalk is added above a height of 170, so small, distant plants go without it.
  return (
    shade(x + height * 0.1, y, height * 0.5) +
    path(
      `M${round(x - height * 0.055)} ${round(y)}Q${round(x - height * 0.1)} ${round(y - height * 0.3)} ${round(x - height * 0.085)} ${round(top)}h${round(height * 0.17)}Q${round(x + height * 0.1)} ${round(y - height * 0.3)} ${round(x + height * 0.055)} ${round(y)}Z`,
      s.blend(dry, s.tone(darker(paint.bark, 0.3), distance)),
    ) +
    stroke(
      Array.from(
        { length: 12 },
        (_, i) =>
          `M${round(x - height * 0.065 + (i % 4) * height * 0.042)} ${round(top + height * (0.12 + Math.floor(i / 4) * 0.16))}l${round(-height * 0.01)} ${round(height * 0.1)}`,
      ).join(''),
      s.tone(paint.sand, distance),
      height * 0.012,
      'opacity="0.55"',
    ) +
    path(back, s.tone(darker(paint.moss, 0.15), distance)) +
    path(front, s.tone(lighter(paint.moss, 0.42), distance)) +
    (height > 170
      ? stroke(
          `M${round(x)} ${round(top - radius * 0.4)}q${round(radius * 0.1)} ${round(-radius * 0.6)} ${round(radius * 0.36)} ${round(-radius * 0.95)}`,
          s.tone(paint.moss, distance),
          4,
        ) + circle(x + radius * 0.38, top - radius * 1.4, radius * 0.1, s.tone(paint.amber, distance))
      : '')
  )
}
