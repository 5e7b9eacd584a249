/*
 * Builds the markup of an assembly hall, with a speaker at a raised desk and four rows of
 * listeners in front. The scene is stacked from the back wall towards the viewer, and each nearer
 * layer hides the lower part of the one behind. The speaker's random position also moves the
 * microphones and decides which way the speaker faces.
 */
import { room } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import { crowd, figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { path, polygon, rect } from '../../kit/shapes'
import { column, flag, microphone, pole } from '../../kit/things'

export function congressChamber(s: Sketch): string {
  const speaker = s.between(760, 840)
  return [
    room(s, paint.cream, paint.wine, 470),
    ...[170, 410, 1190, 1430].map((x) => column(s, x, 30, 460, 60)),
    rect(-40, -40, 1680, 60, s.tone(lighter(paint.cream, 0.3))),
    path('M560 470V170Q800 -20 1040 170V470Z', s.blend(s.tone(darker(paint.wood, 0.2)), s.tone(paint.wood))),
    path('M600 470V190Q800 40 1000 190V470Z', s.tone(darker(paint.bark, 0.2))),
    pole(s, 660, 150, 440),
    flag(s, 664, 158, 130),
    pole(s, 940, 150, 440),
    flag(s, 944, 158, 110, [paint.paper, paint.teal]),
    figure(s, speaker, 470, 250, { top: paint.ink, pose: poses.lecture, left: speaker > 800 }),
    polygon(
      [560, 400, 1040, 400, 1070, 520, 530, 520],
      s.blend(s.tone(lighter(paint.wood, 0.15)), s.tone(darker(paint.wood, 0.3))),
    ),
    microphone(s, speaker - 60, 400, 56, 14),
    microphone(s, speaker + 66, 400, 56, -14),
    figure(s, 610, 410, 190, { seated: true, top: paint.brick, long: true }),
    figure(s, 1000, 410, 190, { seated: true, top: paint.slate, left: true }),
    rect(530, 408, 540, 112, s.tone(paint.wood), 'opacity="0.9"'),
    ...[0, 1, 2, 3].map((row) => {
      // Rows come nearer as they go down: the first has y 540 and size 34, the last y 828 and size
      // 73.
      const [y, size] = [540 + row * 96, 34 + row * 13]
      // The bench runs on to 1080, so it hides whatever lies below its curved edge. The next row's
      // crowd is then painted over it.
      const bench = `M-40 ${y + size * 1.15 - 40}Q800 ${y + size * 1.15 + 44} 1640 ${y + size * 1.15 - 40}V1080H-40Z`
      return (
        crowd(s, y, size, { from: -20 + row * 13 }) +
        path(bench, s.blend(s.tone(lighter(paint.wood, 0.1 - row * 0.04)), s.tone(darker(paint.bark, 0.4))))
      )
    }),
  ].join('')
}
