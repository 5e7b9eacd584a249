import type { Cartoon } from '../content/types'
import { drawings } from './cartoons/drawings'
import { Pen, paper } from './cartoons/Pen'
import { rect } from './kit/shapes'

/** Paper beyond the drawing on all sides. */
const sheet = rect(-2000, -2000, 5200, 4900, paper)

/** Draws the joke whole: where the frame has another shape than the sheet, more paper shows. */
export function drawCartoon(
  drawing: Cartoon['drawing'],
  seed: number,
  width: number,
  height: number,
): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 1200 900">${sheet}${drawings[drawing](new Pen(seed))}</svg>`
}
