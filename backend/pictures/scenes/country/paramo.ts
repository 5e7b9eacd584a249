/*
 * Builds a mountain scene as one string of SVG pieces, listed from back to front because later
 * pieces cover earlier ones. Sky, hills, clouds and water come first, then a row of small plants,
 * then a nearer hill. The three large plants and the walker share one horizontal anchor, and grass
 * closes the front.
 */
import { clouds, grass, hills, sky, water } from '../../kit/land'
import { paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { frailejon } from './frailejon'

export function paramo(s: Sketch): string {
  // Moves the large plants and the walker as a group: at 700 the plants stand at 1130, 320 and 700
  // and the walker at 920, so their spacing never changes.
  const main = s.between(620, 760)
  // The middle plant comes after its two neighbours, so it covers them where their leaves meet.
  return [
    sky(s, 560, s.between(900, 1250)),
    hills(s, { y: 360, height: 190, color: paint.slate, distance: 0.62, rocky: true }),
    hills(s, { y: 450, height: 140, color: paint.forest, distance: 0.4 }),
    clouds(s, 390, 460, 4),
    water(s, 520, 1080, 660),
    hills(s, { y: 610, height: 90, color: paint.moss, distance: 0.14 }),
    ...Array.from({ length: 14 }, (_, i) =>
      frailejon(s, 60 + i * 115 + s.between(-40, 40), s.between(640, 720), s.between(80, 130), 0.18),
    ),
    hills(s, { y: 790, height: 60, color: paint.leaf }),
    frailejon(s, main + 430, 890, 330),
    frailejon(s, main - 380, 900, 300),
    frailejon(s, main, 880, 520),
    figure(s, main + 220, 800, 190, { pose: poses.walk, top: paint.brick, bag: true, hat: 'cap' }),
    ...Array.from({ length: 9 }, (_, i) =>
      grass(s, i * 190 + 40, s.between(890, 930), 70, i % 2 ? paint.sand : paint.moss),
    ),
  ].join('')
}
