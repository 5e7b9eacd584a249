/*
 * Draws a desk from above, with a cup of coffee, a half-written sheet and a pen. Sheet and pen are
 * first built flat around their own origins, then turned and moved onto the table; the returned
 * string runs from the tabletop up to the pen, so each piece covers those before it.
 */
import { castShadow, tabletop } from '../../../backend/pictures/kit/indoors'
import { darker, lighter, paint } from '../../../backend/pictures/kit/palette'
import type { Sketch } from '../../../backend/pictures/kit/Sketch'
import { circle, ellipse, group, path, rect, round, stroke } from '../../../backend/pictures/kit/shapes'

/** A column on its way: a sheet half filled, the pen that wrote it, and a coffee. */
export function penAndPaper(s: Sketch): string {
  // Handwriting as a row of waves, 26 units each: a length of 364 gives 14 of them, 208 gives 8.
  // Lengths that are no multiple of 26 are rounded up to a whole wave.
  const line = (y: number, length: number) => {
    let d = `M-190 ${y}`
    for (let x = -190; x < -190 + length; x += 26) d += `q6.5 -13 13 0t13 0`
    return stroke(d, s.tone(paint.ink), 5)
  }
  const sheet =
    rect(-250, -300, 500, 640, paint.night, 'opacity="0.26" transform="translate(12 14)"') +
    rect(-250, -300, 500, 640, s.blend(s.tone(paint.white), s.tone(paint.cream), [0, 0, 1, 1])) +
    rect(-190, -236, 210, 30, s.tone(paint.brick), 'rx="4"') +
    [-160, -112, -64, -16].map((y, i) => line(y, [364, 338, 364, 208][i]!)).join('')
  const barrel = s.gradient(
    [
      [0, s.tone(lighter(paint.teal, 0.45))],
      [0.4, s.tone(paint.forest)],
      [1, s.tone(darker(paint.forest, 0.5))],
    ],
    [0, 0, 0, 1],
  )
  // Lies flat with its tip at 0, 14. After the turn by -33 degrees and the move, the tip rests
  // near 814, 484, just below the end of the short fourth line at about 816, 452. Changing the
  // last line's length or either turn pulls them apart.
  const pen =
    path(
      'M10 14L92 -26H440a26 26 0 0 1 0 80H92Z',
      paint.night,
      'opacity="0.24" transform="translate(6 26)"',
    ) +
    path('M0 14L92 -20V48Z', s.blend(s.tone(lighter(paint.amber, 0.4)), s.tone(paint.ochre))) +
    stroke('M12 14H66', s.tone(paint.bark), 4) +
    circle(68, 14, 6, s.tone(paint.bark)) +
    rect(90, -26, 350, 80, barrel, 'rx="18"') +
    rect(214, -30, 18, 88, s.tone(paint.amber), 'rx="5"') +
    rect(420, -26, 20, 80, s.tone(paint.amber), 'rx="8"') +
    rect(250, -22, 170, 12, s.tone(paint.amber), 'rx="6"')
  return [
    tabletop(s, paint.brick, paint.clay, -170),
    castShadow(420, 250, 260, 200, 40),
    ellipse(390, 200, 172, 168, s.tone(paint.paper)),
    ellipse(390, 194, 150, 146, s.tone(paint.white)),
    stroke('M496 128q74 -34 86 20t-70 58', s.tone(paint.white), 26),
    ellipse(390, 194, 112, 108, s.tone(paint.white)),
    ellipse(390, 194, 96, 92, s.blend(s.tone(paint.wood), s.tone(paint.bark))),
    ellipse(366, 168, 40, 18, s.tone(paint.clay), 'opacity="0.5"'),
    group(sheet, 'translate(800 470) rotate(-7)'),
    group(pen, `translate(${round(806)} ${round(472)}) rotate(-33)`),
  ].join('')
}
