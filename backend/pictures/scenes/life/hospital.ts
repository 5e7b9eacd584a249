/*
 * Draws a hospital room with a patient in bed and two members of staff, as SVG markup. Shapes are
 * listed from the back wall forwards: window, door and curtain, then the monitor and bed, then the
 * standing figures. The staff are painted after the bed and so stand in front of it.
 */
import { room, windowView } from '../../kit/indoors'
import { tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, path, polygon, rect, stroke } from '../../kit/shapes'
import { skyline } from '../../kit/town'

export function hospital(s: Sketch): string {
  const coat = paint.white
  const scrubs = lighter(paint.teal, 0.06)
  // The trace's vertical steps, -32 + 58 - 26, add up to zero, so the line returns to its starting
  // height. Its horizontal steps end at x + 138, leaving the same 12-unit margin as on the left of
  // the 150-wide screen.
  const screen = (x: number, y: number) =>
    rect(x, y, 150, 104, s.tone(paint.night), 'rx="10"') +
    stroke(`M${x + 12} ${y + 56}h36l10 -32l14 58l12 -26h54`, '#8fd0b8', 5) +
    rect(x + 68, y + 104, 12, 210, s.tone(paint.stone))
  // The blanket comes after the pillow and head and hides the body, so the patient needs no
  // figure; the sleeve stroke follows so that the arm lies on top. Curtain strips alternate in
  // shade and in length by 8 units to suggest folds. In the first figure's pose, lean, nod and
  // arms come after the spread because later keys override it.
  return [
    room(s, paint.mist, paint.teal, 650),
    windowView(
      s,
      560,
      70,
      480,
      300,
      skyline(s, 390, 60, 190, { from: 550, to: 1040, distance: 0.45, bay: 14 }) +
        tree(s, 640, 400, 190, paint.leaf, 0.2),
    ),
    rect(1120, 100, 240, 550, s.tone(paint.paper)),
    rect(1140, 120, 200, 530, s.tone(lighter(paint.teal, 0.25))),
    rect(1190, 180, 100, 130, s.tone(paint.mist)),
    rect(1290, 400, 30, 10, s.tone(paint.charcoal)),
    ...Array.from({ length: 7 }, (_, i) =>
      path(
        `M${210 + i * 40} -180h40V${610 + (i % 2) * 8}h-40Z`,
        s.tone(i % 2 ? paint.paper : darker(paint.paper, 0.12)),
      ),
    ),
    screen(1010, 380),
    rect(360, 610, 700, 26, s.tone(paint.stone)),
    ...[390, 1010].map(
      (x) => rect(x, 636, 14, 200, s.tone(paint.slate)) + circle(x + 7, 846, 17, s.tone(paint.charcoal)),
    ),
    rect(346, 460, 20, 180, s.tone(paint.stone), 'rx="8"'),
    polygon([372, 600, 400, 500, 520, 560, 1050, 564, 1056, 612, 372, 612], s.tone(paint.paper)),
    blob([408, 520, 470, 500, 520, 540, 480, 580, 410, 576], s.tone(paint.white)),
    circle(478, 506, 37, s.tone(paint.clay)),
    path('M444 516Q430 462 478 464Q512 466 514 494Q478 484 468 520Z', s.tone(paint.charcoal)),
    path(
      'M500 560Q560 500 700 510Q900 506 1056 556V640H480Z',
      s.blend(s.tone(lighter(paint.teal, 0.2)), s.tone(darker(paint.teal, 0.25))),
    ),
    stroke('M520 566Q560 530 690 540', s.tone(paint.paper), 22),
    figure(s, s.between(770, 800), 890, 590, {
      left: true,
      pose: {
        ...poses.reach,
        lean: 8,
        nod: 14,
        arms: [44, 58, 52, 66],
      },
      top: coat,
      bottom: paint.teal,
      long: s.variant % 2 === 0,
    }),
    figure(s, 1180, 890, 570, {
      left: true,
      pose: poses.wait,
      top: scrubs,
      bottom: scrubs,
      hat: 'cap',
    }),
    polygon([1010, 610, 1090, 600, 1104, 690, 1024, 700], s.tone(paint.wood)),
  ].join('')
}
