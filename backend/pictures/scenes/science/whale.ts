/*
 * Draws a whale gliding through sunlit water above a diver, with a second whale far off, as one
 * SVG string. The mood's sky supplies the water's surface colour and the light beams, and one deep
 * colour feeds the water, the shadows, the diver and the sea floor, so they belong together. A
 * single body outline around its own origin is used for both whales.
 */
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { circle, group, path, polygon, rect, round, stroke } from '../../kit/shapes'

export function whale(s: Sketch): string {
  // The first sky colour is skipped; the second tints the surface and the third the beams.
  const [, high, low] = s.light.sky
  // Night uses a fixed colour, and other moods darken the toned teal, so the depth follows the
  // light.
  const deep = s.mood === 'night' ? '#0b2234' : darker(s.tone(paint.teal), 0.55)
  // The outline spans about 1230 units from head to tail. The belly, eye, fins and grooves are
  // drawn in the same coordinates, so a change of shape here means adjusting them too.
  const body =
    'M-470 30Q-450 -120 -180 -160Q140 -190 420 -20Q520 30 610 20Q690 -70 760 -84Q720 10 690 40Q730 110 700 150Q640 110 590 84Q420 110 240 150Q-40 210 -260 170Q-440 130 -470 30Z'
  const turn = s.between(-16, -7)
  // The lowest stop comes from the water colour, which lets the underside sink into the deep.
  const skin = s.gradient([
    [0, s.tone(lighter(paint.ink, 0.3))],
    [0.5, s.tone(paint.ink)],
    [1, darker(deep, 0.4)],
  ])
  // Eight throat grooves start further right and end further left as they go down: the first runs
  // from -440 to 20, the last from -356 to -36. That follows the narrowing chin.
  const belly = Array.from(
    { length: 8 },
    (_, i) => `M${-440 + i * 12} ${76 + i * 11}Q-240 ${110 + i * 12} ${20 - i * 8} ${120 + i * 8}`,
  ).join('')
  // Each beam moves by 0.4 of its shift at the top but twice its shift at the bottom, so the beams
  // fan out; the last starts at 944 to 1004 and ends at 1428 to 1620. The distant whale is scaled
  // to 0.3 and turned 5 degrees further than the near one. The sea floor comes last and covers
  // whatever reaches below it.
  return [
    rect(
      -40,
      -180,
      1680,
      1260,
      s.gradient([
        [0, lighter(high, 0.2)],
        [0.2, s.tone(paint.teal)],
        [0.65, deep],
        [1, darker(deep, 0.5)],
      ]),
    ),
    s.glow(820, -60, 820, s.light.sun, 0.62),
    ...[-320, -150, 30, 200, 360].map((shift, i) =>
      polygon(
        [
          800 + shift * 0.4,
          -180,
          860 + shift * 0.4,
          -180,
          900 + shift * 2,
          1000,
          740 + shift * 2 - i * 8,
          1000,
        ],
        low,
        'opacity="0.08"',
      ),
    ),
    s.stipple(160, (random) => [random() * 1600, random() * 900], paint.white, 0.4, 4),
    group(
      path('M-110 130Q-60 260 90 330Q60 210 50 140Z', darker(deep, 0.2)) +
        path(body, skin) +
        path(
          'M-470 34Q-440 130 -260 170Q-40 210 170 166Q-10 90 -220 84Q-400 82 -470 34Z',
          s.tone(lighter(paint.mist, 0.2)),
          'opacity="0.85"',
        ) +
        stroke(belly, s.tone(paint.slate), 4.5, 'opacity="0.7"') +
        s.stipple(
          150,
          (random) => [-360 + random() * 800, -120 + random() * 120 + 20],
          s.tone(paint.mist),
          0.3,
          5,
        ) +
        circle(-300, 42, 10, paint.night) +
        circle(-303, 39, 3, paint.white) +
        path('M-190 110Q-230 250 -120 370Q-60 250 -90 120Z', s.tone(lighter(paint.ink, 0.16))) +
        path('M300 -92Q350 -150 400 -130Q380 -90 400 -36Z', s.tone(paint.ink)),
      `translate(740 450) rotate(${round(turn)}) scale(${s.upright ? 0.66 : 0.84})`,
    ),
    group(
      path(body, s.tone(lighter(paint.ink, 0.1)), 'opacity="0.75"'),
      `translate(1130 740) rotate(${round(turn - 5)}) scale(0.3)`,
    ),
    ...Array.from({ length: 18 }, () => {
      const x = s.between(240, 1300)
      const y = s.between(90, 240)
      // A lens 26 long makes the body, and the line back past its starting point adds the tail, so
      // these fish face right.
      return path(
        `M${round(x)} ${round(y)}q12 -9 26 0q-14 9 -26 0l-9 -7v14Z`,
        s.tone(paint.amber),
        'opacity="0.85"',
      )
    }),
    figure(s, 340, 760, 190, {
      silhouette: darker(deep, 0.55),
      seated: true,
      pose: {
        lean: 70,
        legs: [-66, -80, -84, -70],
        arms: [100, 96, 60, 70],
        nod: -40,
      },
    }),
    path('M-40 1080V880Q300 800 560 930T1200 900T1640 860V1080Z', darker(deep, 0.6)),
  ].join('')
}
