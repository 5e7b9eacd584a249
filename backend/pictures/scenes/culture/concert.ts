/*
 * Composes a concert seen from within the audience: lit stage, band, then rows of dark heads and
 * raised arms. One picked set of colours drives the lamps, and its first entry also tints the
 * glow, the stage edge and the crowd. The band is placed around a shared centre and moves with it.
 * Pieces are joined from back to front, which is how players end up behind instruments and arms
 * behind nearer heads.
 */
import { beam } from '../../kit/indoors'
import { darker, lighter, mix, paint } from '../../kit/palette'
import { crowd, figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, line, moved, rect, round, stroke } from '../../kit/shapes'
import { microphone } from '../../kit/things'
import { darkHall } from './darkHall'
import { guitarShape } from './guitarShape'

export function concert(s: Sketch): string {
  // Each set must keep three entries, as the lamps below index it with i % 3 and cast the result
  // to string.
  const colors = s.pick([
    ['#f0b25c', '#d97a52', '#7fb5ae'],
    ['#7fb5ae', '#f0d08a', '#d97a52'],
    ['#e0876a', '#f0c070', '#8fb2c4'],
  ])
  const x = s.between(760, 840)
  const light = colors[0] as string
  // Odd lamps get a shift towards the stage centre and even ones away from it, so the beams cross:
  // with x at 800, the lamp at 200 gets -210 and the one at 420 gets 190. The large drum is drawn
  // both before and after the seated player, which puts the player inside the set. The guitar and
  // the microphone follow the figures that use them for the same reason.
  return [
    darkHall(s, paint.ink),
    s.glow(x, 420, 800, light, 0.65),
    rect(120, 30, 1360, 26, darker(paint.slate, 0.5)),
    stroke(Array.from({ length: 27 }, (_, i) => `M${130 + i * 50} 30l25 26l25 -26`).join(''), paint.slate, 3),
    ...[200, 420, 640, 960, 1180, 1400].map(
      (at, i) =>
        beam(s, at, 60, 900, 260, (x - at) * (i % 2 ? 0.5 : -0.35), 0.5, colors[i % 3] as string) +
        rect(at - 20, 46, 40, 36, paint.night),
    ),
    rect(100, 610, 1400, 470, darker(paint.ink, 0.45)),
    rect(100, 604, 1400, 9, light),
    ...[330, 1220].map((at) =>
      [0, 1, 2]
        .map(
          (i) =>
            rect(at - 70, 300 + i * 102, 140, 98, darker(paint.charcoal, 0.5)) +
            circle(at, 350 + i * 102, 37, darker(paint.slate, 0.4)) +
            circle(at, 350 + i * 102, 15, paint.night),
        )
        .join(''),
    ),
    ellipse(x + 230, 560, 64, 60, darker(paint.brick, 0.2)),
    circle(x + 230, 560, 45, paint.cream),
    ellipse(x + 150, 500, 54, 8, paint.amber),
    ellipse(x + 310, 490, 54, 8, paint.amber),
    figure(s, x + 230, 524, 340, {
      seated: true,
      top: paint.wine,
      pose: {
        lean: 4,
        legs: [84, -30, 80, -36],
        arms: [40, 120, 60, 140],
      },
    }),
    ellipse(x + 230, 564, 62, 56, darker(paint.brick, 0.1)),
    circle(x + 230, 564, 44, paint.cream),
    figure(s, x - 210, 610, 350, {
      top: paint.teal,
      bottom: paint.charcoal,
      pose: {
        ...poses.stand,
        arms: [30, 84, 56, 120],
      },
    }),
    moved(guitarShape(s, paint.ochre), x - 172, 468, 0.32, 66),
    figure(s, x + 10, 616, 390, {
      top: lighter(paint.brick, 0.1),
      dress: true,
      long: true,
      pose: {
        lean: -5,
        legs: [10, 4, -14, -8],
        arms: [40, 150, -140, -165],
        nod: -10,
      },
    }),
    line(x + 70, 612, x + 58, 340, paint.stone, 5),
    microphone(s, x + 60, 352, 58, -34, paint.stone),
    crowd(s, 660, 46, { dark: mix(paint.ink, light, 0.2) }),
    ...Array.from({ length: 16 }, (_, i) => {
      // Arms are about 105 apart, with up to 30 of drift so they do not look evenly spaced.
      const at = i * 105 + s.between(-30, 30)
      const top = s.between(600, 690)
      // Arms rise from y 860, and the two crowds added afterwards hide their lower ends. A
      // remainder of 2 picks arms 2, 7 and 12 to hold up a small bright rectangle, drawn after the
      // arm so that it covers the hand.
      return (
        stroke(
          `M${round(at)} 860Q${round(at + 12)} ${round(top + 90)} ${round(at + s.between(-24, 24))} ${round(top)}`,
          darker(paint.ink, 0.1),
          24,
        ) + (i % 5 === 2 ? rect(at - 16, top - 34, 26, 44, lighter(light, 0.4), 'rx="4"') : '')
      )
    }),
    crowd(s, 770, 74, { dark: darker(paint.ink, 0.45) }),
    crowd(s, 880, 100, { dark: '#07121c' }),
  ].join('')
}
