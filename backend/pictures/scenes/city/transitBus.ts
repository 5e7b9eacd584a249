/*
 * Paints an articulated bus passing a stop on a city avenue. The bus helper works from its left
 * end, its ground line and its length, and derives the other main proportions from these. The
 * scene then layers mountains, skyline, trees, bus, lane marks, pavement and waiting people in
 * that order, so the nearest things cover what lies behind. Darkness in the sketch changes the
 * window colour and strengthens the headlight.
 */
import { castShadow } from '../../kit/indoors'
import { ground, sky, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, path, polygon, rect, round } from '../../kit/shapes'
import { skyline } from '../../kit/town'
import { mountains } from './mountains'

function bus(s: Sketch, x: number, y: number, length: number, color: string): string {
  const height = length * 0.2
  const tone = (paintColor: string) => s.tone(paintColor)
  // In the dark the amber is used as it is, without toning, so the windows keep their full colour
  // and look lit.
  const glass = s.dark ? paint.amber : tone(paint.mist)
  let drawn = castShadow(x + length / 2, y + 6, length, 40, 30)
  drawn += rect(
    x,
    y - height,
    length,
    height * 0.9,
    s.gradient([
      [0, tone(lighter(color, 0.2))],
      [0.5, tone(color)],
      [1, tone(darker(color, 0.35))],
    ]),
    'rx="16"',
  )
  drawn += rect(x + 14, y - height * 0.84, length - 28, height * 0.4, tone(paint.ink), 'rx="8"')
  const panes = 13
  // The panes share what is left after a margin of 20 at each end. For the length of 1060 used
  // here that is 1020 / 13, about 78.5, with 6 of it kept as a gap.
  const wide = (length - 40) / panes
  // Pane 6 is the middle one, where the joint goes, so it is nearly transparent. At length 1060 it
  // spans roughly 491 to 563 from the left end and the joint 514 to 546.
  for (let i = 0; i < panes; i++) {
    drawn += rect(
      x + 20 + i * wide,
      y - height * 0.8,
      wide - 6,
      height * 0.32,
      glass,
      `opacity="${i === 6 ? 0.2 : 0.85}"`,
    )
    // A passenger appears behind slightly more than half of the panes, drawn as shoulders plus a
    // head. It has to follow its pane, or the glass would cover it.
    if (s.chance(0.55))
      drawn +=
        path(
          `M${round(x + 26 + i * wide)} ${round(y - height * 0.48)}q${round(wide * 0.3)} ${round(-height * 0.2)} ${round(wide * 0.6)} 0Z`,
          tone(paint.ink),
        ) + circle(x + 26 + i * wide + wide * 0.3, y - height * 0.62, height * 0.055, tone(paint.ink))
  }
  // The joint comes after windows and passengers so that it hides whatever falls in the middle.
  // The four lighter bars on it suggest folds.
  drawn += rect(x + length / 2 - 16, y - height, 32, height * 0.92, tone(paint.charcoal))
  for (let fold = 0; fold < 4; fold++)
    drawn += rect(x + length / 2 - 13 + fold * 8, y - height, 3, height * 0.92, tone(paint.slate))
  drawn += rect(x, y - height * 0.3, length, 5, tone(paint.paper), 'opacity="0.8"')
  // Wheel positions are fractions of the length, with two ahead of the joint at 0.5 and two behind
  // or in front of it depending on the end counted from. The body stops a tenth of the height
  // above y, so the wheels show below it.
  for (const wheel of [0.1, 0.4, 0.62, 0.9])
    drawn +=
      circle(x + length * wheel, y - 4, height * 0.17, tone(paint.night)) +
      circle(x + length * wheel, y - 4, height * 0.08, tone(paint.stone))
  return drawn + s.glow(x + length, y - height * 0.2, 60, '#fff0bd', s.dark ? 0.9 : 0.3)
}

export function transitBus(s: Sketch): string {
  // One variant in three gives a teal bus, the others brick.
  const color = s.variant % 3 === 1 ? paint.teal : paint.brick
  return [
    sky(s, 560, s.between(300, 1200)),
    mountains(s, 380),
    skyline(s, 610, 140, 330, { distance: 0.32, bay: 18 }),
    ground(s, 600, paint.slate),
    rect(-40, 592, 1680, 22, s.tone(paint.stone, 0.1)),
    Array.from({ length: 9 }, (_, i) =>
      tree(s, i * 200 + s.between(-50, 50), 610, s.between(120, 180), paint.leaf, 0.16),
    ).join(''),
    bus(s, 260 + s.between(-60, 60), 745, 1060, color),
    Array.from({ length: 12 }, (_, i) =>
      polygon(
        [i * 150 - 40, 782, i * 150 + 40, 782, i * 150 + 32, 792, i * 150 - 52, 792],
        s.tone(paint.paper),
        'opacity="0.75"',
      ),
    ).join(''),
    rect(-40, 850, 1680, 240, s.tone(lighter(paint.stone, 0.1))),
    rect(-40, 850, 1680, 8, s.tone(paint.amber)),
    figure(s, 640, 910, 300, { pose: poses.wait, top: paint.ochre, long: true, bag: true }),
    figure(s, 770, 920, 315, { pose: poses.stand, left: true, top: paint.ink }),
    figure(s, 1010, 915, 300, { pose: poses.walk, top: paint.cream, bag: true }),
  ].join('')
}
