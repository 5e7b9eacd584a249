/*
 * Builds the SVG markup for one racing car in front of a packed stand and returns it as a single
 * string. Fragments are joined back to front, because in SVG later elements cover earlier ones:
 * sky, hills, crowd, barrier, kerb and asphalt come before the car. The car is drawn at fixed
 * coordinates inside one group, and only that group's transform places and scales it. Small local
 * helpers supply the repeated wheels and the shared body fill.
 */
import { hills, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, group, line, path, rect, round, stroke } from '../../kit/shapes'
import { spectators } from './spectators'

export function racingCar(s: Sketch): string {
  const color = s.pick([paint.brick, paint.ochre, paint.teal])
  // Four concentric discs and a ring, all scaled from r, so a nearer wheel only needs a larger
  // radius. The ring's stroke width stays at 5 whatever the radius.
  const wheel = (x: number, y: number, r: number) =>
    circle(x, y, r, s.tone(paint.night)) +
    `<circle cx="${x}" cy="${y}" r="${r * 0.74}" fill="none" stroke="${s.tone(paint.amber)}" stroke-width="5"/>` +
    circle(x, y, r * 0.46, s.tone(paint.slate)) +
    circle(x, y, r * 0.16, s.tone(paint.stone))
  // One fill shared by the rear wing, the hull and the upright at the nose, so the parts read as
  // one painted body. It goes from lighter to darker around the picked colour.
  const shell = s.gradient([
    [0, s.tone(lighter(color, 0.35))],
    [0.5, s.tone(color)],
    [1, s.tone(darker(color, 0.5))],
  ])
  // Shifts the car sideways in the wide layout only: -30 to 30 becomes a translate of 30 to 90.
  // The upright layout uses a fixed transform instead.
  const x = s.between(-30, 30)
  // Within the car group, two wheels come before the hull, which partly hides them, and the two
  // larger ones come after it as the near side. Swapping them would break the depth.
  return [
    sky(s, 480, s.between(400, 1100), 250),
    hills(s, { y: 360, height: 150, color: paint.forest, distance: 0.5, rocky: true }),
    rect(-40, 350, 1680, 190, s.tone(darker(paint.slate, 0.1), 0.2)),
    spectators(s, (random) => [random() * 1600, 364 + random() * 150], 1200, 11),
    rect(-40, 330, 1680, 26, s.tone(paint.paper)),
    rect(-40, 530, 1680, 80, s.tone(paint.stone)),
    ...Array.from(
      { length: 18 },
      (_, i) =>
        rect(i * 100 - 30, 590, 50, 22, s.tone(i % 2 ? paint.paper : paint.brick)) +
        rect(i * 100 + 20, 590, 50, 22, s.tone(i % 2 ? paint.brick : paint.paper)),
    ),
    rect(-40, 610, 1680, 470, s.blend(s.tone(lighter(paint.slate, 0.12)), s.tone(darker(paint.slate, 0.5)))),
    stroke(
      Array.from(
        { length: 30 },
        () => `M${round(s.between(-40, 1500))} ${round(s.between(640, 900))}h${round(s.between(80, 300))}`,
      ).join(''),
      s.tone(paint.paper),
      3.5,
      'opacity="0.24"',
    ),
    group(
      [
        ellipse(800, 824, 540, 34, paint.night, 'opacity="0.4"'),
        wheel(1110, 740, 74),
        wheel(520, 730, 80),
        rect(300, 560, 26, 150, s.tone(paint.charcoal)),
        path('M270 548H420L410 590H270Z', shell),
        rect(276, 530, 20, 80, s.tone(paint.ink)),
        path(
          'M330 700Q420 590 620 590L700 560Q760 540 800 620Q960 640 1120 700L1310 752V790H400Q330 780 330 700Z',
          shell,
        ),
        path('M620 600Q640 480 700 478Q740 480 760 590Z', s.tone(darker(color, 0.3))),
        circle(806, 570, 45, s.tone(paint.paper)),
        path('M792 560h58q6 22 -6 34h-50Z', s.tone(paint.ink)),
        path('M764 556Q806 500 848 548', 'none', `stroke="${s.tone(paint.brick)}" stroke-width="10"`),
        path('M740 606Q800 580 900 640L880 662H730Z', s.tone(paint.ink)),
        stroke('M760 600Q850 560 930 636', s.tone(paint.charcoal), 11),
        path('M430 700Q600 660 830 690L1180 742L420 752Z', s.tone(paint.paper)),
        circle(620, 712, 32, s.tone(paint.ink)),
        path('M1200 776H1420V806H1180Z', s.tone(paint.ink)),
        rect(1404, 744, 16, 62, shell),
        wheel(1180, 768, 84),
        wheel(470, 758, 96),
        ...Array.from({ length: 14 }, () => {
          // Each streak ends at from and runs 80 to 260 units to the left, behind the tail. Being
          // inside the group, the streaks move and shrink with the car.
          const y = s.between(600, 800)
          const from = s.between(60, 330)
          return line(from - s.between(80, 260), y, from, y, s.tone(paint.white), 5, 'opacity="0.42"')
        }),
      ].join(''),
      s.upright ? 'translate(240 250) scale(0.7)' : `translate(${round(x + 60)} 14) scale(0.92)`,
    ),
  ].join('')
}
