/*
 * Shows a film screen seen from behind the audience in a dark hall. The film picture is built
 * first as its own string and clipped to the screen, then four rows of seats with random viewers
 * are prepared. The final list stacks hall, glow, curtains, screen, projector light and seats, so
 * the audience stays in front of the light.
 */
import { darker, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, ellipse, path, polygon, rect, round, stroke } from '../../kit/shapes'
import { curtain } from './curtain'
import { darkHall } from './darkHall'

export function cinema(s: Sketch): string {
  // The clip repeats the rectangle of the screen, 260 to 1340 by 70 to 570, because the landscape
  // shapes run past it. Change both together. The two dark bars come last inside the clip to lie
  // over the landscape.
  const screen = [
    rect(
      260,
      70,
      1080,
      500,
      s.gradient([
        [0, '#f0cf93'],
        [0.5, '#dd8f63'],
        [1, '#8f4f4a'],
      ]),
    ),
    s.clip(
      'M260 70H1340V570H260Z',
      [
        circle(s.between(700, 1000), 330, 90, '#fff0c8'),
        blob(
          [200, 600, 260, 430, 420, 390, 600, 460, 780, 410, 980, 470, 1180, 400, 1400, 450, 1400, 620],
          '#7a4246',
        ),
        blob([200, 640, 300, 510, 620, 490, 1000, 530, 1400, 480, 1400, 660], '#3d2b3c'),
        figure(s, 640, 530, 260, { silhouette: '#20202f', hat: 'straw', pose: poses.walk }),
        figure(s, 850, 526, 240, {
          silhouette: '#20202f',
          dress: true,
          long: true,
          left: true,
          pose: poses.stand,
        }),
        rect(260, 70, 1080, 36, '#0d0f16'),
        rect(260, 534, 1080, 36, '#0d0f16'),
      ].join(''),
    ),
  ].join('')
  const rows = [0, 1, 2, 3].map((row) => {
    // Rows grow towards the viewer, from y 600 and size 56 to y 852 and size 128, so each new row
    // overlaps the one before.
    const [y, size] = [600 + row * 84, 56 + row * 24]
    const seat = (x: number) =>
      path(
        `M${round(x - size * 0.62)} ${round(y + size * 2.6)}V${round(y + size * 0.44)}q0 ${round(-size * 0.34)} ${round(size * 0.34)} ${round(-size * 0.34)}h${round(size * 0.56)}q${round(size * 0.34)} 0 ${round(size * 0.34)} ${round(size * 0.34)}V${round(y + size * 2.6)}Z`,
        s.gradient([
          [0, darker(paint.brick, 0.25 + row * 0.05)],
          [0.4, darker(paint.wine, 0.45 + row * 0.06)],
          [1, darker(paint.wine, 0.7)],
        ]),
      )
    let drawn = ''
    // Steps back from 800 by whole seats until at or past -20, so even rows have a seat exactly at
    // the centre. Odd rows then move half a seat, which staggers the heads. In row 0 the spacing
    // is 76.16 and eleven steps back give a start of about -37.8.
    for (
      let x = 800 - Math.ceil(820 / (size * 1.36)) * size * 1.36 + (row % 2) * size * 0.68;
      x < 1680;
      x += size * 1.36
    ) {
      // About seven seats in ten get a viewer, taking chance as a probability; the others show an
      // empty back.
      if (s.chance(0.7))
        drawn +=
          ellipse(x, y - size * 0.02, size * 0.25, size * 0.33, darker(paint.bark, 0.6)) +
          stroke(
            `M${round(x - size * 0.2)} ${round(y - size * 0.24)}q${round(size * 0.2)} ${round(-size * 0.16)} ${round(size * 0.4)} 0`,
            '#e9a877',
            2.6,
            'opacity="0.6"',
          )
      // Added after the head so the seat back hides its lower part: in row 0 the head reaches
      // about 617 and the seat starts near 606.
      drawn += seat(x)
    }
    return drawn
  })
  // The dark rectangle is 16 units larger than the screen on each side and becomes its border, so
  // it has to be drawn before it.
  return [
    darkHall(s, paint.ink),
    s.glow(800, 320, 950, '#e7a26c', 0.5),
    curtain(s, -40, 250, 620, 1, paint.wine),
    curtain(s, 1390, 250, 620, -1, paint.wine),
    rect(244, 54, 1112, 532, '#0d0f16'),
    screen,
    polygon([800, -180, 840, -180, 1340, 570, 260, 570], '#ffe2b0', 'opacity="0.07"'),
    ...rows,
  ].join('')
}
