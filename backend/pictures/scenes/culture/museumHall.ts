/*
 * Presents a museum hall with three framed paintings, a bench and visitors. A local helper paints
 * one of three motifs at any position and size, and a random start decides which motif hangs
 * where. Light beams are drawn behind the frames, and floor lines spreading towards the viewer
 * give depth. The visitors come last, in front of walls and floor.
 */
import { beam, room } from '../../kit/indoors'
import { darker, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, line, path, polygon, rect } from '../../kit/shapes'

export function museumHall(s: Sketch): string {
  // Treats kind 0 as a landscape, 1 as an abstract and any other value as a portrait.
  const frame = (x: number, y: number, width: number, height: number, kind: number) => {
    // Positions are fractions of the frame, so one motif fits both 260 by 330 and 400 by 440. In
    // the frame at 230, 190 the landscape's disc lands at 412, 289 with radius 26. Nothing clips
    // the motif, so new shapes must stay inside the rectangle themselves.
    const scene =
      kind === 0
        ? rect(x, y, width, height, s.tone(paint.mist)) +
          circle(x + width * 0.7, y + height * 0.3, width * 0.1, s.tone(paint.amber)) +
          path(
            `M${x} ${y + height}V${y + height * 0.6}L${x + width * 0.3} ${y + height * 0.36}L${x + width * 0.56} ${y + height * 0.64}L${x + width * 0.8} ${y + height * 0.46}L${x + width} ${y + height * 0.66}V${y + height}Z`,
            s.tone(paint.forest),
          ) +
          rect(x, y + height * 0.78, width, height * 0.22, s.tone(paint.moss))
        : kind === 1
          ? rect(x, y, width, height, s.tone(paint.brick)) +
            circle(x + width * 0.4, y + height * 0.4, width * 0.28, s.tone(paint.ochre)) +
            rect(x + width * 0.46, y + height * 0.3, width * 0.4, height * 0.56, s.tone(paint.ink)) +
            polygon(
              [
                x + width * 0.1,
                y + height * 0.9,
                x + width * 0.36,
                y + height * 0.5,
                x + width * 0.6,
                y + height * 0.9,
              ],
              s.tone(paint.cream),
            )
          : rect(x, y, width, height, s.tone(darker(paint.forest, 0.3))) +
            path(
              `M${x + width * 0.1} ${y + height}Q${x + width * 0.14} ${y + height * 0.64} ${x + width * 0.5} ${y + height * 0.62}T${x + width * 0.9} ${y + height}Z`,
              s.tone(paint.wine),
            ) +
            ellipse(x + width * 0.5, y + height * 0.42, width * 0.17, height * 0.17, s.tone(paint.clay)) +
            path(
              `M${x + width * 0.31} ${y + height * 0.44}Q${x + width * 0.3} ${y + height * 0.2} ${x + width * 0.5} ${y + height * 0.2}T${x + width * 0.69} ${y + height * 0.44}Q${x + width * 0.6} ${y + height * 0.28} ${x + width * 0.5} ${y + height * 0.3}T${x + width * 0.31} ${y + height * 0.44}Z`,
              s.tone(paint.night),
            )
    // The shadow shows 8 units to the right of the frame and 12 below it; its other edges lie
    // under the frame. The motif goes on last, leaving an 18 unit border visible.
    return (
      rect(x - 14, y - 6, width + 40, height + 36, paint.night, 'opacity="0.2"') +
      rect(
        x - 18,
        y - 18,
        width + 36,
        height + 36,
        s.blend(s.tone(paint.amber), s.tone(darker(paint.ochre, 0.4)), [0, 0, 1, 1]),
      ) +
      scene
    )
  }
  // Adding 1 and 2 and taking the remainder by 3 hangs each motif exactly once: a start of 2 gives
  // the order 2, 0, 1.
  const first = s.whole(0, 2)
  // Floor lines begin 190 apart at the wall and end 420 apart at y 1080, while the middle one
  // stays vertical at 800. The bench spans 950 to 1210, so the seated visitor at 1080 is centred
  // on it and must move with it. In the pose of the standing visitor, nod follows the spread so
  // that it overrides the preset.
  return [
    room(s, s.pick([paint.cream, paint.teal, paint.brick]), paint.wood, 660),
    rect(-40, 630, 1680, 30, s.tone(paint.paper)),
    ...[360, 800, 1240].map((x) => beam(s, x, -60, 640, 420, 0, 0.28)),
    frame(230, 190, 260, 330, first),
    frame(600, 120, 400, 440, (first + 1) % 3),
    frame(1110, 190, 270, 330, (first + 2) % 3),
    ...Array.from({ length: 9 }, (_, i) =>
      line(800 + (i - 4) * 190, 660, 800 + (i - 4) * 420, 1080, s.tone(paint.bark), 3, 'opacity="0.4"'),
    ),
    rect(950, 720, 260, 26, s.tone(paint.charcoal)),
    rect(970, 746, 14, 70, s.tone(paint.charcoal)),
    rect(1176, 746, 14, 70, s.tone(paint.charcoal)),
    figure(s, 1080, 716, 400, { seated: true, pose: poses.sit, left: true, top: paint.ochre, long: true }),
    figure(s, s.between(640, 700), 850, 480, {
      top: paint.ink,
      pose: { ...poses.stand, nod: -8 },
      bag: true,
    }),
    figure(s, 560, 846, 300, { top: paint.brick, pose: poses.raise }),
  ].join('')
}
