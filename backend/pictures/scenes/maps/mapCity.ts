/*
 * Builds the markup of a street map with a route that ends at a pin. A grid of blocks is collected
 * first and turned as a whole about (800, 450); river, park, roads and route keep fixed scene
 * coordinates and are laid over it. The streets between blocks are not drawn at all: they are the
 * white background showing through the gaps. The random ends of the route are reused for its start
 * marker and its pin, so these stay attached.
 */
import { lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, curve, ellipse, group, outline, type Point, rect, stroke } from '../../kit/shapes'
import { pin } from './pin'

export function mapCity(s: Sketch): string {
  const block = s.tone(lighter(paint.cream, 0.25))
  const streets: string[] = []
  for (let row = -9; row < 12; row++) {
    for (let column = -11; column < 14; column++) {
      // Blocks measure 112 by 90 on a pitch of 126 by 104, which leaves streets 14 wide both ways.
      const [x, y] = [column * 126, row * 104]
      // The corners that the turned grid would only draw beyond the edge.
      if (Math.hypot(x, y) > 1130) continue
      const kind = s.between(0, 1)
      // An empty string marks an ordinary block, which gets the default tone and houses. A `kind`
      // of 0.08 gives sand without houses, 0.5 an ordinary block.
      const color = kind < 0.06 ? paint.moss : kind < 0.12 ? paint.sand : kind < 0.16 ? paint.clay : ''
      streets.push(rect(x, y, 112, 90, color ? s.tone(lighter(color, 0.25)) : block))
      // Three columns of two houses each. The odd middle column is pushed inwards, its upper house
      // ending at y + 45 just where the lower one starts, so the rows look less regular.
      if (!color)
        for (let house = 0; house < 3; house++)
          streets.push(
            rect(
              x + 8 + house * 34,
              y + 9 + (house % 2) * 6,
              28,
              30,
              s.tone(s.pick([paint.cream, paint.sand, lighter(paint.stone, 0.3)])),
            ),
            rect(
              x + 8 + house * 34,
              y + 50 - (house % 2) * 5,
              28,
              30,
              s.tone(s.pick([paint.cream, paint.sand, lighter(paint.clay, 0.45)])),
            ),
          )
    }
  }
  const river = curve([-80, 160, 220, 250, 420, 190, 660, 300, 860, 620, 1120, 700, 1380, 860, 1700, 900])
  const avenue = curve([-60, 800, 340, 700, 700, 560, 1000, 330, 1240, 180, 1680, 60])
  // These ranges keep the route running left to right: the second point is at most 630, short of
  // 640, and the end lies beyond 980.
  const [startX, endX] = [s.between(420, 500), s.between(1050, 1140)]
  const route: Point[] = [
    [startX, 742],
    [startX + 130, 706],
    [640, 584],
    [760, 622],
    [836, 452],
    [980, 346],
    [endX, 260],
  ]
  // Wide white strokes under narrower coloured ones make the edges: the river's 92 under 74 leaves
  // a bank of 9 on each side. The avenue follows the river so that it crosses above it.
  return [
    rect(-40, -180, 1680, 1260, s.tone(paint.white)),
    group(streets.join(''), `translate(800 450) rotate(${s.pick([-17, -11, 13])})`),
    blob([930, 470, 1080, 430, 1210, 480, 1250, 590, 1120, 640, 960, 600], s.tone(paint.white)),
    blob(
      [940, 478, 1080, 440, 1202, 486, 1240, 586, 1120, 630, 968, 592],
      s.blend(s.tone(lighter(paint.moss, 0.2)), s.tone(paint.leaf)),
    ),
    ...Array.from({ length: 26 }, () => {
      const [x, y] = [s.between(975, 1205), s.between(478, 596)]
      return (
        circle(x + 4, y + 5, 12, paint.night, 'opacity="0.2"') +
        circle(x, y, 12, s.tone(s.pick([paint.leaf, paint.forest, paint.moss])))
      )
    }),
    ellipse(1130, 560, 42, 20, s.tone(lighter(paint.teal, 0.3))),
    stroke(river, s.tone(paint.white), 92),
    stroke(river, s.tone(lighter(paint.teal, 0.15)), 74),
    stroke(river, s.tone(lighter(paint.teal, 0.45)), 5, 'stroke-dasharray="46 70" opacity="0.7"'),
    stroke(avenue, s.tone(paint.white), 48),
    stroke(avenue, s.tone(paint.amber), 30),
    stroke(avenue, s.tone(paint.white), 3, 'stroke-dasharray="20 16"'),
    stroke('M300 -180L500 1080M1360 -180L1290 1080', s.tone(paint.white), 30),
    stroke('M300 -180L500 1080M1360 -180L1290 1080', s.tone(lighter(paint.stone, 0.25)), 18),
    stroke(outline(route, false), paint.night, 20, 'opacity="0.2" transform="translate(5 8)"'),
    stroke(outline(route, false), s.tone(paint.white), 22),
    stroke(outline(route, false), s.tone(paint.brick), 13),
    circle(startX, 742, 21, s.tone(paint.white)),
    circle(startX, 742, 12, s.tone(paint.ink)),
    pin(s, endX, 260, 130),
  ].join('')
}
