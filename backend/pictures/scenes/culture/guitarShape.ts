/*
 * Builds a guitar as SVG markup in its own coordinates, with the narrow waist of the body at 0, 0
 * and the neck pointing up. Callers scale, turn and place the result, so sizes here are not scene
 * units.
 */
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, path, polygon, rect, stroke } from '../../kit/shapes'

export function guitarShape(s: Sketch, color: string): string {
  const wood = s.gradient(
    [
      [0, s.tone(lighter(color, 0.35))],
      [0.6, s.tone(color)],
      [1, s.tone(darker(color, 0.4))],
    ],
    [0, 0, 1, 1],
  )
  // The one-entry list just gives the outline a name for its three uses: offset shadow, wood fill
  // and edge. Parts then stack upwards, with the strings last so they cross the hole, frets and
  // bridge. Frets run from -450 to -114 in steps of 28, and the six strings start at 112, on the
  // bridge that spans 108 to 126.
  return (
    [
      'M0 -150Q90 -160 96 -80Q98 -30 80 0Q130 40 134 110Q136 210 0 212Q-136 210 -134 110Q-130 40 -80 0Q-98 -30 -96 -80Q-90 -160 0 -150Z',
    ]
      .map(
        (d) =>
          path(d, s.tone(darker(color, 0.6)), 'transform="translate(12 8)"') +
          path(d, wood) +
          stroke(d, s.tone(darker(color, 0.5)), 6),
      )
      .join('') +
    circle(0, -10, 44, s.tone(darker(paint.bark, 0.5))) +
    `<circle cx="0" cy="-10" r="50" fill="none" stroke="${s.tone(paint.cream)}" stroke-width="5"/>` +
    rect(-19, -480, 38, 420, s.tone(darker(paint.bark, 0.25))) +
    stroke(
      Array.from({ length: 13 }, (_, i) => `M-18 ${-450 + i * 28}h36`).join(''),
      s.tone(paint.stone),
      2.6,
    ) +
    polygon([-26, -590, 26, -590, 22, -478, -22, -478], s.tone(darker(color, 0.35))) +
    [0, 1, 2]
      .map(
        (i) =>
          circle(-34, -568 + i * 32, 8, s.tone(paint.cream)) +
          circle(34, -568 + i * 32, 8, s.tone(paint.cream)),
      )
      .join('') +
    rect(-52, 108, 104, 18, s.tone(darker(paint.bark, 0.4)), 'rx="6"') +
    stroke(
      [-12, -7, -2, 3, 8, 13].map((x) => `M${x} 112V-560`).join(''),
      s.tone(paint.paper),
      1.6,
      'opacity="0.85"',
    )
  )
}
