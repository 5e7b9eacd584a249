/*
 * Draws a hand around its own origin, which lies at the tip of the forefinger. The group turns and
 * scales about that origin, so the tip stays on (x, y) whatever scale or turn is given. Sleeve,
 * palm, bent fingers, forefinger and cuff are painted in that order, each overlapping the one
 * before. Every call adds two gradients to the Interface.
 */
import { darker, lighter, paint } from '../../../backend/pictures/kit/palette'
import { blob, ellipse, group, path, rect, stroke } from '../../../backend/pictures/kit/shapes'
import type { Interface } from './Interface'

const skin = '#b57c58'

/** A hand that reaches in from below and touches (x, y) with its forefinger. */
export function fingertip(
  ui: Interface,
  x: number,
  y: number,
  scale = 1,
  turn = -24,
  sleeve: string = paint.brick,
): string {
  const flesh = ui.gradient(lighter(skin, 0.14), darker(skin, 0.16), [0, 0, 1, 0.4])
  const shade = darker(skin, 0.3)
  // The lighter stroke is 4 narrower and moved 2 to the left, so the dark one shows as a rim of 4
  // on the right only. That rim is what separates neighbouring fingers.
  const knuckle = (kx: number, ky: number, length: number) =>
    stroke(`M${kx} ${ky}v${length}`, shade, 42) +
    stroke(`M${kx - 2} ${ky - 1}v${length}`, lighter(skin, 0.03), 38)
  // The sleeve runs down to 900 so that it leaves the canvas: at scale 0.66 and a turn of -24 it
  // still reaches some 540 points below the tip.
  const hand = [
    path(
      'M-34 296L116 296L150 900H-58Z',
      ui.gradient(lighter(sleeve, 0.1), darker(sleeve, 0.35), [0, 0, 1, 0.2]),
    ),
    rect(-30, 268, 140, 40, skin),
    blob([-30, 130, 20, 112, 92, 118, 124, 150, 122, 230, 104, 290, -22, 290, -40, 220], flesh),
    // The thumb lies against the palm, the other fingers are bent.
    stroke('M-26 236Q-56 190 -34 150', shade, 40),
    stroke('M-25 234Q-52 190 -32 152', lighter(skin, 0.05), 35),
    knuckle(106, 126, 46),
    knuckle(74, 112, 54),
    knuckle(40, 106, 60),
    stroke('M0 18V150', shade, 42),
    stroke('M-1 17V150', lighter(skin, 0.08), 38),
    ellipse(-2, 12, 11, 14, lighter(skin, 0.5), 'opacity="0.8"'),
    stroke('M-12 84q11 5 22 0', shade, 2.4, 'opacity="0.6"'),
    rect(-38, 292, 160, 18, lighter(sleeve, 0.22), 'rx="6"'),
  ].join('')
  return group(hand, `translate(${x} ${y}) rotate(${turn}) scale(${scale})`)
}
