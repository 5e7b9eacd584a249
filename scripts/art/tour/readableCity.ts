/*
 * Draws a night city whose towers are laid out like newspaper pages, with a reader on a roof in
 * front. Each pageTower moves a cursor y down its front, past the headline and an optional
 * picture, and hands what is left to lines, which fills every column with lit and dim windows. The
 * towers stand on y 470 or 480 and the roof is painted over them from 400 on, so their feet are
 * never seen.
 */
import { hills, sky } from '../../../backend/pictures/kit/land'
import { darker, lighter, mix, paint } from '../../../backend/pictures/kit/palette'
import { figure } from '../../../backend/pictures/kit/people'
import type { Sketch } from '../../../backend/pictures/kit/Sketch'
import { path, polygon, rect, round, stroke } from '../../../backend/pictures/kit/shapes'
import { skyline } from '../../../backend/pictures/kit/town'
import { repeat } from '../repeat'
import type { TourScene } from './tourPicture'

/**
 * Shared by the lit windows and by the glow over the reader's paper, so that both look like the
 * same light.
 */
const lamp = '#ffd98f'

/** Lines of print made of lit windows: words of uneven length, the last line shorter. */
function lines(s: Sketch, x: number, y: number, width: number, height: number, size: number): string {
  // A row is one size of window and one size of gap. The tower at x 560 has 119.2 left at size
  // 4.4, and 119.2 / 8.8 gives 13 rows. With less than one row of height nothing is drawn.
  const rows = Math.floor(height / (size * 2))
  // Panes are gathered into two path strings, so a column costs two elements instead of one for
  // each window.
  let lit = ''
  let dim = ''
  for (let row = 0; row < rows; row++) {
    const end = x + width * (row === rows - 1 ? 0.55 : s.between(0.9, 1))
    // Stopping one size short of the end keeps slivers out: a pane that gets cut at the right edge
    // is still wider than size.
    for (let at = x; at < end - size; ) {
      // The minimum cuts the last word at the end of the row, so that no window runs into the next
      // column.
      const word = Math.min(end - at, s.between(1.6, 4.6) * size)
      const pane = `M${round(at)} ${round(y + row * size * 2)}h${round(word)}v${round(size)}h${round(-word)}Z`
      if (s.chance(0.72)) lit += pane
      else dim += pane
      at += word + size * 0.7
    }
  }
  return path(lit, lamp, 'opacity="0.86"') + path(dim, '#8fb0bd', 'opacity="0.34"')
}

interface PageOptions {
  distance?: number
  /**
   * At least 1, because the width of a column is divided by it.
   */
  columns?: number
  picture?: boolean
  /**
   * The unit of the whole front: window height, headline height, gaps between columns and the
   * space below the picture are multiples of it.
   */
  size?: number
}

/** A building whose front is set like a page: headline, picture, columns. */
function pageTower(
  s: Sketch,
  x: number,
  base: number,
  width: number,
  height: number,
  options: PageOptions = {},
) {
  const { distance = 0, columns = 2, picture = false, size = 5 } = options
  // The side wall is drawn to the right of width, so a tower takes up 1.16 times its width. The
  // middle one, 250 wide from x 668, ends at 958, and the next begins at 990.
  const [side, top, margin] = [width * 0.16, base - height, width * 0.07]
  const wall = mix('#27506b', s.light.haze, distance)
  const inner = width - margin * 2
  const heading = size * 3.2
  // Cursor for the next block. Everything below adds to it, so the blocks must be laid out from
  // top to bottom.
  let y = top + margin + size
  const parts = [
    polygon(
      [x + width, top, x + width + side, top + side * 0.5, x + width + side, base, x + width, base],
      darker(wall, 0.52),
    ),
    rect(x, top, width, height, s.blend(lighter(wall, 0.06), darker(wall, 0.34))),
    rect(x, top, width, 4, lighter(wall, 0.4)),
    rect(x + margin, y, inner, heading, '#fff0c9'),
    rect(x + margin, y + heading * 1.45, inner * 0.7, heading, '#fff0c9'),
  ]
  // The second headline bar ends 2.45 headings below the first one's top; 2.9 headings plus one
  // size leave a gap before the next block. At size 5 the cursor moves by 51.4.
  y += heading * 2.9 + size
  if (picture) {
    // The steps of the ridge add up to 1 across and to 0 up and down, so the outline ends in the
    // lower right corner of the picture. Change one fraction and another must make up for it.
    const tall = inner * 0.52
    parts.push(
      rect(x + margin, y, inner, tall, s.blend('#ffcf7d', '#e98a54')),
      path(
        `M${round(x + margin)} ${round(y + tall)}v${round(-tall * 0.3)}l${round(inner * 0.26)} ${round(-tall * 0.34)}l${round(inner * 0.2)} ${round(tall * 0.26)}l${round(inner * 0.2)} ${round(-tall * 0.42)}l${round(inner * 0.34)} ${round(tall * 0.5)}v${round(tall * 0.3)}Z`,
        '#8c4b45',
      ),
    )
    y += tall + size * 2.4
  }
  const gap = size * 2.4
  // Three columns at size 5 in an inner width of 215 have two gaps of 12, which leaves 63.7 for
  // each.
  const column = (inner - gap * (columns - 1)) / columns
  parts.push(
    repeat(columns, (i) => lines(s, x + margin + i * (column + gap), y, column, base - y - size, size)),
  )
  return parts.join('')
}

