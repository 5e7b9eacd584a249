import { darker, lighter, paint } from './kit/palette'
import { seededRandom } from './kit/Sketch'
import { circle, path, rect, round, stroke } from './kit/shapes'

const grounds = [
  paint.ink,
  paint.brick,
  paint.forest,
  paint.wine,
  paint.teal,
  paint.bark,
  paint.clay,
  paint.slate,
  paint.moss,
]
const inks = [paint.paper, paint.amber, paint.cream, paint.white]

/** What stands over the name, within a circle of 60 around the middle. */
const marks: ((ink: string, ground: string) => string)[] = [
  (ink) =>
    [0, 60, 120]
      .map((turn) => `<g transform="rotate(${turn})">${rect(-9, -56, 18, 112, ink, 'rx="9"')}</g>`)
      .join(''),
  (ink, ground) => circle(0, 0, 54, ink) + circle(22, -12, 46, ground),
  (ink) => path('M0 -58L52 40H-52Z', ink) + rect(-52, 48, 104, 10, ink),
  (ink, ground) => path('M0 54C-80 4 -46 -62 0 -24C46 -62 80 4 0 54Z', ink) + circle(0, -2, 12, ground),
  (ink) =>
    [0, 90, 180, 270]
      .map((turn) => `<g transform="rotate(${turn})">${path('M0 -6Q-34 -34 0 -60Q34 -34 0 -6Z', ink)}</g>`)
      .join(''),
  (ink) =>
    stroke('M-54 20Q-27 -20 0 20T54 20M-54 -10Q-27 -50 0 -10T54 -10M-54 50Q-27 10 0 50T54 50', ink, 11),
  (ink, ground) => rect(-50, -50, 100, 100, ink, 'rx="22"') + path('M-26 26L0 -30L26 26Z', ground),
  (ink, ground) => circle(0, 0, 56, ink) + rect(-56, -8, 112, 16, ground) + rect(-8, -56, 16, 112, ground),
  (ink) => path('M-56 40Q-50 -50 56 -54Q50 40 -20 44Q10 0 30 -24Q-20 0 -40 54Z', ink),
]

/** The sign of a made-up shop: its name under a mark of its own. */
export function drawShopSign(name: string, seed: number): string {
  const random = seededRandom(seed * 31 + 7)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T
  const isLight = random() < 0.4
  const color = pick(grounds)
  const ground = isLight ? lighter(color, 0.86) : color
  const ink = isLight ? darker(color, 0.1) : pick(inks)
  const mark = marks[seed % marks.length]!(ink, ground)
  // On two lines where the name is long, so that it can still be read on a small card.
  const words = name.split(' ')
  const half = words.length > 1 && name.length > 11 ? bestBreak(words) : words.length
  const lines = [words.slice(0, half).join(' '), words.slice(half).join(' ')].filter(Boolean)
  const longest = Math.max(...lines.map((line) => line.length))
  const size = Math.min(56, 350 / (longest * 0.66))
  const text = lines
    .map(
      (line, index) =>
        `<text x="200" y="${round(lines.length > 1 ? 212 + index * size * 1.06 : 238)}" text-anchor="middle" font-family="Georgia, 'DejaVu Serif', serif" font-weight="700" font-size="${round(size)}" fill="${ink}">${line.replace(/&/g, '&amp;')}</text>`,
    )
    .join('')
  const height = lines.length > 1 ? 92 : 104
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" viewBox="0 0 400 300">${rect(0, 0, 400, 300, ground)}<g transform="translate(200 ${height}) scale(${lines.length > 1 ? 0.98 : 1.15})">${mark}</g>${text}</svg>`
}

/** After how many words the two lines are most alike. */
function bestBreak(words: readonly string[]): number {
  const lengthOf = (part: readonly string[]) => part.join(' ').length
  const breaks = words.slice(1).map((_, index) => index + 1)
  const widest = (at: number) => Math.max(lengthOf(words.slice(0, at)), lengthOf(words.slice(at)))
  return breaks.reduce((best, at) => (widest(at) < widest(best) ? at : best))
}
