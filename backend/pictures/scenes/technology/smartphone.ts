/*
 * Draws a hand holding up a phone with a news-like page on its screen, in front of a window and a
 * plant. Phone, hand and sleeve are modelled around a local origin at the phone's centre, and one
 * group transform then moves, tilts and enlarges them together. The grip depends on paint order:
 * sleeve and palm go behind the phone, fingers and thumb in front.
 */
import { room, windowView } from '../../kit/indoors'
import { darker, lighter, paint, skins } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, ellipse, group, path, polygon, rect, round, stroke } from '../../kit/shapes'
import { plant } from '../../kit/things'
import { skyline } from '../../kit/town'

export function smartphone(s: Sketch): string {
  const skin = s.pick(skins)
  const flesh = s.tone(skin)
  // Serves as both the outline under fingers and thumb and the dark end of the palm's blend, so
  // the hand keeps one shading.
  const shadow = s.tone(darker(skin, 0.26))
  const sleeve = s.pick([paint.brick, paint.ochre, paint.teal])
  // Local coordinates run from -140 to 140 and from -290 to 290, inside the phone's frame. The
  // plain bar at y -250 covers the rounded lower corners of the header. Three list rows follow at
  // steps of 78, and the variant rotates their thumbnail colours. These colours skip s.tone,
  // unlike those of the hand.
  const screen = [
    rect(-140, -290, 280, 580, '#f7efdf', 'rx="26"'),
    rect(-140, -290, 280, 66, paint.ink, 'rx="26"'),
    rect(-140, -250, 280, 30, paint.ink),
    rect(-116, -262, 110, 16, paint.paper, 'rx="8"'),
    circle(108, -254, 12, paint.amber),
    rect(-120, -202, 240, 150, paint.mist, 'rx="10"'),
    circle(60, -160, 22, paint.amber),
    path(
      'M-120 -62V-100L-60 -146L0 -96L44 -126L120 -82V-62Q120 -52 110 -52H-110Q-120 -52 -120 -62Z',
      paint.forest,
    ),
    rect(-120, -32, 230, 15, paint.ink, 'rx="5"'),
    rect(-120, -8, 180, 15, paint.ink, 'rx="5"'),
    ...[0, 1, 2].map(
      (i) =>
        rect(
          -120,
          40 + i * 78,
          76,
          60,
          [paint.brick, paint.ochre, paint.teal][(i + s.variant) % 3] as string,
          'rx="8"',
        ) +
        rect(-28, 46 + i * 78, 146, 10, paint.slate, 'rx="5"') +
        rect(-28, 66 + i * 78, 120, 10, paint.stone, 'rx="5"') +
        rect(-28, 86 + i * 78, 80, 8, paint.mist, 'rx="4"'),
    ),
  ].join('')
  // A wider dark stroke lies beneath a narrower flesh one that is shifted upwards, so a shadow
  // shows along the lower side, and a pale ellipse lights the tip. Length counts from the left: 34
  // puts the tip at x -134, or 26 units inside the frame's edge at -160.
  const finger = (y: number, length: number) =>
    stroke(`M-182 ${y + 12}Q-190 ${y} ${-166 + length} ${y - 4}`, shadow, 48) +
    stroke(`M-186 ${y + 6}Q-190 ${y - 4} ${-168 + length} ${y - 8}`, flesh, 44) +
    ellipse(-168 + length, y - 12, 13, 9, s.tone(lighter(skin, 0.45)), 'opacity="0.7"')
  // The table covers the lower part of the room and the plant's pot area before the glow and hand
  // are added. In the group's list, the screen must follow the frame, and the translucent glare
  // must follow the screen.
  return [
    room(s, s.pick([paint.teal, paint.ochre, paint.forest]), paint.bark, 1200),
    windowView(
      s,
      130,
      60,
      420,
      460,
      skyline(s, 540, 120, 280, { from: 120, to: 540, distance: 0.4, bay: 16 }),
    ),
    plant(s, 1370, 800, 560),
    rect(-40, 780, 1680, 300, s.tone(darker(paint.wood, 0.1))),
    s.glow(800, 420, 620, '#fff2d2', 0.5),
    group(
      [
        path(
          'M60 240L250 180L520 800H90Z',
          s.blend(s.tone(lighter(sleeve, 0.15)), s.tone(darker(sleeve, 0.4))),
        ),
        blob(
          [-60, 60, 120, -40, 214, 30, 230, 180, 190, 330, 60, 360, -60, 260],
          s.blend(flesh, shadow, [0, 0, 1, 1]),
        ),
        rect(-160, -314, 320, 628, paint.night, 'rx="44"'),
        rect(-156, -310, 312, 620, s.tone(darker(paint.slate, 0.4)), 'rx="42"'),
        screen,
        polygon([-60, -290, 60, -290, -100, 290, -140, 290, -140, 60], '#ffffff', 'opacity="0.13"'),
        finger(20, 34),
        finger(84, 40),
        finger(148, 36),
        finger(208, 24),
        stroke('M214 190Q226 90 120 30', shadow, 62),
        stroke('M208 180Q214 88 114 26', flesh, 56),
        ellipse(112, 20, 18, 14, s.tone(lighter(skin, 0.45)), 'opacity="0.75" transform="rotate(34 112 20)"'),
      ].join(''),
      `translate(${round(s.between(770, 820))} 430) rotate(${round(s.between(4, 11))}) scale(1.12)`,
    ),
  ].join('')
}
