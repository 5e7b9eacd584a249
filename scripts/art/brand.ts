import { join } from 'node:path'
import { logoOutline } from '../../src/ui/brand/logoOutline'
import { Typeface } from './Typeface'

const headline = new Typeface(join(__dirname, '..', '..', 'assets', 'fonts', 'PublicoHeadline-ExtraBold.ttf'))
const navy = '#002241'

/** The first letter of the paper's name, `share` of the field high and centred by eye. */
function initial(field: number, share: number, color: string): string {
  // Capitals of this face are 0.695 of their size high.
  const size = (field * share) / 0.695
  const x = (field - headline.width('K', size)) / 2
  return `<path d="${headline.outline('K', x, (field + field * share) / 2, size)}" fill="${color}"/>`
}

const field = (size: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">${content}</svg>`

const ground = (size: number, corner = 0) =>
  `<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#0B5891"/><stop offset="0.62" stop-color="${navy}"/></linearGradient></defs><rect width="${size}" height="${size}"${corner ? ` rx="${corner}"` : ''} fill="url(#ground)"/>`

/** Phones cut the corners themselves. */
export const appIcon = (size: number) => field(size, ground(size) + initial(size, 0.54, '#FFFFFF'))

/** For phones that lay the letter over a ground of their own and cut both to any shape. */
export const layeredIcon = (size: number) => field(size, initial(size, 0.34, '#FFFFFF'))
export const iconGround = (size: number) => field(size, ground(size))

/** Nothing that matters may stand in the outer tenth, which some phones cut off. */
export const maskableIcon = (size: number) => field(size, ground(size) + initial(size, 0.42, '#FFFFFF'))

/** Beside the clock of Android phones, which paint the shape in a colour of their own. */
export const notificationIcon = field(96, initial(96, 0.66, '#FFFFFF'))

export const favicon = field(64, ground(64, 14) + initial(64, 0.6, '#FFFFFF'))

/** The paper's name, as the phone shows it while the app is loaded. */
export function launchPicture(width: number, color: string): string {
  const height = Math.round(width / logoOutline.aspectRatio)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${logoOutline.viewBox}"><path d="${logoOutline.path}" fill="${color}"/></svg>`
}
