/*
 * Fills a wall with five rows of randomly varied books and places a reader in front, returning SVG
 * markup. Rows are appended to one growing string, followed by the light, the reader and an open
 * book, which therefore cover the shelves.
 */
import { room } from '../../kit/indoors'
import { shade } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { group, moved, polygon, rect, round, stroke } from '../../kit/shapes'
import { plant } from '../../kit/things'

export function bookshelf(s: Sketch): string {
  const spines = [
    paint.brick,
    paint.ochre,
    paint.teal,
    paint.ink,
    paint.cream,
    paint.moss,
    paint.clay,
    paint.wine,
    paint.forest,
    paint.paper,
  ]
  let drawn = room(s, paint.wood, paint.bark, 1100)
  for (let row = 0; row < 5; row++) {
    // Base is the y on which a row stands, from 96 to 1040. The row step equals the panel height
    // of 236, so neighbouring back panels meet without a gap.
    const base = 96 + row * 236
    drawn += rect(
      -40,
      base - 236,
      1680,
      236,
      s.blend(s.tone(darker(paint.bark, 0.5)), s.tone(darker(paint.bark, 0.15))),
    )
    // The loop has no update step, so every branch has to advance x or it would not end. Starting
    // left of zero lets the first item be cut off by the picture's edge.
    for (let x = -20 - s.between(0, 30); x < 1640; ) {
      const width = s.between(24, 56)
      const height = s.between(140, 204)
      const color = s.pick(spines)
      if (s.chance(0.05)) {
        drawn += plant(s, x + 70, base, 170)
        x += 150
      } else if (s.chance(0.06)) {
        // Four lying books form a pile: each is 10 narrower and shifted by 5, which keeps them
        // centred. The widest is 170, so advancing by 186 leaves 16 units free.
        for (let i = 0; i < 4; i++)
          drawn += rect(x + i * 5, base - (i + 1) * 32, 170 - i * 10, 30, s.tone(s.pick(spines)))
        x += 186
      } else {
        const lean = s.chance(0.09) ? -9 : 0
        // Shading strips are fractions of the book's size, so they fit any width. At width 40 the
        // light strip is 8 wide and the dark one runs from 29.6 to 38, where the cover ends.
        const spine =
          rect(x, base - height, width - 2, height, s.tone(color)) +
          rect(x, base - height, width * 0.2, height, s.tone(lighter(color, 0.18))) +
          rect(x + width * 0.74, base - height, width * 0.26 - 2, height, s.tone(darker(color, 0.28))) +
          rect(x, base - height * 0.86, width - 2, 7, s.tone(lighter(color, 0.55)), 'opacity="0.8"') +
          rect(
            x + width * 0.3,
            base - height * 0.7,
            width * 0.34,
            height * 0.38,
            s.tone(lighter(color, 0.55)),
            'opacity="0.55"',
          ) +
          rect(x, base - height * 0.16, width - 2, 5, s.tone(lighter(color, 0.5)), 'opacity="0.7"')
        // A leaning book turns about its lower right corner, so its top swings left; the extra 26
        // units open a gap on its right.
        drawn += lean ? group(spine, `rotate(${lean} ${round(x + width)} ${base})`) : spine
        x += width + (lean ? 26 : 0)
      }
    }
    drawn +=
      rect(-40, base, 1680, 22, s.blend(s.tone(lighter(paint.wood, 0.3)), s.tone(darker(paint.wood, 0.3)))) +
      rect(-40, base + 22, 1680, 26, paint.night, 'opacity="0.3"')
  }
  const reader = s.between(760, 830)
  return (
    drawn +
    s.glow(reader, 420, 620, '#ffdc9a', 0.42) +
    shade(reader, 905, 200) +
    figure(s, reader, 980, 690, {
      top: s.pick([paint.ochre, paint.brick, paint.paper]),
      bottom: paint.ink,
      long: s.variant % 2 === 0,
      pose: {
        ...poses.stand,
        nod: 18,
        arms: [30, 112, 42, 122],
      },
    }) +
    moved(
      polygon([-66, -40, 0, -24, 66, -46, 70, 34, 0, 56, -62, 40], s.tone(paint.white)) +
        stroke('M0 -24V56', s.tone(paint.stone), 4),
      reader + 170,
      560,
      0.9,
      -8,
    )
  )
}
