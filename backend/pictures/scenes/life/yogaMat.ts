/*
 * Builds the markup of a room with a window, plants and a mat, on which one of two yoga poses is
 * shown. The seated person is assembled here from plain shapes, while the standing one comes from
 * the shared `figure` helper. Both are built on each call and share the colour of the top, but the
 * variant decides which one is joined into the scene.
 */
import { room, windowView } from '../../kit/indoors'
import { hills, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, ellipse, moved, path, rect, stroke } from '../../kit/shapes'
import { plant } from '../../kit/things'

export function yogaMat(s: Sketch): string {
  const skin = s.tone(s.pick(['#a87050', '#c48d68', '#8a5a3f']))
  const top = s.pick([paint.brick, paint.ochre, paint.teal])
  // Laid out around x = 0, so limbs mirror by changing sign, then moved 800 to the right; heights
  // are already those of the scene. Legs precede the torso, and the hair follows the head it
  // covers.
  const seated = moved(
    [
      ellipse(0, 826, 250, 26, paint.night, 'opacity="0.22"'),
      ellipse(0, 776, 150, 44, s.tone(paint.ink)),
      stroke('M-50 730Q-190 730 -200 790Q-120 830 60 812', s.tone(darker(paint.ink, 0.14)), 62),
      stroke('M50 730Q190 730 200 790Q120 830 -60 812', s.tone(paint.ink), 62),
      ellipse(84, 824, 38, 15, skin),
      ellipse(-84, 824, 38, 15, skin),
      stroke('M-66 520Q-150 610 -190 736M66 520Q150 610 190 736', skin, 34),
      ellipse(-204, 752, 32, 17, skin),
      ellipse(204, 752, 32, 17, skin),
      blob(
        [-42, 460, 42, 460, 88, 500, 66, 610, 70, 740, -70, 740, -66, 610, -88, 500],
        s.blend(s.tone(lighter(top, 0.16)), s.tone(darker(top, 0.32)), [0, 0, 1, 0.4]),
      ),
      rect(-20, 420, 40, 62, skin),
      ellipse(0, 382, 46, 58, skin),
      path('M-50 392Q-56 312 0 312T50 392Q40 346 0 344T-50 392Z', s.tone(paint.charcoal)),
      circle(0, 304, 25, s.tone(paint.charcoal)),
    ].join(''),
    800,
    0,
  )
  const warrior = figure(s, 800, 830, 560, {
    top,
    bottom: paint.ink,
    long: true,
    pose: {
      lean: 0,
      legs: [72, -4, -52, -50],
      arms: [92, 92, -92, -92],
    },
  })
  // Variants 2, 5, 8 and so on show the standing pose, the others the seated one. The person has
  // to follow the mat to appear on top of it.
  return [
    room(s, paint.mist, paint.sand, 640),
    windowView(
      s,
      440,
      20,
      720,
      500,
      hills(s, { y: 360, height: 140, color: paint.forest, distance: 0.5 }) +
        tree(s, 540, 540, 300, paint.leaf, 0.2) +
        tree(s, 1090, 540, 360, paint.leaf, 0.15),
    ),
    plant(s, 300, 740, 430),
    plant(s, 1330, 720, 330),
    path('M420 790H1180L1290 880H310Z', s.tone(paint.clay)),
    path('M420 790H1180L1190 798H410Z', s.tone(lighter(paint.clay, 0.4))),
    s.variant % 3 === 2 ? warrior : seated,
    rect(1210, 800, 30, 66, s.tone(paint.teal), 'rx="8"'),
    circle(360, 872, 30, s.tone(paint.ochre)),
  ].join('')
}
