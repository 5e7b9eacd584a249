/*
 * Draws two people at a telescope under a starry sky, as one SVG string. The sky is built by its
 * own helper, and the scene then adds ridges from far to near, with an observatory standing
 * between them. The telescope is a group turned around its mount, and tripod and people are offset
 * from the same position as that mount.
 */
import { hills } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, group, path, polygon, rect, round, stroke } from '../../kit/shapes'

/** The sky that the moods share when the scene needs stars. */
function starrySky(s: Sketch): string {
  // Dawn and dusk take their horizon colour from the mood's own light, other moods a fixed blue
  // green. Only dusk goes on to a further colour at the very bottom; the rest repeat the horizon.
  // In the first star field, multiplying two random numbers favours small results, so stars gather
  // high up and thin out towards the hills.
  const low = s.mood === 'dawn' || s.mood === 'dusk' ? s.light.sky[2] : '#2f5a68'
  return (
    rect(
      -40,
      -180,
      1680,
      1260,
      s.gradient([
        [0, '#0a1729'],
        [0.45, '#14304a'],
        [0.72, low],
        [1, s.mood === 'dusk' ? s.light.sky[3] : low],
      ]),
    ) +
    s.stipple(260, (random) => [random() * 1600, -160 + random() * random() * 800], paint.white, 0.75, 2.4) +
    s.stipple(
      620,
      (random) => {
        // One number has to serve both coordinates below. With a separate draw for each, the band
        // would dissolve into a filled rectangle.
        const along = random()
        // The band's middle line climbs from 260, 640 to 1460, -180, and halfway it passes 860,
        // 230. Two random numbers minus 1 lie between -1 and 1 and mostly near 0, so the band is
        // dense in the middle and fades out over 190.
        return [
          260 + along * 1200 + (random() + random() - 1) * 190,
          640 - along * 820 + (random() + random() - 1) * 190,
        ]
      },
      '#cfe2df',
      0.4,
      2.6,
    )
  )
}

export function telescopeNight(s: Sketch): string {
  // The telescope and both people move with this value; hills and observatory stay.
  const x = s.between(800, 860)
  // The tripod is painted before the tube, which covers the point where the legs meet. Turned by
  // -38 degrees, the tube points up to the right and its eyepiece comes down to about x - 189 and
  // 718, on the side of the reaching figure at x - 330. The poses are spread into new objects
  // before lean or nod is set, so the shared ones stay as they are.
  return [
    starrySky(s),
    s.glow(1090, 90, 360, '#b9d3d3', 0.3),
    ...[
      [400, 120],
      [1180, 250],
      [640, 60],
    ].map(
      ([cx, cy]) =>
        circle(cx as number, cy as number, 5, paint.white) +
        stroke(`M${(cx as number) - 14} ${cy}h28M${cx} ${(cy as number) - 14}v28`, paint.white, 1.6),
    ),
    stroke('M480 250L230 170', paint.white, 2, 'opacity="0.6"'),
    hills(s, { y: 610, height: 170, color: paint.ink, distance: 0.25, rocky: true }),
    hills(s, { y: 710, height: 90, color: paint.forest, distance: 0.1 }),
    rect(1180, 590, 170, 90, s.tone(paint.stone)),
    path('M1180 592a85 85 0 0 1 170 0Z', s.tone(paint.paper)),
    polygon([1254, 507, 1282, 509, 1300, 592, 1262, 592], paint.amber),
    hills(s, { y: 830, height: 40, color: darker(paint.forest, 0.35) }),
    stroke(
      `M${round(x)} 600L${round(x - 90)} 880M${round(x)} 600L${round(x + 100)} 880M${round(x)} 600L${round(x + 14)} 890`,
      s.tone(lighter(paint.wood, 0.25)),
      15,
    ),
    group(
      rect(
        -190,
        -38,
        300,
        76,
        s.gradient([
          [0, s.tone(lighter(paint.brick, 0.55))],
          [0.4, s.tone(lighter(paint.brick, 0.2))],
          [1, s.tone(darker(paint.brick, 0.35))],
        ]),
        'rx="8"',
      ) +
        rect(
          100,
          -52,
          190,
          104,
          s.gradient([
            [0, lighter(paint.cream, 0.4)],
            [0.4, s.tone(lighter(paint.cream, 0.35))],
            [1, s.tone(darker(paint.cream, 0.4))],
          ]),
          'rx="8"',
        ) +
        rect(-240, -17, 60, 34, s.tone(paint.stone)) +
        rect(286, -58, 22, 116, s.tone(paint.amber)),
      `translate(${round(x)} 570) rotate(-38)`,
    ),
    figure(s, x - 330, 880, 430, {
      top: lighter(paint.ochre, 0.2),
      bottom: paint.slate,
      long: s.variant % 2 === 0,
      pose: { ...poses.reach, lean: 16, nod: -8 },
    }),
    figure(s, x + 290, 880, 290, {
      left: true,
      top: lighter(paint.teal, 0.3),
      bottom: paint.slate,
      pose: { ...poses.raise, nod: -18 },
    }),
  ].join('')
}
