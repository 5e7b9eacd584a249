/*
 * Paints a hillside covered in huts, with a stair running down through them and two people on it.
 * The stair is built first but joined after the huts, so it cuts across them.
 */
import { hills, leaves, sky } from '../../kit/land'
import { paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { rect } from '../../kit/shapes'
import { slopeOfHuts } from './slopeOfHuts'

export function hillsideHouses(s: Sketch): string {
  const stair = s.between(760, 860)
  let steps = ''
  // Each step starts 3.4 further left and is 7 wider, so its middle barely drifts and the sine
  // supplies the sway. Widths grow from 56 to 154 towards the viewer.
  for (let i = 0; i < 15; i++)
    steps += rect(
      stair - 28 - i * 3.4 + Math.sin(i / 2) * 18,
      560 + i * 27,
      56 + i * 7,
      27,
      s.tone(i % 2 ? paint.cream : paint.stone),
    )
  return [
    sky(s, 460, s.between(400, 1200)),
    hills(s, { y: 300, height: 190, color: paint.forest, distance: 0.58, rocky: true }),
    slopeOfHuts(s, 370, 11, 0.4),
    steps,
    figure(s, stair + 6, 850, 210, { pose: poses.walk, top: paint.ochre, bag: true }),
    figure(s, stair - 20, 690, 120, { pose: poses.carry, left: true, top: paint.paper }),
    leaves(s, 120, 940, 260),
    leaves(s, 1500, 950, 280, paint.leaf),
  ].join('')
}
