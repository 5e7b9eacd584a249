/*
 * Shows a panelled door with a lock plate, and two keys on a ring with a small house as its tag.
 * The keys come from one local helper that differs by angle and metal; the rest is placed
 * directly, from the door forward to the tag.
 */
import { tabletop } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, group, line, moved, path, polygon, rect, stroke } from '../../kit/shapes'

export function houseKeys(s: Sketch): string {
  const key = (turn: number, color: string) => {
    const metal = s.blend(s.tone(lighter(color, 0.45)), s.tone(darker(color, 0.3)), [0, 0, 1, 1])
    // Both keys turn about the same point near the hole, so they fan out from the ring. The arcs
    // stop 0.1 short of their start, because SVG leaves out an arc whose two ends coincide. The
    // even-odd rule cuts the hole.
    return group(
      path('M-22 40V330l22 26l22 -26V300l-16 -14l16 -16v-26l-20 -14l20 -16V40Z', metal) +
        path('M0 -60a74 74 0 1 0 0.1 0ZM0 -34a24 24 0 1 1 -0.1 0Z', metal, 'fill-rule="evenodd"') +
        stroke('M-8 100V310', s.tone(darker(color, 0.4)), 5, 'opacity="0.6"'),
      `translate(800 360) rotate(${turn})`,
    )
  }
  const wall = s.pick([paint.brick, paint.ochre, paint.teal])
  // The outer group shifts the keys' pivot from 800, 360 to 870, 420. The ring's lowest point is
  // 330 + 76 = 406, inside the holes, and the cord to the tag starts there.
  return [
    tabletop(s, s.pick([paint.moss, paint.teal, paint.clay]), paint.wood, 1100),
    rect(
      180,
      -180,
      560,
      1260,
      s.blend(s.tone(lighter(paint.forest, 0.12)), s.tone(darker(paint.forest, 0.3)), [0, 0, 1, 0]),
    ),
    rect(230, -100, 200, 460, s.tone(darker(paint.forest, 0.25))),
    rect(490, -100, 200, 460, s.tone(darker(paint.forest, 0.25))),
    rect(230, 430, 200, 600, s.tone(darker(paint.forest, 0.25))),
    rect(490, 430, 200, 600, s.tone(darker(paint.forest, 0.25))),
    rect(740, -180, 60, 1260, s.tone(paint.paper)),
    rect(800, -180, 40, 1260, paint.night, 'opacity="0.2"'),
    rect(
      610,
      210,
      130,
      240,
      s.blend(s.tone(paint.amber), s.tone(darker(paint.ochre, 0.4)), [0, 0, 1, 1]),
      'rx="26"',
    ),
    circle(675, 280, 42, s.tone(darker(paint.ochre, 0.2))),
    group(key(24, paint.stone) + key(-8, paint.ochre), 'translate(70 60)'),
    `<circle cx="870" cy="330" r="76" fill="none" stroke="${s.tone(paint.stone)}" stroke-width="13"/>`,
    line(870, 406, 1000, 520, s.tone(paint.charcoal), 9),
    moved(
      polygon(
        [-120, 0, 0, -110, 120, 0, 120, 20, 96, 20, 96, 160, -96, 160, -96, 20, -120, 20],
        s.blend(s.tone(lighter(wall, 0.2)), s.tone(darker(wall, 0.3)), [0, 0, 1, 1]),
      ) +
        rect(-26, 70, 52, 90, s.tone(paint.paper)) +
        rect(-72, 44, 36, 36, s.tone(paint.amber)) +
        rect(38, 44, 36, 36, s.tone(paint.amber)) +
        circle(0, -62, 12, s.tone(paint.paper)),
      1040,
      590,
      1.15,
      -16,
    ),
  ].join('')
}
