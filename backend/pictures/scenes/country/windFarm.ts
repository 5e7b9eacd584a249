/*
 * Draws wind turbines on coastal hills in three depths, joined as SVG from back to front. A local
 * helper scales each machine from its height alone, so far and near ones share the same
 * proportions. One horizontal anchor holds the turbines and the two workers in a fixed
 * arrangement.
 */
import { grass, hills, sky, water } from '../../kit/land'
import { paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, group, path, round } from '../../kit/shapes'

export function windFarm(s: Sketch): string {
  const turbine = (x: number, base: number, height: number, distance: number) => {
    const top = base - height
    const white = s.tone(paint.white, distance)
    // Three equal blades look the same after a third of a turn, so 0 to 120 degrees covers every
    // distinct position.
    const turn = s.between(0, 120)
    // Runs from the hub at 0, 0 up to 0.56 of the height and back. Being drawn round the origin
    // lets the group rotate it first and then carry it to the top of the tower.
    const blade = `M0 0q${round(height * 0.045)} ${round(-height * 0.2)} 0 ${round(-height * 0.56)}q${round(-height * 0.03)} ${round(height * 0.3)} 0 ${round(height * 0.56)}Z`
    // The hub disc comes last to cover the blade roots. At height 730 and base 850 the top is at
    // 120, each blade is about 409 long and the hub radius is about 13.
    return (
      path(
        `M${round(x - height * 0.02)} ${round(base)}L${round(x - height * 0.008)} ${round(top)}h${round(height * 0.016)}L${round(x + height * 0.02)} ${round(base)}Z`,
        s.blend(white, s.tone(paint.slate, distance), [0, 0, 1, 0]),
      ) +
      [0, 120, 240]
        .map((angle) =>
          group(path(blade, white), `translate(${round(x)} ${round(top)}) rotate(${round(turn + angle)})`),
        )
        .join('') +
      circle(x, top, height * 0.018, s.tone(paint.stone, distance))
    )
  }
  const main = s.between(740, 860)
  // The far row has no turbine at shift 0, since the tallest one stands there. Hills placed
  // between the groups keep the depths apart.
  return [
    sky(s, 600, s.between(300, 1300)),
    water(s, 560, 900, 680),
    hills(s, { y: 650, height: 50, color: paint.sand, distance: 0.3 }),
    ...[-560, -350, -170, 190, 360, 560, 740].map((shift, i) =>
      turbine(main + shift, 660 + (i % 2) * 14, s.between(230, 320), 0.35),
    ),
    hills(s, { y: 740, height: 60, color: paint.clay, distance: 0.1 }),
    turbine(main - 350, 790, 500, 0.12),
    turbine(main + 400, 790, 460, 0.15),
    turbine(main, 850, 730, 0),
    hills(s, { y: 860, height: 30, color: paint.sand }),
    figure(s, main - 170, 880, 170, { top: paint.ochre, hat: 'helmet', pose: poses.raise }),
    figure(s, main - 90, 884, 170, { top: paint.paper, hat: 'helmet', pose: poses.wait, left: true }),
    ...Array.from({ length: 5 }, (_, i) => grass(s, i * 340 + 90, 905, 60, paint.moss)),
  ].join('')
}
