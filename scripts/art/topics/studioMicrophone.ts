/*
 * Draws a microphone on its stand with sound waves to both sides. Everything but the table and the
 * glow is laid out around x = 0 in one group, which is then moved to 800, 420 on the stage.
 */
import { tabletop } from '../../../backend/pictures/kit/indoors'
import { darker, lighter, paint } from '../../../backend/pictures/kit/palette'
import type { Sketch } from '../../../backend/pictures/kit/Sketch'
import { circle, group, path, rect, stroke } from '../../../backend/pictures/kit/shapes'

/** A microphone that somebody is about to speak into, and the sound that it will send out. */
export function studioMicrophone(s: Sketch): string {
  const metal = s.gradient(
    [
      [0, s.tone(lighter(paint.stone, 0.6))],
      [0.35, s.tone(lighter(paint.slate, 0.2))],
      [1, s.tone(darker(paint.charcoal, 0.2))],
    ],
    [0, 0, 1, 0],
  )
  const head = 'M-112 -150a112 112 0 0 1 224 0V40a112 112 0 0 1 -224 0Z'
  let mesh = ''
  // Two sets of 30 slanting lines, one falling and one rising by 130 over a width of 260, cross
  // into a mesh. They reach past the head, which is 224 wide, so they must be clipped to its
  // outline.
  for (let i = -14; i < 16; i++) mesh += `M-130 ${i * 26 - 40}l260 130M-130 ${i * 26 + 90}l260 -130`
  const waves = [190, 268, 346].map((reach, i) =>
    stroke(
      `M${reach * 0.82} ${-reach * 0.56 - 60}Q${reach * 1.22} -60 ${reach * 0.82} ${reach * 0.56 - 60}` +
        `M${-reach * 0.82} ${-reach * 0.56 - 60}Q${-reach * 1.22} -60 ${-reach * 0.82} ${reach * 0.56 - 60}`,
      s.tone(paint.amber),
      16 - i * 3,
      `opacity="${0.95 - i * 0.28}"`,
    ),
  )
  // The waves come first in the group and stay behind the microphone. The stem, from 196 to 386,
  // overlaps both the yoke's lowest point at 198 and the top of the base at 377, so no gap shows.
  return [
    tabletop(s, paint.ink, paint.wood, 800),
    s.glow(800, 380, 520, '#ffcf87', 0.34),
    group(
      [
        ...waves,
        stroke('M-168 -20V30a168 168 0 0 0 336 0V-20', s.tone(lighter(paint.slate, 0.15)), 22),
        rect(-13, 196, 26, 190, metal),
        path('M-150 410q150 -66 300 0v24h-300Z', metal),
        path(head, metal),
        s.clip(head, stroke(mesh, s.tone(paint.charcoal), 5, 'opacity="0.6"')),
        rect(-118, -74, 236, 40, s.tone(paint.brick), 'rx="8"'),
        path(
          'M-84 -150a84 84 0 0 1 60 -80',
          'none',
          `stroke="${s.tone(paint.white)}" stroke-width="14" stroke-linecap="round" opacity="0.7"`,
        ),
        circle(0, 94, 13, s.tone(paint.amber)),
      ].join(''),
      'translate(800 420)',
    ),
  ].join('')
}
