/*
 * Paints a desert of layered dunes with cacti and two walkers. Haze lessens from layer to layer,
 * from 0.5 on the rocky hills down to 0 on the sand in front. Small cacti are scattered before the
 * middle dunes are added, so those dunes can cover their feet, while the two large ones stand on
 * nearer sand.
 */
import { hills, shade, sky } from '../../kit/land'
import { lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { round, stroke } from '../../kit/shapes'

function cactus(s: Sketch, x: number, y: number, height: number, distance = 0): string {
  const color = s.tone(paint.leaf, distance)
  const width = height * 0.13
  // One path holds the trunk and two arms, each going out, curving and then rising. The left arm
  // leaves at 0.36 of the height and ends at 0.66; the right leaves at 0.5 and ends at 0.82, so
  // both stay below the top.
  const d = `M${round(x)} ${round(y)}V${round(y - height)}M${round(x)} ${round(y - height * 0.36)}h${round(-height * 0.2)}q${round(-height * 0.08)} 0 ${round(-height * 0.08)} ${round(-height * 0.08)}v${round(-height * 0.22)}M${round(x)} ${round(y - height * 0.5)}h${round(height * 0.16)}q${round(height * 0.08)} 0 ${round(height * 0.08)} ${round(-height * 0.08)}v${round(-height * 0.24)}`
  // The same path is stroked twice, the second time thin and pale and moved right as a highlight.
  // A shift of 22% plus half of its 14% width is 29%, inside the trunk's half width of 50%.
  return (
    shade(x + height * 0.2, y, height * 0.7, height * 0.06) +
    stroke(d, color, width) +
    stroke(
      d,
      s.tone(lighter(paint.moss, 0.3), distance),
      width * 0.14,
      `transform="translate(${round(width * 0.22)} 0)"`,
    )
  )
}

export function desert(s: Sketch): string {
  const dune = (y: number, height: number, color: string, distance: number) =>
    hills(s, { y, height, color, distance })
  return [
    sky(s, 600, s.between(400, 1200), 400),
    hills(s, { y: 500, height: 120, color: paint.clay, distance: 0.5, rocky: true }),
    dune(570, 70, paint.clay, 0.34),
    ...Array.from({ length: 6 }, (_, i) =>
      cactus(s, i * 290 + s.between(0, 120), s.between(590, 640), s.between(70, 120), 0.26),
    ),
    dune(670, 90, paint.ochre, 0.2),
    dune(770, 80, paint.clay, 0.04),
    cactus(s, 400, 850, 430),
    cactus(s, 1220, 830, 330),
    figure(s, s.between(760, 860), 850, 360, {
      pose: poses.walk,
      dress: true,
      long: true,
      top: paint.brick,
      bag: true,
    }),
    figure(s, 960, 820, 220, { pose: poses.walk, dress: true, long: true, top: paint.teal }),
    dune(920, 40, paint.sand, 0),
  ].join('')
}
