/*
 * Draws two players seen from behind on a sofa, facing a television that shows a platform game.
 * The game picture is built first in the scene's own coordinates, so it can be dropped in over the
 * television's bezel without a transform. A helper draws each player around a given x, and the
 * sofa painted afterwards hides their lower bodies. The variant chooses the sky palette, which
 * colours both the game and the glow it casts into the room.
 */
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, line, moved, path, polygon, rect, stroke } from '../../kit/shapes'
import { plant } from '../../kit/things'

export function videogame(s: Sketch): string {
  // Used as a truth value: an odd variant gives the night palette, an even one the daytime
  // palette.
  const space = s.variant % 2
  const sky = space ? ['#14213f', '#5b4a78', '#e0876a'] : ['#3f7f8c', '#8fc0b4', '#f2d9a2']
  // The clip path repeats the outline of the background rectangle, because the mountains and
  // platforms run past it. Both must also fit the bezel, which leaves 18 units on every side.
  // Platform tops step through 452, 414 and 376 and then repeat; the runner's y of 376 matches the
  // third one. The coins follow a half sine wave, from y 330 up to about 290 and back to 328.
  const game = [
    rect(
      410,
      90,
      780,
      440,
      s.gradient([
        [0, sky[0] as string],
        [0.6, sky[1] as string],
        [1, sky[2] as string],
      ]),
    ),
    s.clip(
      'M410 90H1190V530H410Z',
      [
        circle(960, 210, 62, '#ffeebf'),
        polygon(
          [400, 440, 560, 250, 700, 430, 850, 290, 1040, 450, 1200, 330, 1200, 540, 400, 540],
          darker(sky[1] as string, 0.4),
        ),
        ...[0, 1, 2, 3, 4, 5].map(
          (i) =>
            rect(410 + i * 140, 452 - (i % 3) * 38, 112, 130, paint.moss) +
            rect(410 + i * 140, 452 - (i % 3) * 38, 112, 15, lighter(paint.moss, 0.35)),
        ),
        ...[0, 1, 2, 3].map(
          (i) =>
            circle(606 + i * 52, 330 - Math.sin((i / 3) * 3.1) * 46, 14, paint.amber) +
            circle(602 + i * 52, 326 - Math.sin((i / 3) * 3.1) * 46, 5, '#fff4cd'),
        ),
        figure(s, 690, 376, 120, { top: paint.brick, bottom: paint.ink, hat: 'cap', pose: poses.run }),
        rect(440, 114, 150, 18, paint.night, 'rx="9" opacity="0.5"'),
        rect(440, 114, 104, 18, paint.brick, 'rx="9"'),
        ...[0, 1, 2].map((i) => circle(1150 - i * 34, 124, 11, paint.amber)),
      ].join(''),
    ),
  ].join('')
  // Horizontal positions are all relative to x, while heights are fixed so that both players sit
  // level on the sofa. Long hair goes over the head but under the headset, so the band and ear
  // pads stay visible. The torso reaches down to y 1000, well below the sofa's top edge.
  const player = (x: number, top: string, long: boolean) =>
    [
      path(
        `M${x - 130} 1000Q${x - 140} 700 ${x - 40} 682H${x + 40}Q${x + 140} 700 ${x + 130} 1000Z`,
        s.blend(s.tone(lighter(top, 0.1)), s.tone(darker(top, 0.5))),
      ),
      rect(x - 24, 640, 48, 60, s.tone('#8a5a3f')),
      ellipse(x, 590, 60, 72, s.tone(paint.charcoal)),
      long
        ? path(
            `M${x - 62} 590Q${x - 84} 720 ${x - 50} 760H${x + 50}Q${x + 84} 720 ${x + 62} 590Z`,
            s.tone(paint.charcoal),
          )
        : '',
      stroke(`M${x - 66} 588Q${x - 62} 506 ${x} 506T${x + 66} 588`, s.tone(paint.brick), 13),
      rect(x - 82, 566, 28, 56, s.tone(paint.brick), 'rx="12"'),
      rect(x + 54, 566, 28, 56, s.tone(paint.brick), 'rx="12"'),
    ].join('')
  // Bezel, game and stand come before the players, so their heads overlap the television. The sofa
  // back starts at y 790 and has to follow them, or their torsos would hang in front of it. The
  // controller comes last, centred between the two, and stays in full view.
  return [
    rect(-40, -180, 1680, 1260, s.blend(darker(paint.ink, 0.45), darker(paint.wine, 0.5))),
    s.glow(800, 300, 900, sky[1] as string, 0.7),
    plant(s, 250, 700, 420),
    rect(1290, 130, 190, 14, paint.bark),
    ...[0, 1, 2, 3, 4].map((i) =>
      rect(
        1300 + i * 34,
        60 + (i % 2) * 10,
        28,
        70 - (i % 2) * 10,
        darker([paint.brick, paint.teal, paint.ochre, paint.cream, paint.moss][i] as string, 0.35),
      ),
    ),
    rect(330, 600, 940, 110, darker(paint.bark, 0.3)),
    rect(392, 72, 816, 476, paint.night, 'rx="12"'),
    game,
    rect(700, 548, 200, 54, paint.night),
    player(610, paint.ochre, true),
    player(980, paint.teal, false),
    path(
      'M250 1080V860Q250 790 330 790H1270Q1350 790 1350 860V1080Z',
      s.blend(darker(paint.brick, 0.2), darker(paint.wine, 0.6)),
    ),
    stroke('M330 792H1270', lighter(paint.clay, 0.1), 6, 'opacity="0.5"'),
    line(800, 794, 800, 1080, darker(paint.wine, 0.6), 6),
    moved(
      path(
        'M-96 -30Q-60 -62 0 -48Q60 -62 96 -30Q134 70 96 84Q66 84 44 34H-44Q-66 84 -96 84Q-134 70 -96 -30Z',
        paint.paper,
      ) +
        stroke('M-66 -6h40M-46 -26v40', paint.charcoal, 13) +
        circle(46, -18, 9, paint.brick) +
        circle(68, 2, 9, paint.teal) +
        circle(26, 2, 9, paint.amber),
      796,
      750,
      0.9,
      -6,
    ),
  ].join('')
}
