import type { Entry } from '../Router'

/** Pages that lie in one frame, or a single page that fills the screen. */
interface Layer {
  /** Stands for the whole layer where the layers are stacked. */
  entry: Entry
  pages: readonly Entry[]
  isFramed: boolean
}

/** Neighbouring pages of the main frame share one, so that its bars stay where they are. */
export function layersOf(pages: readonly Entry[]): Layer[] {
  const layers: Layer[] = []
  for (const page of pages) {
    const isFramed = page.route.frame !== undefined
    const below = layers.at(-1)
    if (isFramed && below?.isFramed) layers[layers.length - 1] = { ...below, pages: [...below.pages, page] }
    else {
      const key = isFramed ? (below ? `frame ${page.key}` : 'frame') : page.key
      layers.push({ entry: { ...page, key }, pages: [page], isFramed })
    }
  }
  return layers
}
