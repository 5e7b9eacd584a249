/*
 * Draws a street front from back to front: sky, wall, upstairs windows, wooden shop front,
 * display, door, awning, pavement, plants and a passer-by. The variant picks one of five displays
 * and also steers the passer-by, while picks from the sketch choose the colours. Displays are
 * drawn straight in picture coordinates, so they must fit the lit pane, which spans 372 to 922
 * across and 300 to 730 down. The awning comes after the display and hides its upper edge.
 */
import { ground, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, path, polygon, rect, round, stroke } from '../../kit/shapes'
import { plant, shelves } from '../../kit/things'

/**
 * A dress on a stand, measured upwards from base, so the whole doll moves with x and base. At base
 * 720 it reaches from 391 to 729, just inside the pane. The hem is 156 wide, which leaves 14
 * between dolls standing 170 apart.
 */
const doll = (s: Sketch, x: number, base: number, color: string) =>
  stroke(`M${x} ${base}V${base - 120}`, s.tone(paint.charcoal), 8) +
  ellipse(x, base, 44, 9, s.tone(paint.charcoal)) +
  path(
    `M${x - 34} ${base - 290}Q${x} ${base - 262} ${x + 34} ${base - 290}L${x + 54} ${base - 264}L${x + 34} ${base - 200}L${x + 78} ${base - 60}H${x - 78}L${x - 34} ${base - 200}L${x - 54} ${base - 264}Z`,
    s.blend(s.tone(lighter(color, 0.18)), s.tone(darker(color, 0.25)), [0, 0, 1, 0.4]),
  ) +
  circle(x, base - 312, 17, s.tone(paint.cream))

/** What lies in the window tells what the shop sells. */
const windows: ((s: Sketch) => string)[] = [
  (s) =>
    [470, 640, 810]
      .map((x, i) => doll(s, x, 720, [paint.brick, paint.teal, paint.ochre][(i + s.variant) % 3] as string))
      .join(''),
  (s) =>
    shelves(s, 400, 400, 500, 320, 3, paint.cream) +
    rect(590, 300, 110, 36, s.tone(paint.leaf)) +
    rect(627, 263, 36, 110, s.tone(paint.leaf)),
  (s) => [450, 590, 720, 850].map((x, i) => plant(s, x, 724, 230 + (i % 2) * 90)).join(''),
  (s) =>
    Array.from(
      { length: 3 },
      (_, row) =>
        Array.from({ length: 13 }, (_, i) => {
          // Kept in a variable because it sets both the top and the height. The lower edge thus
          // lands on the shelf at 490 + row * 116 whatever the height. Above 104 a book would run
          // into the shelf over it.
          const tall = s.between(70, 100)
          return rect(
            400 + i * 39,
            500 + row * 116 - tall - 10,
            30,
            tall,
            s.tone(s.pick([paint.brick, paint.ink, paint.ochre, paint.teal, paint.cream, paint.moss])),
            'rx="3"',
          )
        }).join('') + rect(384, 490 + row * 116, 530, 12, s.tone(paint.wood)),
    ).join(''),
  (s) =>
    [460, 650, 840]
      .map(
        (x, i) =>
          stroke(`M${x} 330V${430 + i * 20}`, s.tone(paint.charcoal), 4) +
          path(
            `M${x - 54} ${480 + i * 20}Q${x} ${380 + i * 20} ${x + 54} ${480 + i * 20}Z`,
            s.tone([paint.ochre, paint.brick, paint.teal][i] as string),
          ) +
          s.glow(x, 500 + i * 20, 120, '#ffd795', 0.7),
      )
      .join('') +
    rect(430, 640, 420, 26, s.tone(paint.wood)) +
    rect(450, 666, 20, 60, s.tone(paint.bark)) +
    rect(810, 666, 20, 60, s.tone(paint.bark)) +
    circle(640, 614, 28, s.tone(paint.clay)),
]

/** A small shop in a street: front, awning and what it has in its window. */
export function shopFront(s: Sketch): string {
  const wall = s.pick([paint.clay, paint.mist, paint.ochre, paint.cream, paint.moss, paint.teal])
  const wood = s.pick([paint.ink, paint.forest, paint.wine, paint.bark])
  // The wall's own colour is left out so that the awning stands out. Wall and awning lists share
  // teal and ochre, so at least three choices remain.
  const cloth = s.pick([paint.brick, paint.teal, paint.ochre, paint.ink].filter((color) => color !== wall))
  const strips = Array.from({ length: 12 }, (_, i) => {
    const left = 320 + i * 80
    // The slant grows from -3 on the first strip to 19 on the last, so the strips fan out towards
    // the right. The first runs from 334 to 400 at the top and from 325 to 397 at the hem.
    return path(
      `M${left + 14} 226h${i === 11 ? 52 : 66}l${round((i - 5.5) * 2 + 8)} 96q-34 30 -72 0Z`,
      s.tone(i % 2 ? paint.paper : cloth),
    )
  }).join('')
  // Later parts cover earlier ones, so the pale glare on the panes has to follow what is behind
  // the glass. The passer-by depends on the variant by twos and threes and the display by fives,
  // so that combination repeats after 30. Variant 3, for example, shows the book shelves with
  // someone walking past the door at 1010.
  return [
    sky(s, 300),
    rect(-40, -180, 1680, 960, s.blend(s.tone(lighter(wall, 0.12)), s.tone(darker(wall, 0.12)))),
    s.stipple(500, (random) => [random() * 1600, -170 + random() * 930], s.tone(darker(wall, 0.4)), 0.2, 4),
    ...[390, 740, 1090].map(
      (x) =>
        rect(x, -90, 150, 210, s.tone(darker(paint.ink, 0.1))) +
        rect(x - 12, -102, 174, 14, s.tone(paint.white)) +
        rect(x - 14, 118, 178, 14, s.tone(lighter(wall, 0.4))),
    ),
    rect(320, 150, 980, 620, s.tone(wood)),
    rect(340, 166, 940, 56, s.tone(lighter(wood, 0.1))),
    ...Array.from({ length: 9 }, (_, i) =>
      rect(560 + i * 56, 182, i % 4 === 2 ? 22 : 38, 24, s.tone(paint.amber), 'rx="4"'),
    ),
    rect(372, 300, 550, 430, s.blend(s.tone('#f7dfae'), s.tone('#cfa873'))),
    windows[s.variant % windows.length]!(s),
    polygon([372, 300, 560, 300, 430, 730, 372, 730], paint.white, 'opacity="0.16"'),
    rect(980, 300, 250, 470, s.tone(darker(wood, 0.25))),
    rect(1004, 326, 202, 300, s.blend(s.tone('#f2d9a6'), s.tone('#b98f5e'))),
    polygon([1004, 326, 1100, 326, 1020, 626, 1004, 626], paint.white, 'opacity="0.16"'),
    circle(1196, 668, 10, s.tone(paint.amber)),
    strips,
    rect(320, 318, 980, 40, paint.night, 'opacity="0.16"'),
    ground(s, 770, paint.stone),
    rect(-40, 770, 1680, 14, s.tone(lighter(paint.stone, 0.3))),
    plant(s, 290, 800, 230),
    plant(s, 1350, 800, 200),
    figure(s, s.variant % 2 ? 1010 : 600, 892, 470, {
      pose: s.variant % 2 ? poses.walk : poses.wait,
      left: s.variant % 3 === 0,
      bag: true,
      long: s.variant % 2 === 0,
    }),
  ].join('')
}
