/*
 * Draws a judge's gavel resting on its sounding block, with a row of law books and a pair of
 * scales behind it, and returns the picture as one SVG string. The pieces are joined in array
 * order, and in SVG later shapes cover earlier ones, so the array runs from back to front. One
 * horizontal position is chosen first, and block and gavel both hang on it.
 */
import { castShadow, tabletop } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, group, path, rect, round, stroke } from '../../kit/shapes'

export function gavel(s: Sketch): string {
  // Block and gavel are offset from this value and so move together. The block is centred on x +
  // 150, while books and scales keep fixed places.
  const x = s.between(660, 760)
  // The colour run goes from top to bottom when turned and from left to right otherwise. The
  // handle is long and flat, the head is tall, so each is shaded across its thickness and looks
  // round.
  const wood = (turned: boolean) =>
    s.gradient(
      [
        [0, s.tone(lighter(paint.clay, 0.25))],
        [0.4, s.tone(paint.wood)],
        [1, s.tone(darker(paint.bark, 0.4))],
      ],
      turned ? [0, 0, 0, 1] : [0, 0, 1, 0],
    )
  // The cords spread 54 to each side over a drop of 130, and the pan is 128 wide, so they meet it
  // 10 inside its rims.
  const scale = (at: number, y: number) =>
    stroke(`M${at} ${y}l-54 130M${at} ${y}l54 130`, s.tone(paint.ochre), 3) +
    path(
      `M${at - 64} ${y + 130}h128q-20 44 -64 44t-64 -44Z`,
      s.blend(s.tone(paint.amber), s.tone(darker(paint.ochre, 0.4)), [0, 0, 1, 0]),
    )
  // The varying top and height of the books cancel out: the third starts at 286 and is 316 high,
  // the first starts at 250 and is 352 high, and both end at 602. Change one term without the
  // other and the books no longer stand level.
  return [
    tabletop(s, paint.forest, paint.bark, 600),
    ...[0, 1, 2, 3, 4, 5].map(
      (i) =>
        rect(
          1130 + i * 62,
          250 + (i % 3) * 18,
          54,
          352 - (i % 3) * 18,
          s.blend(
            s.tone(lighter([paint.wine, paint.ink, paint.brick][i % 3] as string, 0.1)),
            s.tone(darker([paint.wine, paint.ink, paint.brick][i % 3] as string, 0.4)),
            [0, 0, 1, 0],
          ),
        ) +
        rect(1130 + i * 62, 320, 54, 8, s.tone(paint.amber)) +
        rect(1130 + i * 62, 500, 54, 8, s.tone(paint.amber)),
    ),
    rect(412, 200, 14, 440, s.tone(paint.ochre)),
    stroke('M240 236Q420 190 600 226', s.tone(paint.amber), 12),
    circle(419, 196, 18, s.tone(paint.amber)),
    scale(244, 236),
    scale(596, 226),
    ellipse(419, 640, 96, 20, s.tone(darker(paint.ochre, 0.2))),
    castShadow(x + 150, 800, 380, 280, 40),
    ellipse(x + 150, 800, 200, 52, s.tone(darker(paint.bark, 0.3))),
    rect(x - 50, 762, 400, 38, wood(false)),
    ellipse(x + 150, 762, 200, 50, s.tone(lighter(paint.wood, 0.2))),
    ellipse(x + 150, 760, 150, 35, s.tone(paint.wood)),
    group(
      rect(96, -24, 520, 48, wood(true), 'rx="24"') +
        rect(-104, -170, 208, 340, wood(false), 'rx="20"') +
        rect(-112, -150, 224, 26, s.tone(paint.amber)) +
        rect(-112, 122, 224, 26, s.tone(paint.amber)) +
        rect(40, -170, 64, 340, paint.night, 'opacity="0.18" rx="20"'),
      `translate(${round(x + 120)} 580) rotate(-16)`,
    ),
  ].join('')
}
