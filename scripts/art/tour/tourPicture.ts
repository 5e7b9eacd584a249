import type { Mood } from '../../../backend/content/types'
import { finish } from '../../../backend/pictures/finish'
import { Sketch } from '../../../backend/pictures/kit/Sketch'
import { rect } from '../../../backend/pictures/kit/shapes'

export interface TourScene {
  mood: Mood
  /** Phones show about 480 columns of the stage around this one. */
  middle: number
  /** What matters stands between y 0 and 400: below it lie the texts. */
  draw: (s: Sketch) => string
}

/** The window on the stage: upright for phones, sideways for tablets. */
const formats = {
  upright: { view: (middle: number) => `${middle - 351} -166 702 1248`, width: 1080, height: 1920 },
  sideways: { view: () => '0 -110 1600 1000', width: 1920, height: 1200 },
}

const navy = '#002241'

export function drawTourPicture({ mood, middle, draw }: TourScene, format: keyof typeof formats): string {
  const s = new Sketch({ scene: 'city-skyline', mood, upright: format === 'upright' }, 11)
  const { view, width, height } = formats[format]
  const dusk = s.gradient([
    [0, navy, 0],
    [0.5, navy, 0.62],
    [1, navy, 0.94],
  ])
  const content = draw(s) + finish(s, false) + rect(-40, 330, 1680, 760, dusk)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view(middle)}"><defs>${s.defs}</defs>${content}</svg>`
}
