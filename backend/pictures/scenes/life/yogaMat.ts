import { room, windowView } from '../../kit/indoors'
import { hills, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, ellipse, path, rect, stroke } from '../../kit/shapes'
import { plant } from '../../kit/things'

export function yogaMat(s: Sketch): string {
  const skin = s.tone(s.pick(['#a87050', '#c48d68', '#8a5a3f']))
  const top = s.pick([paint.brick, paint.ochre, paint.teal])
  const x = 800
  const seated = [
    ellipse(x, 826, 250, 26, paint.night, 'opacity="0.22"'),
    stroke(
      `M${x - 50} 730Q${x - 190} 730 ${x - 200} 790Q${x - 120} 830 ${x + 60} 812`,
      s.tone(darker(paint.ink, 0.1)),
      62,
    ),
    stroke(
      `M${x + 50} 730Q${x + 190} 730 ${x + 200} 790Q${x + 120} 830 ${x - 60} 812`,
      s.tone(paint.ink),
      62,
    ),
    ellipse(x + 84, 824, 38, 15, skin),
    ellipse(x - 84, 824, 38, 15, skin),
    stroke(`M${x - 66} 520Q${x - 150} 610 ${x - 190} 742`, skin, 34),
    stroke(`M${x + 66} 520Q${x + 150} 610 ${x + 190} 742`, skin, 34),
    blob(
      [
        x - 42,
        460,
        x + 42,
        460,
        x + 88,
        500,
        x + 66,
        610,
        x + 70,
        740,
        x - 70,
        740,
        x - 66,
        610,
        x - 88,
        500,
      ],
      s.blend(s.tone(lighter(top, 0.16)), s.tone(darker(top, 0.32)), [0, 0, 1, 0.4]),
    ),
    rect(x - 20, 420, 40, 62, skin),
    ellipse(x, 382, 46, 58, skin),
    path(
      `M${x - 50} 392Q${x - 56} 312 ${x} 312T${x + 50} 392Q${x + 40} 346 ${x} 344T${x - 50} 392Z`,
      s.tone(paint.charcoal),
    ),
    circle(x, 304, 25, s.tone(paint.charcoal)),
  ].join('')
  const warrior = figure(s, x, 830, 560, {
    top,
    bottom: paint.ink,
    long: true,
    pose: {
      lean: 0,
      legs: [72, -4, -52, -50],
      arms: [92, 92, -92, -92],
    },
  })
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
