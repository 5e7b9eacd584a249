/*
 * Draws a satellite above the curve of a planet, as one SVG string. Sky and stars come first, then
 * the planet, which hides the stars behind it, then land and clouds cut to its outline, a glowing
 * rim, and the satellite in front. The satellite is built flat around its own origin and then
 * moved, tilted and scaled as a whole.
 */
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, group, path, rect, round, stroke } from '../../kit/shapes'

export function satellite(s: Sketch): string {
  // Side is 1 for the right wing and -1 for the left, and the helper accounts for rectangles being
  // placed by their left edge.
  const panel = (side: number) => {
    let cells = ''
    // On the left the cell width of 80 is taken off as well. The first cell then covers -196 to
    // -116, the mirror image of 116 to 196; without it, the left wing would sit 80 too close to
    // the body.
    for (let i = 0; i < 4; i++)
      for (let row = 0; row < 2; row++)
        cells += rect(
          side * (116 + i * 88) - (side < 0 ? 80 : 0),
          -78 + row * 80,
          80,
          74,
          s.blend(lighter(paint.teal, 0.25), darker(paint.ink, 0.1), [0, 0, 1, 1]),
        )
    // The frame is painted under the cells and leaves a margin of 10 at both ends. The strut
    // starts at 70, inside the body's half width of 76, and the body is painted later and hides
    // that end.
    return (
      rect(side > 0 ? 106 : -470, -88, 364, 168, paint.stone) +
      cells +
      stroke(`M${side * 70} 0H${side * 110}`, paint.cream, 12)
    )
  }
  // The same colour serves the halo and the rim line, warm at dawn and dusk and cool otherwise.
  const glow = s.mood === 'dusk' || s.mood === 'dawn' ? '#f3b27a' : '#9fd2d2'
  // Planet, clip outline and rim share the centre 800, 1560 and a radius of 960, with 962 for the
  // rim, so the horizon peaks at 600. Change one and the others must follow, or land will spill
  // over the edge. Upright pictures get a smaller satellite, 0.86 against 1.08.
  return [
    rect(-40, -180, 1680, 1260, s.blend('#08131f', '#143049')),
    s.stipple(330, (random) => [random() * 1600, -160 + random() * 1100], paint.white, 0.75, 2.6),
    s.glow(800, 1500, 1400, glow, 0.8),
    circle(
      800,
      1560,
      960,
      s.gradient([
        [0, lighter(paint.teal, 0.22)],
        [0.25, paint.teal],
        [0.5, darker(paint.teal, 0.6)],
      ]),
    ),
    s.clip(
      'M-160 1560a960 960 0 1 1 1920 0Z',
      [
        blob(
          [
            520, 640, 640, 606, 700, 660, 760, 690, 850, 700, 960, 780, 1010, 860, 930, 1000, 800, 1080, 640,
            1000, 600, 860, 520, 760,
          ],
          s.tone(paint.moss),
        ),
        blob([1180, 720, 1290, 740, 1420, 820, 1500, 1000, 1300, 1000, 1200, 840], s.tone(paint.sand)),
        blob([260, 760, 380, 700, 470, 690, 460, 740, 330, 820], s.tone(paint.moss)),
        ...Array.from({ length: 9 }, () => {
          // Clouds reach up to 140 from this point and may pass the edge of the planet; the clip
          // cuts them off there.
          const x = s.between(200, 1400)
          const y = s.between(660, 880)
          return blob(
            [x - 130, y, x - 40, y - 16, x + 70, y - 8, x + 140, y + 10, x + 20, y + 15],
            paint.white,
            'opacity="0.65"',
          )
        }),
      ].join(''),
    ),
    `<circle cx="800" cy="1560" r="962" fill="none" stroke="${glow}" stroke-width="9" stroke-opacity="0.75"/>`,
    group(
      panel(1) +
        panel(-1) +
        rect(
          -76,
          -100,
          152,
          200,
          s.gradient(
            [
              [0, lighter(paint.amber, 0.4)],
              [0.5, paint.ochre],
              [1, darker(paint.ochre, 0.5)],
            ],
            [0, 0, 1, 1],
          ),
          'rx="8"',
        ) +
        stroke('M-70 -40H70M-70 20H70M-20 -96V96', paint.wood, 3, 'opacity="0.6"') +
        stroke('M0 100V150', paint.cream, 9) +
        path('M-86 206Q0 96 86 206Q0 236 -86 206Z', s.blend(paint.white, paint.slate, [0, 0, 1, 0])) +
        stroke('M0 190V244', paint.cream, 5) +
        circle(0, 246, 8, paint.brick) +
        stroke('M30 -100L64 -170', paint.cream, 5) +
        circle(64, -172, 8, paint.brick),
      `translate(${round(s.between(770, 840))} 330) rotate(${round(s.between(-24, -12))}) scale(${s.upright ? 0.86 : 1.08})`,
    ),
  ].join('')
}
