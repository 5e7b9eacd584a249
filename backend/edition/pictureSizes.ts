import type { PictureSpec } from '../content/types'
import type { Size } from './Addresses'

/** The widths in which the app and the site ask for pictures, and the shapes of their frames, width by height. */
const usualWidths = [180, 300, 360, 400, 480, 600, 640, 720, 800, 900, 960, 1200, 1600, 2048]
const eighths = Array.from({ length: 38 }, (_, index) => (index + 3) / 8)
const usualShapes = [9 / 16, 6 / 5, 9 / 7, 4 / 3, 8 / 5, 16 / 9, ...eighths]

/** Whoever wants another size has made it up. They get their picture after everybody else, and it isn't kept. */
export const isUsual = ({ width, height }: Size) =>
  usualWidths.includes(width) && usualShapes.some((shape) => Math.abs(width / shape - height) <= 1)

/** Wide enough for a phone's full width in its dense pixels; a list's cards need less. */
export const pictureSizes = {
  lead: (picture: PictureSpec): Size =>
    picture.upright ? { width: 900, height: 1200 } : { width: 1200, height: 675 },
  card: (picture: PictureSpec): Size =>
    picture.upright ? { width: 600, height: 800 } : { width: 800, height: 450 },
  shortVideo: { width: 720, height: 1280 },
  cartoon: { width: 900, height: 700 },
  shopSign: { width: 400, height: 300 },
  poster: { width: 600, height: 500 },
}
