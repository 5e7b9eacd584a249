/*
 * Draws a press conference as one SVG string: curtains and flags at the back, a speaker behind a
 * lectern, then the press seen from behind. The lectern is painted over the speaker, and the
 * cameras are placed between two crowd rows so that they rise out of the audience. One chosen
 * centre carries the flags, light, speaker, lectern and microphones.
 */
import { room } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import { crowd, figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, moved, polygon, rect, stroke } from '../../kit/shapes'
import { flag, microphone, pole } from '../../kit/things'

export function pressPodium(s: Sketch): string {
  // Only the stage follows this centre; curtains, cameras and crowds keep fixed places.
  const x = s.between(760, 840)
  // The curtain strips run from -180 for 880, so they end at 700, the same level that is given to
  // the room and the poles. Microphone tilt has the opposite sign to the offset: the first, at
  // -110, gets 22.88 and the last, at 110, gets -17.6. The colour list is read by the same index,
  // so it needs one entry for each of the six offsets.
  return [
    room(s, paint.ink, paint.slate, 700),
    ...Array.from({ length: 9 }, (_, i) =>
      rect(i * 200 - 40, -180, 100, 880, s.tone(lighter(paint.ink, 0.07)), 'opacity="0.5"'),
    ),
    pole(s, x - 330, 120, 700, 9),
    flag(s, x - 326, 132, 170),
    pole(s, x + 300, 120, 700, 9),
    flag(s, x + 304, 132, 170, [paint.paper, paint.teal]),
    s.glow(x, 320, 430, '#ffe3ae', 0.5),
    figure(s, x, 790, 620, {
      top: s.pick([paint.charcoal, paint.wine, paint.teal]),
      pose: poses.lecture,
      long: s.variant % 2 === 0,
    }),
    polygon(
      [x - 170, 450, x + 170, 450, x + 140, 900, x - 140, 900],
      s.blend(s.tone(lighter(paint.wood, 0.2)), s.tone(darker(paint.wood, 0.42)), [0, 0, 1, 1]),
    ),
    polygon([x - 190, 436, x + 190, 436, x + 176, 468, x - 176, 468], s.tone(lighter(paint.wood, 0.35))),
    circle(x, 590, 54, s.tone(paint.amber), 'opacity="0.8"'),
    circle(x, 590, 38, s.tone(darker(paint.wood, 0.1))),
    ...[-110, -66, -22, 22, 66, 110].map((at, i) =>
      microphone(
        s,
        x + at,
        440,
        120,
        at * 0.16 * (i % 2 ? -1 : -1.3),
        [paint.charcoal, paint.brick, paint.teal, paint.ochre, paint.charcoal, paint.slate][i],
      ),
    ),
    crowd(s, 770, 62, { dark: s.tone(darker(paint.ink, 0.5)) }),
    ...[250, 560, 1120, 1400].map((at) =>
      moved(
        rect(-46, -30, 92, 62, s.tone(paint.night), 'rx="8"') +
          rect(-20, -44, 40, 18, s.tone(paint.night)) +
          circle(0, 0, 22, s.tone(paint.slate)) +
          stroke('M-70 120L-40 20M70 120L40 20', s.tone(darker(paint.ink, 0.5)), 30),
        at,
        690,
        1,
      ),
    ),
    crowd(s, 866, 82, { dark: s.tone(paint.night) }),
  ].join('')
}
