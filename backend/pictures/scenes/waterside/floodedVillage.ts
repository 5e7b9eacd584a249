import { canoe } from '../../kit/boats'
import { hills, sky, tree, water } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { polygon, rect, round, stroke } from '../../kit/shapes'

function floodedHouse(s: Sketch, x: number, y: number, size: number, wall: string, distance = 0): string {
  const tone = (color: string) => s.tone(color, distance)
  return [
    rect(x, y - size * 0.62, size, size * 0.62, s.blend(tone(wall), tone(darker(wall, 0.35)))),
    rect(x + size * 0.72, y - size * 0.62, size * 0.28, size * 0.62, paint.night, 'opacity="0.28"'),
    rect(x + size * 0.12, y - size * 0.42, size * 0.18, size * 0.24, tone(paint.ink)),
    rect(x + size * 0.44, y - size * 0.44, size * 0.2, size * 0.44, tone(paint.bark)),
    polygon(
      [
        x - size * 0.1,
        y - size * 0.58,
        x + size * 0.2,
        y - size * 0.94,
        x + size * 0.84,
        y - size * 0.94,
        x + size * 1.1,
        y - size * 0.58,
      ],
      s.blend(tone(lighter(paint.clay, 0.1)), tone(paint.wine)),
    ),
    rect(x - size * 0.05, y, size * 1.1, size * 0.34, tone(darker(wall, 0.5)), 'opacity="0.4"'),
    stroke(
      `M${round(x - size * 0.1)} ${round(y)}h${round(size * 1.2)}M${round(x)} ${round(y + size * 0.08)}h${round(size * 0.8)}`,
      tone(paint.white),
      size * 0.014,
      'opacity="0.65"',
    ),
  ].join('')
}

export function floodedVillage(s: Sketch): string {
  return [
    sky(s, 480, s.between(900, 1200), 340),
    hills(s, { y: 410, height: 110, color: paint.forest, distance: 0.54 }),
    ...Array.from({ length: 14 }, (_, i) => tree(s, i * 125, 520, s.between(90, 150), paint.leaf, 0.38)),
    water(s, 490, 1050),
    floodedHouse(s, 130, 580, 200, paint.mist, 0.26),
    floodedHouse(s, 480, 560, 170, paint.cream, 0.32),
    floodedHouse(s, 1180, 575, 210, paint.ochre, 0.24),
    tree(s, 1060, 620, 260, paint.leaf, 0.15),
    floodedHouse(s, s.between(660, 740), 690, 340, paint.paper, 0.06),
    floodedHouse(s, 1290, 760, 380, paint.teal),
    floodedHouse(s, -90, 770, 360, paint.clay),
    ...[420, 600].map(
      (x) => rect(x, 560, 9, 200, s.tone(paint.bark)) + rect(x - 26, 580, 62, 7, s.tone(paint.bark)),
    ),
    stroke('M400 584Q510 612 626 584', s.tone(paint.charcoal), 3),
    canoe(s, 760, 860, 560, { people: 4, color: paint.ochre }),
  ].join('')
}
