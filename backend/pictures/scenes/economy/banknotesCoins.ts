/*
 * Spreads five banknotes in a fan on a table, with three piles of coins and two loose coins in
 * front. One helper draws a note around its own centre and another stacks a pile upwards from its
 * base; the scene function chooses colours, angles and heights and puts the results in order.
 */
import { castShadow, tabletop } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, group, path, rect, round, stroke } from '../../kit/shapes'

function note(s: Sketch, color: string, turn: number, x: number, y: number): string {
  const tone = (shade: string) => s.tone(shade)
  let waves = ''
  // Seven wavy rows, 26 apart, from -78 to 78, with neighbours bending opposite ways. Each row
  // covers 116 * 3 + 112 = 460, from -230 to 230, and so stays inside the frame drawn at 236.
  for (let i = 0; i < 7; i++) waves += `M-230 ${-78 + i * 26}q58 ${i % 2 ? 26 : -26} 116 0t116 0t116 0t112 0`
  // SVG applies the rotation first and the translation second, so the note turns about its own
  // middle and then moves to x, y.
  return group(
    rect(-250, -108, 500, 216, paint.night, 'opacity="0.25" transform="translate(8 10)"') +
      rect(
        -250,
        -108,
        500,
        216,
        s.blend(tone(lighter(color, 0.42)), tone(lighter(color, 0.1)), [0, 0, 1, 1]),
      ) +
      stroke(waves, tone(color), 3, 'opacity="0.55"') +
      rect(-236, -94, 472, 188, 'none', `stroke="${tone(darker(color, 0.2))}" stroke-width="4"`) +
      ellipse(110, 0, 74, 82, tone(paint.paper)) +
      path(
        'M110 62Q60 10 110 -62Q160 10 110 62M110 62V-40',
        tone(color),
        `stroke="${tone(darker(color, 0.3))}" stroke-width="3"`,
      ) +
      circle(-170, -40, 32, tone(darker(color, 0.1))) +
      circle(-170, -40, 20, tone(lighter(color, 0.5))) +
      rect(-200, 40, 130, 18, tone(darker(color, 0.15))),
    `translate(${x} ${y}) rotate(${round(turn)})`,
  )
}

/**
 * Expects at least one coin, because the rings on top are drawn whatever the count. Coins go
 * bottom to top, each covering part of the one below.
 */
function coinPile(s: Sketch, x: number, base: number, coins: number, radius = 74): string {
  let drawn = castShadow(x, base + 10, radius * 2, radius * 1.4, 26)
  for (let i = 0; i < coins; i++) {
    const [cx, y] = [x + s.between(-5, 5), base - i * 19]
    // The fourth, eighth and twelfth coins are grey, to break up the column.
    const color = i % 4 === 3 ? paint.stone : paint.ochre
    drawn +=
      ellipse(cx, y, radius, radius * 0.27, s.tone(darker(color, 0.4))) +
      rect(
        cx - radius,
        y - 15,
        radius * 2,
        15,
        s.gradient(
          [
            [0, s.tone(lighter(color, 0.45))],
            [0.5, s.tone(color)],
            [1, s.tone(darker(color, 0.45))],
          ],
          [0, 0, 1, 0],
        ),
      ) +
      ellipse(cx, y - 15, radius, radius * 0.27, s.tone(lighter(color, 0.24)))
  }
  // Upper face of the last coin: 4 coins on a base of 800 give 800 - 57 - 15 = 728.
  const top = base - (coins - 1) * 19 - 15
  return (
    drawn +
    ellipse(x, top, radius * 0.76, radius * 0.19, s.tone(paint.ochre)) +
    ellipse(x, top, radius * 0.62, radius * 0.15, s.tone(lighter(paint.amber, 0.2)))
  )
}

export function banknotesCoins(s: Sketch): string {
  const heights = s.pick([
    [4, 8, 13],
    [12, 7, 4],
    [6, 13, 9],
  ])
  // The distance from the middle note is added to y, since two minus signs cancel: the notes lie
  // at 612, 586, 560, 586 and 612, an arch.
  return [
    tabletop(s, s.pick([paint.ink, paint.forest, paint.teal]), paint.wood, 520),
    ...[paint.teal, paint.moss, paint.clay, paint.brick, paint.ochre].map((color, i) =>
      note(s, color, -34 + i * 15 + s.between(-3, 3), 560 + i * 70, 560 - Math.abs(i - 2) * -26),
    ),
    ...heights.map((coins, i) => coinPile(s, 790 + i * 190, 800 + (i % 2) * 20, coins)),
    ellipse(540, 850, 66, 20, s.tone(darker(paint.ochre, 0.4))),
    ellipse(540, 842, 66, 20, s.tone(paint.amber)),
    ellipse(400, 800, 56, 17, s.tone(darker(paint.stone, 0.4))),
    ellipse(400, 793, 56, 17, s.tone(lighter(paint.stone, 0.3))),
  ].join('')
}
