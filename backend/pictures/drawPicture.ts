import { type PictureSpec, sceneNames } from '../content/types'
import { finish } from './finish'
import { Sketch } from './kit/Sketch'
import { group } from './kit/shapes'
import { scenes } from './scenes'

/** The window on the stage: wide pictures show its middle height, upright ones its middle columns. */
const windows = { wide: '0 0 1600 900', upright: '350 -150 900 1200' }

/** Draws the scene as SVG. Where `width` and `height` have another shape than the picture, its edges are cut off. */
export function drawPicture(spec: PictureSpec, width: number, height: number): string {
  const sketch = new Sketch(spec, sceneNames.indexOf(spec.scene) + 1)
  const { draw, indoors = false, lamps = false, oneWay = false } = scenes[spec.scene]
  if (indoors) sketch.goIndoors()
  if (lamps) sketch.lightLamps()
  const drawn = draw(sketch)
  const content = (oneWay ? drawn : framed(drawn, sketch.variant)) + finish(sketch, !indoors)
  const view = spec.upright ? windows.upright : windows.wide
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}" preserveAspectRatio="xMidYMid slice"><defs>${sketch.defs}</defs>${content}</svg>`
}

/** Variants differ in where the illustrator stands, too: nearer or farther off, and on either side. */
function framed(content: string, variant: number): string {
  const side = variant % 2 === 1 ? -1 : 1
  const nearness = [1, 1.15, 1.07][variant % 3] as number
  if (side === 1 && nearness === 1) return content
  const [middle, eye] = [800, 560]
  return group(
    content,
    `translate(${middle} ${eye}) scale(${side * nearness} ${nearness}) translate(${-middle} ${-eye})`,
  )
}
