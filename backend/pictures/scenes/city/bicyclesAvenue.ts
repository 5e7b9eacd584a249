/*
 * Paints a broad avenue with cyclists in front of mountains, a skyline and trees. The scene joins
 * its layers from back to front, and a cyclist is itself a shadow, then a bicycle, then a seated
 * figure. Positions are fixed numbers with a little chance from the sketch, and nearer riders are
 * larger and stand lower in the picture.
 */
import { ground, shade, sky, tree } from '../../kit/land'
import { darker, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { circle, line, polygon, round, stroke } from '../../kit/shapes'
import { skyline } from '../../kit/town'
import { mountains } from './mountains'

/**
 * Drawn facing right around the origin, with the ground at 0 and up as negative y; the group
 * around it then does the placing.
 */
function bicycle(s: Sketch, x: number, y: number, size: number, color: string, left = false): string {
  // The wheel centres lie one radius above the ground, so the tyres rest on it. At size 100 they
  // have radius 30 and stand at -46 and 46, which leaves 32 between them.
  const r = size * 0.3
  const frame = s.tone(color)
  const wheel = (at: number) =>
    `<circle cx="${round(at)}" cy="${round(-r)}" r="${round(r)}" fill="none" stroke="${s.tone(paint.night)}" stroke-width="${round(size * 0.03)}"/>` +
    circle(at, -r, r * 0.1, s.tone(paint.stone))
  const content =
    wheel(-size * 0.46) +
    wheel(size * 0.46) +
    stroke(
      `M${round(-size * 0.46)} ${round(-r)}L${round(-size * 0.14)} ${round(-size * 0.62)}L${round(size * 0.32)} ${round(-size * 0.62)}L${round(-size * 0.04)} ${round(-r)}ZM${round(-size * 0.04)} ${round(-r)}L${round(-size * 0.16)} ${round(-size * 0.7)}M${round(size * 0.46)} ${round(-r)}L${round(size * 0.3)} ${round(-size * 0.76)}l${round(size * 0.08)} ${round(-size * 0.03)}`,
      frame,
      size * 0.035,
    ) +
    line(-size * 0.24, -size * 0.71, -size * 0.08, -size * 0.71, s.tone(paint.bark), size * 0.05)
  // The mirroring stands after the move, so it flips the bicycle about its own middle and not
  // about the edge of the picture.
  return `<g transform="translate(${round(x)} ${round(y)})${left ? ' scale(-1 1)' : ''}">${content}</g>`
}

/** A rider on a town bicycle, upright in the saddle. */
function cyclist(
  s: Sketch,
  x: number,
  y: number,
  size: number,
  options: { left?: boolean; color?: string; top?: string } = {},
): string {
  const {
    left = false,
    color = s.pick([paint.brick, paint.teal, paint.ochre, paint.paper]),
    top = s.pick([paint.ochre, paint.brick, paint.paper, paint.teal]),
  } = options
  // The bicycle is mirrored inside its own group, but the figure is placed in picture coordinates,
  // so its offset has to change sign here. At size 100 a rider facing right sits 15 left of the
  // middle, close to the centre of the saddle at 16.
  const way = left ? -1 : 1
  return (
    shade(x, y, size * 1.6, size * 0.12) +
    bicycle(s, x, y, size, color, left) +
    figure(s, x - way * size * 0.15, y - size * 0.76, size * 1.42, {
      seated: true,
      left,
      top,
      pose: {
        lean: 20,
        legs: [66, 2, 30, -20],
        arms: [44, 62, 48, 66],
        nod: -10,
      },
      hat: 'cap',
    })
  )
}

export function bicyclesAvenue(s: Sketch): string {
  // Order does the work of depth. The small riders come before the amber line on the road and the
  // large ones after it, so the line passes behind the near wheels. Trees stand every 225 units,
  // shifted by up to 40, which keeps the row from looking ruled.
  return [
    sky(s, 560, s.between(400, 1200)),
    mountains(s, 400),
    skyline(s, 620, 150, 330, { distance: 0.34, bay: 18 }),
    ground(s, 610, paint.stone),
    Array.from({ length: 8 }, (_, i) =>
      tree(s, i * 225 + s.between(-40, 40), 640, s.between(230, 310), i % 2 ? paint.leaf : paint.moss, 0.12),
    ).join(''),
    polygon(
      [-40, 650, 1640, 640, 1640, 1080, -40, 1080],
      s.blend(s.tone(paint.slate, 0.2), s.tone(darker(paint.slate, 0.35))),
    ),
    cyclist(s, 330, 700, 130),
    cyclist(s, 1230, 705, 135, { left: true }),
    cyclist(s, 980, 690, 120),
    stroke('M-40 742L1640 730', s.tone(paint.amber), 6),
    cyclist(s, s.between(620, 700), 870, 270, { color: paint.brick, top: paint.ochre }),
    cyclist(s, s.between(1060, 1130), 845, 235, { color: paint.teal, top: paint.paper }),
    cyclist(s, 150, 850, 240, { color: paint.ochre }),
  ].join('')
}
