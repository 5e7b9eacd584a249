/*
 * Draws a tennis rally from behind the near player, on a court whose colour depends on the
 * variant. The paint order carries the depth: stand, court and lines, far player, net, then near
 * player and ball. The near player's x is drawn once, and the shadow, racket and ball are offset
 * from it, so the whole action shifts together. The far player, the net and the lines stay at
 * fixed coordinates.
 */
import { ground, shade, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, moved, polygon, rect, round, stroke } from '../../kit/shapes'
import { spectators } from './spectators'

export function tennisCourt(s: Sketch): string {
  // For whole non-negative variants, two out of three give the clay colour; 1, 4, 7 and so on give
  // teal.
  const clay = s.variant % 3 !== 1
  const court = clay ? paint.clay : paint.teal
  // The local origin lies on the handle, just below the head, so x and y say where the racket is
  // held. The same drawing serves the far player at size 0.5 and the near one at 1.2.
  const racket = (x: number, y: number, size: number, turn: number) =>
    moved(
      `<ellipse cx="0" cy="-70" rx="34" ry="46" fill="${s.tone(paint.paper)}" fill-opacity="0.3" stroke="${s.tone(paint.ink)}" stroke-width="7"/>` +
        stroke(
          'M-20 -100V-40M0 -112V-28M20 -100V-40M-30 -86H30M-32 -66H32M-28 -46H28',
          s.tone(paint.white),
          1.8,
        ) +
        stroke('M0 -24V34', s.tone(paint.bark), 10),
      x,
      y,
      size,
      turn,
    )
  const x = s.between(660, 720)
  // The net is a translucent dark band with mesh strokes over it, 62 uprights and 4 horizontals,
  // followed by the tape and posts. It must stay after the court lines, which show through it, and
  // before the near player, who stands in front.
  return [
    sky(s, 400, s.between(300, 1200), 130),
    rect(-40, 190, 1680, 260, s.tone(darker(paint.forest, 0.1), 0.15)),
    spectators(s, (random) => [random() * 1600, 205 + random() * 170], 1300, 10),
    rect(-40, 390, 1680, 76, s.tone(paint.forest)),
    ground(s, 460, court),
    polygon([420, 500, 1180, 500, 1560, 1080, 40, 1080], s.tone(lighter(court, 0.12))),
    stroke(
      'M420 500H1180M420 500L40 1080M1180 500L1560 1080M500 500L190 1080M1100 500L1410 1080M440 820H1160M800 500V820',
      s.tone(paint.white),
      7,
    ),
    figure(s, 1110, 540, 190, {
      left: true,
      top: paint.paper,
      bottom: paint.ink,
      pose: { ...poses.run, lean: 10 },
      distance: 0.08,
    }),
    racket(1060, 464, 0.5, -50),
    rect(180, 560, 1240, 84, s.tone(paint.ink), 'opacity="0.5"'),
    stroke(
      Array.from({ length: 62 }, (_, i) => `M${190 + i * 20} 564v78`).join('') +
        Array.from({ length: 4 }, (_, i) => `M180 ${578 + i * 18}H1420`).join(''),
      s.tone(paint.paper),
      1.5,
      'opacity="0.5"',
    ),
    rect(170, 552, 1260, 15, s.tone(paint.white)),
    rect(168, 550, 12, 104, s.tone(paint.charcoal)),
    rect(1420, 550, 12, 104, s.tone(paint.charcoal)),
    shade(x + 60, 880, 340, 36),
    racket(x + 206, 440, 1.2, 28),
    figure(s, x, 876, 530, {
      shorts: true,
      top: paint.white,
      bottom: s.pick([paint.brick, paint.ink]),
      long: true,
      pose: {
        lean: 10,
        legs: [34, -4, -38, -52],
        arms: [-50, -20, 112, 140],
        nod: -10,
      },
    }),
    circle(x + 330, 330, 18, s.tone(paint.amber)),
    stroke(
      `M${round(x + 360)} 316l64 -28M${round(x + 356)} 334l52 -20`,
      s.tone(paint.white),
      4,
      'opacity="0.6"',
    ),
  ].join('')
}
