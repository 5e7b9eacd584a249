import { darker, lighter, paint, skins } from './palette'
import type { Sketch } from './Sketch'
import { blob, moved, path, stroke } from './shapes'

/**
 * A hand that comes from the upper right and holds something between thumb and fingers at (x, y).
 * `held` is drawn between the thumb behind it and the fingers in front.
 */
export function holdingHand(
  s: Sketch,
  x: number,
  y: number,
  size: number,
  held: string,
  sleeve: string,
): string {
  const skin = s.pick(skins)
  const flesh = s.tone(skin)
  const shadow = s.tone(darker(skin, 0.24))
  const place = (content: string) => moved(content, x, y, size)
  const behind =
    path(
      'M330 -600L520 -470L300 -190L150 -290Z',
      s.blend(s.tone(lighter(sleeve, 0.12)), s.tone(darker(sleeve, 0.4)), [0, 0, 1, 1]),
    ) +
    stroke('M150 -286L300 -186', s.tone(paint.paper), 16) +
    stroke('M108 -196Q4 -152 -16 -30', shadow, 38)
  const front =
    blob(
      [92, -226, 168, -268, 262, -206, 252, -130, 190, -64, 116, -66, 76, -140],
      s.blend(flesh, shadow, [0, 0, 1, 1]),
    ) +
    stroke('M196 -110Q142 -34 96 -14', shadow, 35) +
    stroke('M178 -124Q120 -44 66 -6', flesh, 35) +
    stroke('M160 -112Q112 -46 68 -14', shadow, 4, 'opacity="0.6"') +
    stroke('M150 -156Q74 -84 22 2', flesh, 36) +
    stroke('M112 -88Q70 -46 38 -4', shadow, 4, 'opacity="0.5"') +
    stroke('M26 -10L20 4', s.tone(lighter(skin, 0.45)), 15, 'opacity="0.75"')
  return place(behind) + held + place(front)
}
