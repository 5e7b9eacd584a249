/*
 * Shows a loaded container ship at a quay, with cranes behind and in front of it and two workers
 * on the ground. One helper draws a single container and serves the ship, the crane loads and the
 * stacks ashore. The cargo is built first, then the array paints from the sky forward, with
 * distance passed along to fade what is far off.
 */
import { hills, sky, water } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { path, rect, round, stroke } from '../../kit/shapes'
import { boxColors } from './boxColors'

/**
 * Picks its own colour on each call, so neighbours may match. The face is drawn 2 smaller than
 * asked, which leaves a thin gap between boxes set edge to edge.
 */
function container(s: Sketch, x: number, y: number, width: number, height: number, distance = 0): string {
  const color = s.pick(boxColors)
  let ribs = ''
  // Sixteen ribs at most on wide boxes, but never closer than 6: a width of 250 gives a step of
  // about 15.6, while 80 would give 5 and is held at 6.
  for (let at = x + 5; at < x + width - 2; at += Math.max(6, width / 16))
    ribs += `M${round(at)} ${round(y + 3)}v${round(height - 6)}`
  return (
    rect(
      x,
      y,
      width - 2,
      height - 2,
      s.blend(s.tone(lighter(color, 0.12), distance), s.tone(darker(color, 0.22), distance)),
    ) + stroke(ribs, s.tone(darker(color, 0.4), distance), 1.6, 'opacity="0.6"')
  )
}

export function containerPort(s: Sketch): string {
  // Offsets are multiplied by size while the feet stay at 760, so a crane grows upwards from the
  // quay. The ropes end at 760 - 290 * size, exactly the top of the hanging box.
  const gantry = (x: number, size: number, distance: number) => {
    const color = s.tone(paint.brick, distance)
    return (
      stroke(
        `M${x} 760L${x + 20 * size} ${760 - 430 * size}M${x + 130 * size} 760L${x + 110 * size} ${760 - 430 * size}M${x + 10 * size} ${760 - 200 * size}H${x + 120 * size}M${x - 340 * size} ${760 - 400 * size}H${x + 190 * size}`,
        color,
        15 * size,
      ) +
      stroke(
        `M${x + 65 * size} ${760 - 560 * size}L${x - 300 * size} ${760 - 408 * size}M${x + 65 * size} ${760 - 560 * size}L${x + 180 * size} ${760 - 408 * size}M${x + 30 * size} ${760 - 430 * size}L${x + 65 * size} ${760 - 560 * size}L${x + 100 * size} ${760 - 430 * size}`,
        color,
        6 * size,
      ) +
      stroke(
        `M${x - 190 * size} ${760 - 400 * size}v${110 * size}M${x - 130 * size} ${760 - 400 * size}v${110 * size}`,
        s.tone(paint.charcoal, distance),
        3,
      ) +
      container(s, x - 220 * size, 760 - 290 * size, 130 * size, 46 * size, distance)
    )
  }
  // Left reference of the ship; hull, cabin, funnel and cargo are offsets from it and move as one.
  const ship = s.between(180, 260)
  let cargo = ''
  for (let column = 0; column < 8; column++) {
    const tall = s.whole(3, 6)
    // Rows rise by 40 from 512. The lowest reaches below the deck line at 520, and the hull
    // painted later hides that part.
    for (let row = 0; row < tall; row++)
      cargo += container(s, ship + 170 + column * 92, 512 - row * 40, 90, 40, 0.06)
  }
  // Far cranes come before the ship and the near one after it, so its boom passes over the cargo.
  // The quay follows and covers the ends of its legs. Two hull stops at 0.66 and 0.67 make a sharp
  // waterline near 639 instead of a soft fade.
  return [
    sky(s, 540, s.between(300, 700), 320),
    hills(s, { y: 480, height: 90, color: paint.forest, distance: 0.55 }),
    water(s, 530, 500, 800),
    gantry(900, 0.72, 0.35),
    gantry(1260, 0.8, 0.3),
    rect(ship + 40, 370, 110, 190, s.tone(paint.white)),
    rect(ship + 24, 356, 142, 18, s.tone(paint.ochre)),
    ...[0, 1, 2, 3].map((i) =>
      rect(ship + 52, 392 + i * 38, 86, 14, s.dark ? paint.amber : s.tone(paint.ink)),
    ),
    rect(ship + 76, 300, 34, 56, s.tone(paint.brick)),
    cargo,
    path(
      `M${ship - 20} 520H${ship + 990}L${ship + 940} 700H${ship + 50}Z`,
      s.gradient([
        [0, s.tone(lighter(paint.ink, 0.14))],
        [0.66, s.tone(paint.ink)],
        [0.67, s.tone(paint.brick)],
        [1, s.tone(darker(paint.brick, 0.4))],
      ]),
    ),
    stroke(`M${ship - 10} 540H${ship + 984}`, s.tone(paint.paper), 5),
    gantry(1180, 1.35, 0),
    rect(-40, 760, 1680, 320, s.blend(s.tone(lighter(paint.stone, 0.2)), s.tone(darker(paint.stone, 0.4)))),
    ...[0, 1, 2].map((i) => container(s, -30 + i * 12, 790 - i * 74, 250, 76)),
    container(s, 1410, 800, 260, 80),
    container(s, 1430, 722, 240, 80),
    figure(s, 640, 900, 210, { pose: poses.raise, hat: 'helmet', top: paint.ochre }),
    figure(s, 740, 906, 215, { pose: poses.wait, hat: 'helmet', top: paint.paper, left: true }),
  ].join('')
}
