/*
 * Draws a laptop showing lines of code on a desk by a window. The code is built first as a string
 * of rounded bars, then slotted into the returned array straight after the screen, so it lies on
 * the display. Screen, keyboard and mug have fixed positions; the variant and the drawn values
 * alter the code pattern and the wall colour.
 */
import { castShadow, tabletop, windowView } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, moved, path, polygon, rect, stroke } from '../../kit/shapes'
import { plant } from '../../kit/things'
import { skyline } from '../../kit/town'

export function laptopCode(s: Sketch): string {
  const colors = ['#8fd0bd', paint.amber, '#e78d6c', '#f4ead6', '#8fb0c4']
  let code = ''
  for (let row = 0; row < 14; row++) {
    // The variant starts the indent cycle three entries further on, and the modulo wraps it.
    // Variant 1 gives row 0 the entry at index 3, an indent of 2, so the row begins at x 588.
    const indent = [0, 1, 1, 2, 2, 3, 2, 1, 0, 0, 1, 2, 1, 0][(row + s.variant * 3) % 14] as number
    let x = 520 + indent * 34
    code += rect(486, 166 + row * 25, 14, 8, '#4b6a7c', 'rx="4"')
    // The limit is drawn again before every word, not once per row. Moving the call out of the
    // condition would change how long the rows tend to be.
    for (let word = 0; word < s.whole(1, 4); word++) {
      const width = s.between(34, 110)
      // Ends the row before a bar could pass x 1080, inside the screen's right edge at 1138. At x
      // 1000, a width of 90 would reach 1090, so the row stops there.
      if (x + width > 1080) break
      code += rect(x, 164 + row * 25, width, 12, s.pick(colors), 'rx="6"')
      x += width + 13
    }
  }
  return [
    tabletop(s, s.pick([paint.ink, paint.forest, paint.teal]), paint.wood, 590),
    windowView(
      s,
      1130,
      -60,
      420,
      480,
      skyline(s, 430, 140, 300, { from: 1120, to: 1540, distance: 0.3, bay: 16 }),
      paint.slate,
    ),
    plant(s, 300, 640, 380),
    s.glow(790, 350, 720, '#9fd4cf', 0.35),
    castShadow(800, 800, 760, 150, 50),
    rect(450, 120, 700, 430, s.tone(paint.stone), 'rx="20"'),
    rect(462, 132, 676, 406, '#10283a', 'rx="12"'),
    rect(462, 132, 676, 22, '#1c3a50', 'rx="10"'),
    ...[0, 1, 2].map((i) =>
      circle(482 + i * 20, 143, 5, [paint.brick, paint.amber, paint.moss][i] as string),
    ),
    code,
    polygon(
      [450, 550, 1150, 550, 1270, 790, 330, 790],
      s.blend(s.tone(paint.stone), s.tone(lighter(paint.stone, 0.4))),
    ),
    path('M330 790H1270V804Q1270 816 1250 816H350Q330 816 330 804Z', s.tone(darker(paint.stone, 0.3))),
    ...[0, 1, 2, 3, 4].flatMap((row) =>
      Array.from({ length: 13 }, (_, i) => {
        // Each row towards the viewer gets a wider key pitch, from 47 in the top row to 60.6 in
        // the fifth, following the keyboard deck as it flares.
        const spread = 47 + row * 3.4
        // Centres 13 keys on x 800, since 6.5 is half of 13. The top row starts at 494.5 and the
        // bottom one at about 406.
        const x = 800 + (i - 6.5) * spread
        // Taking 7 off the pitch leaves an equal gap between keys in every row.
        return rect(x, 566 + row * 26, spread - 7, 20, s.tone(paint.charcoal), 'rx="4"')
      }),
    ),
    polygon([690, 706, 910, 706, 926, 776, 674, 776], s.tone(darker(paint.stone, 0.08))),
    castShadow(1390, 790, 100, 100, 20),
    rect(
      1340,
      680,
      100,
      110,
      s.blend(s.tone(lighter(paint.brick, 0.2)), s.tone(darker(paint.brick, 0.4)), [0, 0, 1, 0]),
      'rx="10"',
    ),
    ellipse(1390, 682, 50, 13, s.tone(darker(paint.bark, 0.4))),
    `<ellipse cx="1448" cy="730" rx="22" ry="27" fill="none" stroke="${s.tone(paint.brick)}" stroke-width="11"/>`,
    stroke('M1376 654q-16 -28 2 -54M1400 654q-16 -28 2 -54', s.tone(paint.white), 5, 'opacity="0.4"'),
    moved(
      rect(-70, -50, 140, 100, s.tone(paint.amber)) +
        stroke('M-48 -20H48M-48 4H30M-48 28H40', s.tone(paint.wood), 5),
      210,
      780,
      1,
      -10,
    ),
  ].join('')
}
