/*
 * Draws a clothes shop with a full rail, a shelf of shoes and a hat, a plant and a mirror, as one
 * SVG string. The wall colour is chosen first and removed from the garment colours, so nothing on
 * display vanishes into the wall. Garments are built in a loop, each from one of a few outlines,
 * and are painted after the rail so that their hooks lie over it.
 */
import { room } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, moved, path, rect, stroke } from '../../kit/shapes'
import { hangingLamp, plant } from '../../kit/things'

/**
 * Each outline has its neckline at y 0 and is symmetrical around x 0, so any of them fits under
 * the same hanger.
 */
const cuts = [
  // Shirt, dress, coat.
  'M-58 0L-96 44L-70 84L-56 66V220H56V66L70 84L96 44L58 0Q0 34 -58 0Z',
  'M-46 0L-60 70L-46 110L-92 300H92L46 110L60 70L46 0Q0 40 -46 0Z',
  'M-60 0L-104 60L-92 260H-62V300H62V260H92L104 60L60 0L0 60Z',
]

/**
 * The upper stands on y 0 and the sole adds 9 below. Placed at 698, a shoe therefore reaches 707
 * and touches the shelf, which starts at 706.
 */
const shoe = (s: Sketch, x: number, y: number, color: string) =>
  moved(
    path('M-60 0Q-64 -52 -30 -48Q-6 -20 40 -22Q72 -16 66 0Z', s.tone(color)) +
      rect(-62, 0, 130, 9, s.tone(paint.paper)),
    x,
    y,
    1,
  )

export function clothesRack(s: Sketch): string {
  const wall = s.pick([paint.clay, paint.mist, paint.sand, paint.teal, paint.moss])
  // Seven colours remain with a clay, mist or sand wall, but six with teal or moss. Indexes must
  // therefore wrap by the length of the list and not by a fixed number.
  const colors = [
    paint.brick,
    paint.ochre,
    paint.ink,
    paint.cream,
    paint.teal,
    paint.wine,
    paint.moss,
  ].filter((color) => color !== wall)
  const clothes = Array.from({ length: 6 }, (_, i) => {
    // Garments are 142 apart, while a coat is about 218 wide after scaling, so neighbours may
    // overlap and the one further right lies on top.
    const x = 440 + i * 142
    // Six successive indexes in a list of six or seven never meet the same colour twice, so each
    // garment has its own; the variant only shifts where the run begins.
    const color = colors[(i + s.variant * 2) % colors.length] as string
    // The choice is kept because shadow and garment must have the same outline; picking again
    // would give a dress the shadow of a coat.
    const cut = s.pick(cuts)
    // The hook peaks at 212, just over the middle of the rail at 214. By position in the row,
    // garments take turns at having a front seam, two bands or no pattern.
    return (
      stroke(`M${x} 236q-2 -24 14 -24M${x - 46} 276L${x} 244L${x + 46} 276`, s.tone(paint.charcoal), 5) +
      moved(
        path(cut, paint.night, 'opacity="0.18" transform="translate(14 14)"') +
          path(cut, s.blend(s.tone(lighter(color, 0.18)), s.tone(darker(color, 0.28)), [0, 0, 1, 0.6])) +
          (i % 3 === 0 ? stroke('M0 66V200', s.tone(lighter(color, 0.4)), 4) : '') +
          (i % 3 === 1 ? stroke('M-50 130H50M-54 170H54', s.tone(lighter(color, 0.45)), 7) : ''),
        x,
        268,
        1.05,
      )
    )
  }).join('')
  return [
    room(s, wall, paint.wood, 660),
    hangingLamp(s, 300, 110, 74, paint.ochre),
    hangingLamp(s, 1300, 90, 74, paint.ochre),
    stroke('M330 214H1270M360 214V800M1240 214V800M310 800H420M1190 800H1290', s.tone(paint.charcoal), 14),
    clothes,
    rect(470, 706, 660, 22, s.tone(lighter(paint.wood, 0.25))),
    shoe(s, 560, 698, colors[s.variant % colors.length] as string),
    shoe(s, 730, 698, colors[(s.variant + 1) % colors.length] as string),
    shoe(s, 900, 698, colors[(s.variant + 3) % colors.length] as string),
    ellipse(1060, 700, 64, 14, s.tone(darker(paint.ochre, 0.1))),
    path('M1014 700Q1016 640 1060 640T1106 700Z', s.tone(paint.ochre)),
    plant(s, 220, 800, 330),
    circle(1420, 420, 132, s.tone(paint.amber)),
    circle(1420, 420, 118, s.blend(s.tone(paint.white), s.tone(paint.mist), [0, 0, 1, 1])),
  ].join('')
}
