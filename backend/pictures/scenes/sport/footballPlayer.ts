/*
 * Shows a single player striking a ball in front of a full stand. The backdrop stays put, while
 * player, shadow, swing marks, ball and flying grass are all placed from one x, so the kick holds
 * together wherever he stands. The boards cover the lower edge of the stand, and the grass then
 * covers the foot of the boards.
 */
import { ground, shade, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Pose } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { line, path, polygon, rect, round, stroke } from '../../kit/shapes'
import { ball } from './ball'
import { spectators } from './spectators'

export function footballPlayer(s: Sketch): string {
  const color = s.pick([paint.brick, paint.ochre, paint.teal])
  const x = s.between(680, 760)
  // Odd variants lift the player from 858 to 820 and lean him further back. His shadow stays at
  // 862, and that gap makes the leap visible.
  const flying = s.variant % 2 === 1
  const strike: Pose = {
    lean: -20,
    legs: [74, 52, -18, -34],
    arms: [-76, -50, 74, 104],
    nod: 8,
  }
  // The stripes on the grass are 400 apart at the far edge and 480 at the near one, which gives
  // depth. In the player's pose, the new lean must come after the spread or strike's own value
  // would win.
  return [
    sky(s, 460, 1150, 200),
    path(
      'M-40 120H1640V620H-40Z',
      s.blend(s.tone(darker(paint.slate, 0.2), 0.2), s.tone(darker(paint.ink, 0.2), 0.1)),
    ),
    spectators(s, (random) => [random() * 1600, 140 + random() * 400], 1800, 11),
    rect(-40, 560, 1680, 70, s.tone(paint.paper)),
    ...Array.from({ length: 6 }, (_, i) =>
      rect(-20 + i * 290, 570, 240, 50, s.tone([paint.teal, paint.ochre, paint.brick][i % 3] as string)),
    ),
    ground(s, 628, paint.leaf),
    ...Array.from({ length: 5 }, (_, i) =>
      polygon(
        [i * 400 - 60, 628, i * 400 + 130, 628, i * 480 - 20, 1080, i * 480 - 300, 1080],
        s.tone(lighter(paint.moss, 0.1)),
        'opacity="0.5"',
      ),
    ),
    stroke('M-40 770L1640 720', s.tone(paint.white), 9),
    s.glow(300, 0, 760, s.light.sun, 0.4),
    shade(x + 60, 862, 420, 44),
    figure(s, x, flying ? 820 : 858, 720, {
      shorts: true,
      top: color,
      bottom: paint.white,
      pose: flying ? { ...strike, lean: -28 } : strike,
    }),
    stroke(
      `M${round(x + 330)} 470Q${round(x + 400)} 420 ${round(x + 440)} 366M${round(x + 370)} 510Q${round(x + 440)} 460 ${round(x + 480)} 410`,
      s.tone(paint.white),
      6,
      'opacity="0.5"',
    ),
    ball(s, x + 450, 350, 58),
    ...Array.from({ length: 15 }, () =>
      line(
        x - 90 + s.between(-50, 200),
        s.between(780, 850),
        x - 80 + s.between(-60, 220),
        s.between(770, 850),
        s.tone(paint.moss),
        5,
      ),
    ),
  ].join('')
}
