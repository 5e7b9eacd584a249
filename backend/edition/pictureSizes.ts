import type { PictureSpec } from '../content/types'
import type { Size } from './Addresses'

/** All widths in which the app and the site ask for pictures. Who wants another has made it up. */
const usualWidths = [180, 300, 360, 400, 480, 600, 640, 720, 800, 900, 960, 1200, 1600, 2048]
export const isUsual = ({ width }: Size) => usualWidths.includes(width)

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