/** The city at night, set like a newspaper, and somebody on the roof who reads it to the end. */
export const readableCity: TourScene = {
  mood: 'night',
  middle: 846,
  // The mast at x 786 ends at y -48, two units below the top of the middle tower at -50, and is
  // painted before it, so the tower hides its foot.
  draw(s) {
    const roof = 404
    return [
      sky(s, 470, s.upright ? 980 : 1130, 40),
      hills(s, { y: 170, height: 170, color: paint.forest, distance: 0.6, rocky: true }),
      skyline(s, 420, 70, 190, { distance: 0.52, bay: 13 }),
      pageTower(s, 40, 470, 170, 330, { distance: 0.24, size: 4.4 }),
      pageTower(s, 250, 470, 190, 420, { distance: 0.14, picture: true, size: 4.6 }),
      pageTower(s, 1190, 470, 190, 390, { distance: 0.14, picture: true, size: 4.6 }),
      pageTower(s, 1420, 470, 170, 300, { distance: 0.24, size: 4.4 }),
      pageTower(s, 486, 470, 150, 300, { distance: 0.16, size: 4.4 }),
      pageTower(s, 990, 470, 160, 330, { distance: 0.12, size: 4.4 }),
      s.glow(800, 160, 420, '#ffd48a', 0.2),
      rect(786, -118, 5, 70, paint.charcoal),
      pageTower(s, 668, 480, 250, 530, { columns: 3, picture: true, size: 5 }),
      pageTower(s, 560, 480, 96, 180, { columns: 1, size: 4.4 }),
      // The roof terrace in front.
      rect(-40, roof, 1680, 700, s.blend('#17364b', '#0b2136')),
      rect(-40, roof - 4, 1680, 14, '#3b6075'),
      stroke(
        repeat(9, (i) => `M${i * 200 - 30} ${roof + 60}h170`),
        '#234a60',
        3,
        'opacity="0.7"',
      ),
      figure(s, 1010, roof - 26, 330, {
        seated: true,
        left: true,
        top: paint.brick,
        bottom: paint.slate,
        skin: '#c48d68',
        hair: '#1f1a1c',
        pose: { lean: 6, nod: 14, legs: [84, 8, 76, -4], arms: [40, 98, 52, 104] },
      }),
      path(`M884 ${roof - 128}l44 12v62l-44 -10l-40 16v-62Z`, '#fff3d6'),
      path(`M884 ${roof - 128}v64l-40 16v-62Z`, '#e6d2a8'),
      stroke(
        `M892 ${roof - 112}l28 7M892 ${roof - 100}l28 7M892 ${roof - 88}l28 7M876 ${roof - 108}l-26 10M876 ${roof - 96}l-26 10`,
        paint.ink,
        3,
        'opacity="0.65"',
      ),
      s.glow(900, roof - 96, 130, lamp, 0.5),
    ].join('')
  },
}
