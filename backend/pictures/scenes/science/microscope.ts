/*
 * Draws a laboratory bench with a microscope, two flasks and a round inset of magnified cells, as
 * one SVG string. A helper builds both flasks from position and size alone. The stand, stage and
 * lamp are placed upright from a chosen position, and the slanted tube is added last as a single
 * turned group, so that it lies in front of the arm.
 */
import { castShadow, tabletop } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, group, path, polygon, rect, round } from '../../kit/shapes'

export function microscope(s: Sketch): string {
  // The microscope moves with this value; the inset and the flasks do not.
  const x = s.between(690, 740)
  const body = s.gradient(
    [
      [0, s.tone(lighter(paint.ink, 0.4))],
      [0.4, s.tone(paint.ink)],
      [1, s.tone(darker(paint.ink, 0.5))],
    ],
    [0, 0, 1, 0],
  )
  // Every measure is a share of the size, so a flask keeps its form at any scale and stands on its
  // base line. The liquid must stay inside the glass: for size 260 its surface is 104 above the
  // base and 67.6 to each side, where the glass is about 68.7 wide. Its floor is 3 higher than
  // that of the glass.
  const flask = (at: number, base: number, size: number, color: string) =>
    castShadow(at, base, size * 0.8, size * 0.6, 24) +
    path(
      `M${round(at - size * 0.13)} ${round(base - size)}h${round(size * 0.26)}v${round(size * 0.34)}L${round(at + size * 0.44)} ${round(base - size * 0.06)}Q${round(at + size * 0.44)} ${base} ${round(at + size * 0.36)} ${base}H${round(at - size * 0.36)}Q${round(at - size * 0.44)} ${base} ${round(at - size * 0.44)} ${round(base - size * 0.06)}L${round(at - size * 0.13)} ${round(base - size * 0.66)}Z`,
      s.tone(paint.white),
      'opacity="0.4"',
    ) +
    path(
      `M${round(at - size * 0.26)} ${round(base - size * 0.4)}H${round(at + size * 0.26)}L${round(at + size * 0.42)} ${round(base - size * 0.06)}Q${round(at + size * 0.42)} ${round(base - 3)} ${round(at + size * 0.34)} ${round(base - 3)}H${round(at - size * 0.34)}Q${round(at - size * 0.42)} ${round(base - 3)} ${round(at - size * 0.42)} ${round(base - size * 0.06)}Z`,
      s.tone(color),
      'opacity="0.85"',
    ) +
    rect(at - size * 0.17, base - size * 1.02, size * 0.34, size * 0.05, s.tone(paint.paper))
  // Heights depend on each other here: the slide ends at 650 where the stage begins, and the lamp
  // ends at 806 where the foot begins. The tube parts are drawn around their own origin and turned
  // by 13 degrees, which brings the lowest tip to about x + 3 and 627, just above the slide.
  return [
    tabletop(s, s.pick([paint.teal, paint.moss, paint.clay]), paint.cream, 640),
    circle(430, 270, 180, s.tone(paint.paper), 'opacity="0.5"'),
    circle(430, 270, 165, s.tone(lighter(paint.teal, 0.5))),
    ...Array.from({ length: 13 }, (_, i) => {
      // A step of 2.4 radians is close to the golden angle, so successive cells do not line up in
      // spokes.
      const angle = i * 2.4
      // The square root keeps the cells evenly spread instead of crowding the middle. The first
      // sits at the centre and the last about 118 out, so with its radius of 25 it still fits in
      // the lens of 165.
      const reach = 34 * Math.sqrt(i)
      const [cx, cy] = [430 + Math.cos(angle) * reach, 270 + Math.sin(angle) * reach]
      return (
        circle(cx, cy, 25, s.tone(i % 3 ? paint.clay : paint.ochre), 'opacity="0.8"') +
        circle(cx + 5, cy + 3, 8, s.tone(paint.wine))
      )
    }),
    flask(1180, 720, 260, paint.brick),
    flask(1340, 740, 200, paint.amber),
    castShadow(x + 60, 860, 420, 260, 40),
    rect(x - 140, 806, 420, 52, body, 'rx="20"'),
    path(`M${x + 130} 810Q${x + 330} 640 ${x + 200} 380L${x + 110} 400Q${x + 210} 620 ${x + 50} 810Z`, body),
    rect(x - 110, 650, 300, 26, s.tone(paint.charcoal), 'rx="6"'),
    rect(x - 70, 640, 110, 10, s.tone(paint.white)),
    s.glow(x - 14, 640, 110, '#ffe7ab', 0.8),
    rect(x - 40, 740, 60, 66, s.tone(paint.slate)),
    ellipse(x - 10, 740, 30, 8, '#ffedb8'),
    circle(x + 216, 560, 40, s.tone(paint.stone)),
    circle(x + 216, 560, 26, s.tone(paint.slate)),
    group(
      rect(
        -44,
        -250,
        88,
        300,
        s.gradient(
          [
            [0, s.tone(paint.white)],
            [0.5, s.tone(paint.cream)],
            [1, s.tone(darker(paint.stone, 0.3))],
          ],
          [0, 0, 1, 0],
        ),
        'rx="10"',
      ) +
        rect(-30, -330, 60, 90, s.tone(paint.charcoal), 'rx="8"') +
        rect(-56, 30, 112, 54, body, 'rx="12"') +
        rect(-22, 84, 44, 92, s.tone(paint.stone)) +
        rect(-16, 170, 32, 22, s.tone(paint.ochre)) +
        polygon([36, 80, 70, 70, 96, 140, 68, 150], s.tone(paint.stone)),
      `translate(${round(x + 46)} 440) rotate(13)`,
    ),
  ].join('')
}
