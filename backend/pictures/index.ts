export { drawCartoon } from './drawCartoon'
export { drawPicture } from './drawPicture'
export { drawPortrait } from './drawPortrait'
export { drawStreets } from './drawStreets'
