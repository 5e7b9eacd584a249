/*
 * Draws a reader on a window sill at night, with three saved stories rising from a phone. draw
 * paints from back to front: room and window, sill, lamp and cushion, reader, phone, and last the
 * cards that savedStory makes. The cards are larger and higher the further they are from the
 * phone, and overlapping ones cover those listed before them.
 */
import { room, windowView } from '../../../backend/pictures/kit/indoors'
import { hills } from '../../../backend/pictures/kit/land'
import { darker, lighter, paint } from '../../../backend/pictures/kit/palette'
import { figure } from '../../../backend/pictures/kit/people'
import type { Sketch } from '../../../backend/pictures/kit/Sketch'
import { circle, moved, path, polygon, rect, stroke } from '../../../backend/pictures/kit/shapes'
import { hangingLamp, plant } from '../../../backend/pictures/kit/things'
import { skyline } from '../../../backend/pictures/kit/town'
import type { TourScene } from './tourPicture'

/** A story that the reader keeps: its picture, its lines and the ribbon. */
function savedStory(s: Sketch, x: number, y: number, size: number, turn: number, color: string): string {
  // The card is drawn around its own origin, 62 to either side and 44 up and down, so that it
  // turns and scales about its middle. The ribbon starts at y -50, six above the edge, and hangs
  // over it. The first rectangle is the shadow, set off by 4 and 6.
  const card = [
    rect(-58, -38, 124, 88, paint.night, 'rx="9" opacity="0.28"'),
    rect(-62, -44, 124, 88, '#fdf4df', 'rx="9"'),
    rect(-54, -36, 50, 50, color, 'rx="5"'),
    circle(-18, -24, 6, paint.amber),
    polygon([-54, 14, -54, 0, -38, -16, -24, -2, -16, -8, -4, 4, -4, 14], darker(color, 0.42)),
    rect(4, -34, 36, 7, paint.ink, 'rx="3"'),
    rect(4, -22, 40, 7, paint.ink, 'rx="3"'),
    rect(4, -8, 44, 4, paint.stone, 'rx="2"'),
    rect(4, 1, 38, 4, paint.stone, 'rx="2"'),
    rect(-54, 22, 100, 4, paint.stone, 'rx="2"'),
    rect(-54, 31, 74, 4, paint.stone, 'rx="2"'),
    path('M44 -50h14v30l-7 -6l-7 6Z', paint.brick),
  ].join('')
  // The glow comes first so that it lies behind the card. It is not part of the moved group, so it
  // takes stage coordinates and its own scaling: a size of 0.66 gives 79.2, one of 1.02 gives
  // 122.4.
  return s.glow(x, y, size * 120, '#ffdf9e', 0.3) + moved(card, x, y, size, turn)
}

/** At the window, late, with the phone: what was worth keeping drifts out of it. */
export const savedStories: TourScene = {
  mood: 'night',
  middle: 880,
  // In the upright format only x 529 to 1231 is visible, 351 to either side of middle. That is why
  // the window gets narrower and the plant moves from 300, which would be out of sight, to 640.
  // The cushion, sill and figure follow seat, while the phone, its glow and the cards have fixed
  // places and must be moved by hand.
  draw(s) {
    const wall = paint.teal
    const seat = 372
    return [
      room(s, darker(wall, 0.25), paint.bark, 560),
      windowView(
        s,
        s.upright ? 600 : 400,
        -150,
        s.upright ? 560 : 800,
        seat + 120,
        hills(s, { y: 170, height: 130, color: paint.forest, distance: 0.5 }) +
          skyline(s, 420, 110, 260, { from: 380, to: 1220, distance: 0.28, bay: 15 }),
        paint.ink,
      ),
      // The cushioned sill that the reader sits on.
      rect(
        -40,
        seat - 8,
        1680,
        40,
        s.blend(s.tone(lighter(paint.brick, 0.14)), s.tone(paint.brick)),
        'rx="12"',
      ),
      rect(-40, seat + 30, 1680, 230, s.blend(s.tone(paint.wood), s.tone(darker(paint.bark, 0.3)))),
      ...[120, 440, 760, 1080, 1400].map((x) =>
        rect(x, seat + 56, 280, 170, s.tone(darker(paint.wood, 0.25)), 'rx="4" opacity="0.6"'),
      ),
      hangingLamp(s, 1074, -34, 62, paint.brick),
      plant(s, s.upright ? 640 : 300, seat + 6, 300),
      path(`M1010 ${seat - 6}q-8 -120 60 -190q34 -26 60 8q30 80 -14 182Z`, s.tone(paint.ochre)),
      stroke(`M1040 ${seat - 20}q0 -90 46 -140`, s.tone(darker(paint.ochre, 0.3)), 5, 'opacity="0.6"'),
      s.glow(846, 236, 250, '#d9efff', 0.6),
      figure(s, 980, seat - 30, 560, {
        seated: true,
        left: true,
        top: paint.ochre,
        bottom: paint.ink,
        skin: '#a87050',
        hair: '#2d2220',
        long: true,
        pose: { lean: -12, nod: 22, legs: [122, 50, 115, 54], arms: [46, 98, 34, 112] },
      }),
      moved(
        rect(-13, -27, 26, 54, paint.night, 'rx="5"') + rect(-10, -23, 20, 46, '#e4f4ff', 'rx="3"'),
        850,
        226,
        1,
        14,
      ),
      savedStory(s, 790, 172, 0.66, -10, paint.teal),
      savedStory(s, 722, 86, 0.86, 7, paint.clay),
      savedStory(s, 826, 4, 1.02, -5, paint.moss),
    ].join('')
  },
}
