/*
 * Paints a winding mountain road with a painted bus in front of hazy ridges and clouds. The
 * distant road is stroked as two joined curves, while the near one is a filled band with a dashed
 * centre line. The bus is drawn in its own units and then scaled onto that band, over a shade
 * placed first. A guard rail and leaves close the foreground.
 */
import { clouds, hills, leaves, shade, sky, tree } from '../../kit/land'
import { darker, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, moved, path, polygon, rect, stroke } from '../../kit/shapes'

/** The brightly painted country bus, seen from its side. */
function chiva(s: Sketch, x: number, y: number, size: number): string {
  const tone = (color: string) => s.tone(color)
  const bands = [paint.brick, paint.amber, paint.teal]
  // Local coordinates put the ground near y 0, with the body rising into negative y. The dark
  // opening comes before the pillars and passengers, and the colour bands follow them, overlapping
  // the passengers' lower edge by 2. The three bands of 14 run from -62 to -20. At the size of
  // 1.65 used here, the bus is about 548 long.
  return moved(
    [
      rect(-150, -146, 250, 20, tone(paint.wood)),
      rect(-140, -176, 60, 34, tone(paint.moss)),
      rect(-70, -170, 70, 28, tone(paint.sand)),
      rect(10, -180, 50, 38, tone(paint.ochre)),
      rect(-156, -130, 262, 10, tone(paint.brick)),
      rect(-150, -120, 250, 60, tone(paint.ink)),
      ...Array.from(
        { length: 5 },
        (_, i) =>
          rect(-150 + i * 50, -120, 7, 60, tone(paint.amber)) +
          circle(-120 + i * 50, -88, 10, tone(paint.bark)) +
          path(`M${-138 + i * 50} -60q18 -34 36 0Z`, tone(s.pick([paint.paper, paint.brick, paint.teal]))),
      ),
      ...bands.map((band, i) => rect(-150, -62 + i * 14, 250, 14, tone(band))),
      polygon([100, -120, 122, -116, 134, -74, 170, -66, 176, -20, 100, -20], tone(paint.brick)),
      polygon([106, -112, 118, -110, 128, -74, 106, -74], s.dark ? paint.amber : tone(paint.mist)),
      ...[-98, 128].map(
        (wheel) => circle(wheel, -16, 25, tone(paint.night)) + circle(wheel, -16, 11, tone(paint.stone)),
      ),
    ].join(''),
    x,
    y,
    size,
  )
}

export function mountainRoad(s: Sketch): string {
  // The same curve is stroked twice, the wider one first, so a pale verge shows on either side. A
  // width of 26 gives an under-stroke of 31.2, or 2.6 per side.
  const road = (d: string, width: number) =>
    stroke(d, s.tone(paint.stone, 0.1), width + width * 0.2) + stroke(d, s.tone(paint.slate, 0.1), width)
  // The thin road ends at 1240 640, exactly where the wider one starts, so moving one means moving
  // the other. Clouds sit between two ridges so the nearer ridge can cover them. The rail follows
  // its posts and crosses in front of them.
  return [
    sky(s, 520, s.between(700, 1250)),
    hills(s, { y: 300, height: 240, color: paint.slate, distance: 0.66, rocky: true }),
    hills(s, { y: 410, height: 220, color: paint.forest, distance: 0.46, rocky: true }),
    clouds(s, 360, 450, 5),
    hills(s, { y: 530, height: 110, color: paint.leaf, distance: 0.24 }),
    road('M1180 505Q900 540 1010 580T1240 640', 14),
    road('M1240 640Q1330 690 900 676T520 740', 26),
    ...Array.from({ length: 12 }, (_, i) =>
      tree(s, i * 145, s.between(600, 660), s.between(60, 110), i % 2 ? paint.forest : paint.leaf, 0.22),
    ),
    path(
      'M-40 720Q420 660 720 760T1640 800V1080H-40Z',
      s.blend(s.tone(paint.leaf), s.tone(darker(paint.forest, 0.3))),
    ),
    path(
      'M-40 800Q420 730 760 806T1640 850V965Q1100 960 760 930T-40 960Z',
      s.blend(s.tone(paint.slate), s.tone(darker(paint.slate, 0.35))),
    ),
    stroke('M-40 876Q420 820 760 866T1640 906', s.tone(paint.amber), 6, 'stroke-dasharray="60 40"'),
    shade(s.between(780, 790), 870, 560, 46),
    chiva(s, 790, 868, 1.65),
    ...Array.from({ length: 9 }, (_, i) =>
      rect(i * 190 - 20, 950 - (i % 2) * 3, 12, 60, s.tone(paint.paper)),
    ),
    rect(-40, 954, 1680, 18, s.tone(paint.stone)),
    leaves(s, 90, 990, 260),
    leaves(s, 1530, 1000, 280, paint.leaf),
  ].join('')
}
