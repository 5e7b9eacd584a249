/*
 * Shows a coffee hillside with a farmhouse, a picker with a basket and two large branches framing
 * the front. Planted slopes come from one helper called twice, once hazy behind the house and once
 * clear before it. Because the second slope is joined after the house, its bushes can cover the
 * foot of the building. House and neighbouring palm share one random x, so they move as a pair.
 */
import { hills, land, palm, ridge, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, moved, path, polygon, rect, round, stroke } from '../../kit/shapes'

function coffeeRows(s: Sketch, y: number, height: number, distance: number, color: string): string {
  // Both the land and the bushes use these points, so the planting follows the contour of the
  // slope.
  const line = ridge(s, y, height, 0.6, 60)
  // The gap between rows widens downwards: row 0 sits 26 below the ridge and row 8 sits 26 + 8 *
  // 34.6, about 303. Odd rows move 30 sideways, half of the 60 given to the ridge, to stagger the
  // bushes.
  const rows = Array.from({ length: 9 }, (_, row) =>
    line
      .map(([x, top]) =>
        ellipse(
          x + (row % 2) * 30,
          top + 26 + row * (17 + row * 2.2),
          23 + row * 1.6,
          10 + row * 1.1,
          s.tone(row % 2 ? color : darker(color, 0.14), distance),
        ),
      )
      .join(''),
  )
  return land(s, line, lighter(color, 0.12), distance) + rows.join('')
}

function farmhouse(s: Sketch, x: number, base: number, width: number, distance = 0): string {
  const tone = (color: string) => s.tone(color, distance)
  const height = width * 0.34
  let rails = ''
  // The inclusive bound gives 23 uprights for 22 gaps, so there is one at each end of the veranda.
  for (let i = 0; i <= 22; i++)
    rails += `M${round(x + (width * i) / 22)} ${round(base - height * 0.36)}v${round(height * 0.3)}`
  // Layers go from wall to doors, shadow, railing and posts, with the roof last to close off the
  // top. Each door draws its own chance of being lit, and a lit one skips the toning. The roof
  // juts out 26 on both sides.
  return [
    rect(x, base - height, width, height, tone(paint.white)),
    ...[0.1, 0.34, 0.58, 0.8].map((at) =>
      rect(
        x + width * at,
        base - height * 0.82,
        width * 0.09,
        height * 0.74,
        s.chance(s.light.lamps) ? paint.amber : tone(paint.forest),
      ),
    ),
    rect(x, base - height, width, height * 0.16, paint.night, 'opacity="0.22"'),
    stroke(rails, tone(paint.brick), 3),
    rect(x - 6, base - height * 0.4, width + 12, 6, tone(paint.brick)),
    rect(x - 6, base - 6, width + 12, 8, tone(paint.wine)),
    ...[0, 0.25, 0.5, 0.75, 1].map((at) =>
      rect(x + width * at - 3, base - height, 6, height, tone(paint.brick)),
    ),
    polygon(
      [
        x - 26,
        base - height,
        x + width * 0.13,
        base - height * 1.62,
        x + width * 0.87,
        base - height * 1.62,
        x + width + 26,
        base - height,
      ],
      s.blend(tone(lighter(paint.clay, 0.1)), tone(paint.brick)),
    ),
  ].join('')
}

function coffeeBranch(s: Sketch, x: number, y: number, size: number, turn: number): string {
  // Drawn in local units with the twig starting at the origin, then scaled, turned and placed as a
  // whole at the end.
  let drawn = stroke('M0 0Q160 -30 330 -10', s.tone(paint.bark), 9)
  for (let i = 0; i < 6; i++) {
    const at = 40 + i * 52
    // With y growing downwards, -1 sends the leaf up and 1 sends it down, so the leaves alternate
    // along the twig, beginning with an upper one.
    const up = i % 2 ? 1 : -1
    drawn += path(
      `M${at} -16Q${at + 30} ${-16 + up * 60} ${at + 96} ${-12 + up * 84}Q${at + 70} ${-20 + up * 22} ${at} -16Z`,
      s.tone(i % 2 ? paint.forest : paint.leaf),
    )
    // Cherries alternate above and below the twig. The second of each four is ochre and the rest
    // brick, and each carries a small pale highlight moved up and to the left.
    for (let cherry = 0; cherry < 4; cherry++)
      drawn +=
        circle(
          at + cherry * 13 - 6,
          -16 + (cherry % 2 ? 10 : -8),
          11,
          s.tone(cherry === 1 ? paint.ochre : paint.brick),
        ) +
        circle(at + cherry * 13 - 9, -20 + (cherry % 2 ? 10 : -8), 3, s.tone(paint.paper), 'opacity="0.6"')
  }
  return moved(drawn, x, y, size, turn)
}

export function coffeeFarm(s: Sketch): string {
  const house = s.between(560, 720)
  // The branches come last as a frame. The one at x 1610 is turned by 190 so that it reaches back
  // into the picture from the right edge.
  return [
    sky(s, 520, s.between(300, 1200)),
    hills(s, { y: 330, height: 200, color: paint.forest, distance: 0.6, rocky: true }),
    hills(s, { y: 430, height: 130, color: paint.leaf, distance: 0.4 }),
    ...Array.from({ length: 7 }, () =>
      palm(s, s.between(60, 1540), s.between(470, 540), s.between(200, 300), 0.34, true),
    ),
    coffeeRows(s, 530, 90, 0.2, paint.leaf),
    farmhouse(s, house, 620, 400, 0.08),
    palm(s, house - 90, 640, 430, 0.1, true),
    coffeeRows(s, 700, 60, 0, paint.forest),
    figure(s, 640, 900, 350, { pose: poses.reach, top: paint.paper, hat: 'straw' }),
    path('M560 720h110l-14 90h-82Z', s.tone(paint.sand)),
    ellipse(615, 720, 55, 15, s.tone(paint.brick)),
    coffeeBranch(s, 1610, 760, 1.7, 190),
    coffeeBranch(s, -30, 820, 1.2, -12),
  ].join('')
}
