import { ground, hills, sky } from '../../kit/land'
import { darker, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { rect, round, stroke } from '../../kit/shapes'

export function solarField(s: Sketch): string {
  const [top, , low] = s.light.sky
  const vanish = s.between(700, 900)
  const rows = 9
  const line = (row: number) => 552 + (row / rows) ** 1.8 * 470
  const glass = s.gradient(
    [
      [0, darker(top, 0.25)],
      [0.3, low],
      [0.42, darker(top, 0.2)],
      [0.7, s.tone(paint.ink)],
      [1, darker(top, 0.35)],
    ],
    [0, 0, 1, 0.08],
  )
  let panels = ''
  for (let row = 1; row <= rows; row++) {
    const base = line(row)
    const edge = base - (base - line(row - 1)) * 0.68
    const wide = 26 + (base - 552) * 0.42
    let bars = ''
    for (let i = -34; i <= 34; i++) {
      const foot = vanish + i * wide
      const head = vanish + i * wide * (1 - (base - edge) / (base - 440))
      if (foot > -200 && foot < 1800) bars += `M${round(foot)} ${round(base)}L${round(head)} ${round(edge)}`
    }
    const middle = edge + (base - edge) * 0.46
    panels +=
      rect(-40, base, 1680, (base - edge) * 0.3, paint.night, 'opacity="0.26"') +
      rect(-40, edge, 1680, base - edge, glass) +
      stroke(`${bars}M-40 ${round(middle)}H1640`, s.tone(paint.mist), 0.8 + row * 0.3, 'opacity="0.55"') +
      stroke(
        `M-40 ${round(edge)}H1640M-40 ${round(base)}H1640`,
        s.tone(paint.white),
        1 + row * 0.4,
        'opacity="0.8"',
      )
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
