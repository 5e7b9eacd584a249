/*
 * Draws an industrial robot arm over a conveyor belt, with a worker standing by. The arm is three
 * nested groups, upper arm, forearm and gripper, each placed at the end of the one before, so
 * turning a parent carries its children along. A single bend value drives all three rotations. The
 * room, windows, faint background arms, belt and boxes are painted first, and the worker last.
 */
import { castShadow, room, windowView } from '../../kit/indoors'
import { hills } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, group, moved, path, polygon, rect, round, stroke } from '../../kit/shapes'

export function robotArm(s: Sketch): string {
  const color = s.pick([paint.ochre, paint.brick])
  // The default vector shades from side to side, for parts that stand upright. Passing true turns
  // it by a quarter for the forearm, which lies sideways, so the light still falls across its
  // thickness.
  const metal = (across = false) =>
    s.gradient(
      [
        [0, s.tone(lighter(color, 0.35))],
        [0.5, s.tone(color)],
        [1, s.tone(darker(color, 0.42))],
      ],
      across ? [0, 0, 0, 1] : [0, 0, 1, 0],
    )
  // Painted after the parts that meet at a pivot, so the disc hides their ends. Its centre must
  // match the translate of the child group: 0 -330 at the elbow and 430 0 at the wrist.
  const joint = (x: number, y: number, r: number) =>
    circle(x, y, r, s.tone(darker(paint.slate, 0.4))) +
    circle(x, y, r * 0.74, metal()) +
    circle(x, y, r * 0.3, s.tone(paint.charcoal))
  // The three angles are 8 + 0.3b, -5 + 0.6b and -10 - b, which add up to -7 - 0.1b. At b = 14
  // they are 12.2, 3.4 and -24, so the gripper tilts by -8.4 degrees; at -14 it tilts by -5.6. The
  // arm flexes while the gripper keeps pointing almost straight down, and changing one factor
  // alone upsets that balance.
  const bend = s.between(-14, 14)
  return [
    room(s, paint.mist, paint.slate, 690),
    ...[0, 1, 2].map((i) =>
      windowView(
        s,
        90 + i * 510,
        30,
        400,
        240,
        hills(s, { y: 210, height: 60, color: paint.forest, distance: 0.5 }),
        paint.slate,
      ),
    ),
    ...[250, 1390].map((x, i) =>
      moved(
        rect(-40, -60, 80, 60, s.tone(paint.charcoal, 0.2)) +
          stroke(
            `M0 -60L${i ? 50 : -50} -230L${i ? -60 : 60} -330L${i ? -110 : 110} -250`,
            s.tone(lighter(color, 0.2), 0.25),
            30,
          ),
        x,
        680,
      ),
    ),
    rect(-40, 740, 1680, 38, s.tone(paint.charcoal)),
    rect(-40, 778, 1680, 60, s.tone(paint.teal)),
    ...Array.from({ length: 20 }, (_, i) => circle(i * 90, 758, 12, s.tone(paint.stone))),
    ...[0, 1, 2, 3, 4].map((i) => {
      // Boxes stand 190 apart from x 930, clear of the arm's base. Their bottom edge, 640 + 100,
      // meets the top of the belt at y 740.
      const x = 930 + i * 190
      return (
        rect(
          x - 66,
          640,
          132,
          100,
          s.blend(s.tone(lighter(paint.ink, 0.35)), s.tone(paint.ink), [0, 0, 1, 1]),
          'rx="8"',
        ) +
        rect(x - 48, 658, 96, 40, s.tone(paint.teal)) +
        circle(x - 30, 718, 7, s.tone(paint.amber)) +
        circle(x - 6, 718, 7, s.tone(paint.brick))
      )
    }),
    castShadow(520, 866, 300, 200, 26),
    polygon([390, 866, 650, 866, 610, 740, 430, 740], s.tone(darker(paint.slate, 0.35))),
    rect(440, 650, 160, 100, metal(), 'rx="14"'),
    group(
      path('M-52 0L-38 -330H38L52 0Z', metal()) +
        rect(-16, -300, 32, 250, s.tone(darker(color, 0.45)), 'rx="14" opacity="0.6"') +
        group(
          path('M-40 -46L430 -30V30L-40 46Z', metal(true)) +
            rect(60, -12, 300, 24, s.tone(darker(color, 0.4)), 'rx="10" opacity="0.55"') +
            group(
              path('M-30 -30H30L24 150H-24Z', metal()) +
                rect(-40, 146, 80, 24, s.tone(paint.charcoal)) +
                stroke('M-30 168V210L-12 236M30 168V210L12 236', s.tone(paint.charcoal), 13) +
                s.glow(0, 250, 130, '#ffe4a0', 0.9),
              `translate(430 0) rotate(${round(-10 - bend)})`,
            ) +
            joint(430, 0, 42),
          `translate(0 -330) rotate(${round(-5 + bend * 0.6)})`,
        ) +
        joint(0, -330, 62),
      `translate(520 660) rotate(${round(8 + bend * 0.3)})`,
    ),
    joint(520, 660, 74),
    figure(s, 1270, 900, 460, { left: true, top: paint.ink, hat: 'helmet', pose: poses.wait }),
    polygon([1128, 640, 1208, 630, 1216, 690, 1136, 700], s.tone(paint.night)),
  ].join('')
}
