/*
 * Draws a dog and a cat sitting on a rug in a living room, as SVG markup. Both animals are built
 * as strings around an origin at their feet, with negative y pointing up, and are scaled and
 * placed only in the final list. That list paints room, furniture, rug and shadows before the
 * animals.
 */
import { castShadow, room, windowView } from '../../kit/indoors'
import { hills, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, ellipse, moved, polygon, rect, stroke } from '../../kit/shapes'
import { plant } from '../../kit/things'

export function dogAndCat(s: Sketch): string {
  const coat = s.pick([paint.ochre, paint.clay, paint.wood])
  const fur = s.pick([paint.charcoal, paint.stone, paint.slate])
  // Shared by the dog's body and head so both get the same shading; tail and legs use the plain
  // coat colour.
  const hide = s.blend(s.tone(lighter(coat, 0.2)), s.tone(darker(coat, 0.35)), [0, 0, 1, 1])
  // Parts go from back to front: tail, body, haunch, legs and paws, then the head over the neck,
  // and the ear, face and collar on top.
  const dog = [
    stroke('M-150 -30Q-230 -40 -236 -120', s.tone(coat), 26),
    blob([-20, -330, 60, -320, 92, -200, 84, -20, 40, 0, -130, 0, -166, -70, -120, -200], hide),
    blob([-160, -30, -130, -120, -40, -120, -10, -40, 0, 0, -150, 4], s.tone(darker(coat, 0.16))),
    stroke('M56 -210L66 -16M18 -200L24 -16', s.tone(coat), 38),
    ellipse(78, -8, 34, 15, s.tone(lighter(coat, 0.3))),
    ellipse(34, -6, 32, 14, s.tone(lighter(coat, 0.2))),
    blob(
      [-30, -400, 10, -460, 80, -462, 122, -420, 186, -392, 188, -358, 130, -340, 70, -320, 0, -330],
      hide,
    ),
    blob([-30, -440, 16, -456, 30, -400, 8, -320, -34, -330, -46, -390], s.tone(darker(coat, 0.45))),
    ellipse(180, -384, 17, 13, s.tone(paint.night)),
    circle(104, -410, 7, s.tone(paint.night)),
    stroke('M184 -362Q150 -344 116 -354', s.tone(darker(coat, 0.6)), 4),
    stroke('M-14 -318Q40 -290 84 -316', s.tone(paint.brick), 20),
    circle(48, -286, 12, s.tone(paint.amber)),
  ].join('')
  // The narrow dark pupils must follow the amber eyes, which share their centres and would
  // otherwise cover them.
  const cat = [
    stroke('M96 -20Q210 -10 190 -100Q180 -150 220 -160', s.tone(fur), 22),
    blob(
      [-40, -226, 36, -226, 84, -120, 100, -20, 60, 0, -66, 0, -80, -60, -66, -150],
      s.blend(s.tone(lighter(fur, 0.2)), s.tone(darker(fur, 0.3)), [0, 0, 1, 1]),
    ),
    stroke('M-34 -130L-38 -12M-2 -130L0 -12', s.tone(lighter(fur, 0.1)), 26),
    ellipse(-42, -6, 22, 10, s.tone(paint.paper)),
    ellipse(0, -6, 22, 10, s.tone(paint.paper)),
    blob([-70, -264, -50, -312, 0, -326, 48, -312, 64, -264, 30, -216, -36, -216], s.tone(fur)),
    polygon([-66, -284, -72, -356, -24, -318], s.tone(fur)),
    polygon([60, -284, 62, -356, 16, -318], s.tone(fur)),
    ellipse(-32, -268, 8, 10, paint.amber),
    ellipse(20, -268, 8, 10, paint.amber),
    ellipse(-32, -268, 2.6, 9, paint.night),
    ellipse(20, -268, 2.6, 9, paint.night),
    polygon([-14, -248, 2, -248, -6, -239], s.tone(paint.clay)),
    stroke(
      'M-30 -240l-56 -10M-30 -234l-54 8M18 -240l56 -10M18 -234l54 8',
      s.tone(paint.paper),
      2.4,
      'opacity="0.7"',
    ),
  ].join('')
  // Shadows use the same y as their animal, 846 and 856, so move them in pairs. Scaling keeps the
  // feet in place but moves the outline: the dog's nose reaches x = 670 + 197 * 1.18, about 902,
  // at a height of about 393, just above the cat's ear tips near 464. The three rug ovals shrink
  // from 560 to 460, leaving a coloured band between two pale areas.
  return [
    room(s, paint.teal, paint.wood, 700),
    windowView(
      s,
      520,
      20,
      560,
      480,
      hills(s, { y: 380, height: 110, color: paint.forest, distance: 0.45 }) +
        tree(s, 960, 520, 300, paint.leaf, 0.2),
    ),
    plant(s, 1370, 750, 430),
    rect(140, 430, 300, 290, s.tone(paint.wine), 'rx="50"'),
    rect(110, 560, 360, 190, s.tone(lighter(paint.wine, 0.1)), 'rx="40"'),
    ellipse(800, 850, 560, 70, s.tone(paint.cream)),
    ellipse(800, 850, 490, 56, s.tone(paint.brick)),
    ellipse(800, 850, 460, 50, s.tone(paint.cream)),
    castShadow(680, 846, 300, 60, 20),
    castShadow(980, 856, 180, 90, 20),
    moved(dog, 670, 846, 1.18),
    moved(cat, 990, 856, 1.1),
  ].join('')
}
