/*
 * Shows someone working at a desk in front of a window with a skyline, among a plant, a screen, a
 * lamp, a mug and a pile of paper. The picture is layered from the wall forward, and a dark sketch
 * gets stronger glows from screen and lamp.
 */
import { room, windowView } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { moved, path, polygon, rect, stroke } from '../../kit/shapes'
import { plant } from '../../kit/things'
import { skyline } from '../../kit/town'

/**
 * Seven sheets, 6 thick and 7 apart, piled up from base: on 640 the top one starts at 591. The
 * shift of 0, 4 or 8 makes the pile look untidy.
 */
const paperStack = (s: Sketch, x: number, base: number) =>
  Array.from({ length: 7 }, (_, i) =>
    rect(x - 70 + (i % 3) * 4, base - (i + 1) * 7, 120, 6, s.tone(i % 2 ? paint.white : paint.cream)),
  ).join('')

export function officeDesk(s: Sketch): string {
  // The chair comes before the person and the desk after, so the desk hides the lap and the legs
  // fall behind it. Chair seat and figure share the level 690; change both together. The pose is a
  // copy of the sitting one with its own arms, which leaves the shared pose untouched.
  return [
    room(s, paint.clay, paint.bark, 760),
    windowView(
      s,
      380,
      40,
      840,
      430,
      skyline(s, 480, 120, 330, { from: 370, to: 1200, distance: 0.3, bay: 16 }),
      paint.ink,
    ),
    plant(s, 250, 760, 470),
    rect(600, 430, 34, 260, s.tone(paint.charcoal), 'rx="16"'),
    rect(600, 690, 220, 26, s.tone(paint.charcoal), 'rx="13"'),
    stroke('M700 710V830M610 850Q700 800 790 850', s.tone(paint.slate), 12),
    figure(s, s.between(690, 720), 690, 620, {
      seated: true,
      top: s.pick([paint.ochre, paint.teal, paint.paper]),
      long: s.variant % 2 === 0,
      pose: {
        ...poses.sit,
        lean: 6,
        nod: 8,
        arms: [34, 84, 44, 90],
      },
    }),
    rect(240, 640, 1140, 30, s.tone(lighter(paint.wood, 0.35))),
    rect(240, 670, 1140, 14, s.tone(darker(paint.wood, 0.3))),
    rect(280, 684, 26, 400, s.tone(paint.bark)),
    rect(1314, 684, 26, 400, s.tone(paint.bark)),
    rect(1080, 684, 234, 230, s.tone(paint.wood)),
    rect(1094, 700, 206, 60, s.tone(lighter(paint.wood, 0.1))),
    rect(1094, 772, 206, 60, s.tone(lighter(paint.wood, 0.1))),
    rect(970, 628, 120, 12, s.tone(paint.charcoal)),
    polygon([1010, 340, 1034, 336, 1060, 600, 1036, 602], s.tone(paint.charcoal)),
    rect(1036, 500, 14, 130, s.tone(paint.charcoal)),
    s.glow(980, 470, 220, '#cfe6e4', s.dark ? 0.5 : 0.2),
    stroke('M1250 640V520L1180 430', s.tone(paint.brick), 10),
    moved(path('M-56 30Q-40 -30 0 -34T56 30Z', s.tone(paint.brick)), 1162, 430, 1, 26),
    s.glow(1130, 500, 170, '#ffd795', s.dark ? 0.8 : 0.3),
    rect(1210, 626, 80, 14, s.tone(paint.brick)),
    path('M430 640v-50h54v50ZM484 600q30 0 0 30', s.tone(paint.paper)),
    paperStack(s, 590, 640),
  ].join('')
}
