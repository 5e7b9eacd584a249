/*
 * Lays out a solar farm in perspective, with rows of panel tables narrowing towards one vanishing
 * position. A curve sets the height of each row, the loop works out table sizes from it, and a
 * local helper draws one table at a time. Rows are added from far to near, so nearer tables cover
 * the ones behind them, and two people stand in front of all of them.
 */
import { ground, hills, sky } from '../../kit/land'
import { darker, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { polygon, round, stroke } from '../../kit/shapes'

export function solarField(s: Sketch): string {
  const [top, , low] = s.light.sky
  const vanish = s.between(700, 900)
  const rows = 7
  // The power 1.7 widens the gaps towards the viewer: row 0 lies at 556, row 1 near 572, row 6
  // near 895 and row 7 at 996.
  const line = (row: number) => 556 + (row / rows) ** 1.7 * 440
  const glass = s.gradient(
    [
      [0, low],
      [0.3, darker(top, 0.2)],
      [1, s.tone(paint.ink)],
    ],
    [0.2, 0, 0.8, 1],
  )
  /** One table of panels on its posts, four cells wide, its far edge nearer to the vanishing point. */
  const table = (foot: number, width: number, base: number, edge: number) => {
    // Scales the far edge towards vanish in proportion to how far it climbs from base to 430. In
    // row 7, base 986 and edge about 919 give roughly 0.93. base must stay above 430, or the
    // division fails or changes sign.
    const shrink = 1 - ((base - edge) / (base - 430)) * 0.55
    const far = (x: number) => vanish + (x - vanish) * shrink
    const tall = base - edge
    const cells = [0.25, 0.5, 0.75].map(
      (at) => `M${round(foot + width * at)} ${round(base)}L${round(far(foot + width * at))} ${round(edge)}`,
    )
    const middle = `M${round((foot + far(foot)) / 2)} ${round(edge + tall / 2)}L${round((foot + width + far(foot + width)) / 2)} ${round(edge + tall / 2)}`
    // Shadow and posts go under the glass, and the white grid goes over it. Line width follows the
    // table's height but stops at 0.8, which keeps the grid visible on the farthest rows.
    return (
      polygon(
        [
          foot,
          base + tall * 0.2,
          foot + width + tall * 0.5,
          base + tall * 0.2,
          foot + width,
          base + tall * 0.5,
          foot - tall * 0.2,
          base + tall * 0.5,
        ],
        paint.night,
        'opacity="0.26"',
      ) +
      stroke(
        `M${round(foot + width * 0.15)} ${round(base - 2)}v${round(tall * 0.34)}M${round(foot + width * 0.85)} ${round(base - 2)}v${round(tall * 0.34)}`,
        s.tone(paint.slate),
        tall * 0.06,
      ) +
      polygon([foot, base, foot + width, base, far(foot + width), edge, far(foot), edge], glass) +
      stroke(
        `${cells.join('')}${middle}M${round(foot)} ${round(base)}H${round(foot + width)}L${round(far(foot + width))} ${round(edge)}H${round(far(foot))}Z`,
        s.tone(paint.white),
        Math.max(0.8, tall * 0.022),
        'opacity="0.75"',
      )
    )
  }
  let panels = ''
  // Starts at 1 because the table depth uses the gap to the row before, and line(0) supplies the
  // first one.
  for (let row = 1; row <= rows; row++) {
    const base = line(row) - 10
    const edge = base - (line(row) - line(row - 1)) * 0.66
    const width = (base - 520) * 1.05
    // Tables repeat every 1.1 widths, leaving a gap of a tenth. Those wholly beyond the picture's
    // margins are skipped: with vanish at 800, row 7 is about 489 wide and keeps just i from -2 to
    // 1.
    for (let i = -16; i < 16; i++) {
      const foot = vanish + (i + 0.04) * width * 1.1
      if (foot < 1680 && foot + width > -80) panels += table(foot, width, base, edge)
    }
  }
  return [
    sky(s, 560, vanish, 330),
    hills(s, { y: 470, height: 130, color: paint.forest, distance: 0.5, rocky: true }),
    ground(s, 545, paint.sand),
    panels,
    figure(s, vanish - 130, 836, 340, { top: paint.ochre, hat: 'helmet', pose: poses.lecture }),
    figure(s, vanish + 20, 842, 335, { top: paint.paper, hat: 'helmet', pose: poses.wait, left: true }),
  ].join('')
}
