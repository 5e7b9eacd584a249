/*
 * Draws a seated guitarist in a room with a window, a stool and a small table. The guitar comes
 * from a shared shape that is scaled and turned into place, and a separate arm is laid over it.
 * The figure, guitar and arm are positioned independently, so they fit only as long as their
 * numbers agree.
 */
import { castShadow, room, windowView } from '../../kit/indoors'
import { hills } from '../../kit/land'
import { lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { moved, path, rect, stroke } from '../../kit/shapes'
import { guitarShape } from './guitarShape'

/** The strumming arm lies over the guitar. */
const figureArm = (s: Sketch) =>
  stroke('M768 480Q740 590 860 590', s.tone(paint.cream), 46) +
  stroke('M846 590L886 588', s.tone('#a87050'), 30)

export function guitar(s: Sketch): string {
  // Sets the body colour alone; the shared shape derives its lighter and darker shades from it.
  const color = s.pick([paint.ochre, paint.clay, paint.wood])
  // The paper and its lines use scene coordinates, not those of the table, so moving the table
  // means moving them too. The arm is likewise fixed to the scene: after a change to the figure or
  // the guitar, adjust its strokes by hand.
  return [
    room(s, s.pick([paint.teal, paint.forest, paint.wine]), paint.bark, 740),
    windowView(s, 210, 60, 300, 400, hills(s, { y: 350, height: 120, color: paint.forest, distance: 0.4 })),
    moved(
      rect(-90, 0, 180, 20, s.tone(paint.wood)) +
        stroke('M-74 20L-90 240M74 20L90 240M-80 130H80', s.tone(paint.bark), 14),
      1230,
      640,
      1.1,
    ),
    path('M1180 634h100l-8 -90h-84Z', s.tone(paint.paper)),
    stroke('M1200 570h60M1200 590h50M1200 610h60', s.tone(paint.slate), 4),
    s.glow(820, 340, 560, '#ffdca0', 0.4),
    castShadow(800, 866, 280, 240, 26),
    rect(640, 700, 230, 24, s.tone(lighter(paint.wood, 0.2))),
    stroke('M660 720L630 870M850 720L880 870', s.tone(paint.bark), 16),
    figure(s, 750, 690, 760, {
      seated: true,
      top: s.pick([paint.paper, paint.brick, paint.ochre]),
      bottom: paint.ink,
      hat: 'straw',
      pose: {
        lean: 8,
        legs: [86, 0, 80, -12],
        arms: [16, 62, 58, 96],
        nod: 16,
      },
    }),
    moved(guitarShape(s, color), 880, 590, 0.74, 62),
    figureArm(s),
  ].join('')
}
