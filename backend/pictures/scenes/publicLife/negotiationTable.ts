/*
 * Draws talks around a long table, seen from behind the nearest delegates, as one SVG string.
 * Depth comes from the order of the array: the far side sits down first, the table then hides
 * their lower halves, papers and glasses go on top of it, and dark figures in chairs close the
 * foreground.
 */
import { room, windowView } from '../../kit/indoors'
import { hills } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { path, polygon, rect } from '../../kit/shapes'
import { hangingLamp } from '../../kit/things'

export function negotiationTable(s: Sketch): string {
  // Seats are 170 apart and each figure shifts by at most 12, so neighbours stay at least 146
  // apart.
  const seats = [420, 590, 760, 930, 1100]
  // The last two far seats are turned left, towards the middle. Even seats lean in with their own
  // arm angles, set on a spread copy so that the shared sitting pose is not changed. The table is
  // one outline painted twice, the dark one about 20 lower, and the strip left showing reads as
  // its edge. Papers alternate between two rows 44 apart. The foreground chairs are 190 wide from
  // x - 80, which puts their middle at x + 15, right behind the figure at x + 14.
  return [
    room(s, paint.moss, paint.wood, 620),
    windowView(s, 240, 90, 480, 330, hills(s, { y: 340, height: 130, color: paint.forest, distance: 0.5 })),
    windowView(s, 880, 90, 480, 330, hills(s, { y: 350, height: 110, color: paint.forest, distance: 0.5 })),
    hangingLamp(s, 800, 130, 100),
    ...seats.map((x, i) =>
      figure(s, x + s.between(-12, 12), 640, 400, {
        seated: true,
        left: i > 2,
        long: i % 2 === 1,
        pose:
          i % 2
            ? poses.sit
            : {
                ...poses.sit,
                lean: 10,
                arms: [50, 100, 40, 96],
              },
      }),
    ),
    path(
      'M180 690Q800 560 1420 690Q1500 720 1420 760Q800 890 180 760Q100 720 180 690Z',
      s.tone(darker(paint.bark, 0.35)),
    ),
    path(
      'M180 670Q800 540 1420 670Q1500 700 1420 738Q800 866 180 738Q100 700 180 670Z',
      s.blend(s.tone(lighter(paint.wood, 0.3)), s.tone(paint.wood)),
    ),
    ...[360, 540, 720, 900, 1080, 1240].map((x, i) =>
      polygon(
        [
          x,
          668 + (i % 2) * 44,
          x + 84,
          664 + (i % 2) * 44,
          x + 98,
          694 + (i % 2) * 44,
          x + 6,
          698 + (i % 2) * 44,
        ],
        s.tone(paint.white),
      ),
    ),
    ...[500, 690, 1050].map((x) => path(`M${x} 640h26l-4 44h-18Z`, s.tone(paint.mist), 'opacity="0.9"')),
    ...[330, 700, 1090].map(
      (x, i) =>
        rect(x - 80, 800, 190, 300, s.tone(darker(paint.bark, 0.3)), 'rx="34"') +
        figure(s, x + 14, 960, 480, {
          seated: true,
          silhouette: s.tone([paint.ink, paint.wine, paint.charcoal][i] as string),
          pose: poses.sit,
          left: i === 2,
        }),
    ),
  ].join('')
}
