import {
  inlineSvgCssClasses,
  stripUnsupportedSvgImages,
  withBareReferences,
  withoutStrangeBlends,
  withViewBox,
} from './svgMarkup'

/** The drawing behind an address, cleaned up for our renderer; nothing when it cannot be had. */
export async function fetchSvgMarkup(url: string, request = fetch): Promise<string | undefined> {
  try {
    const headers = { Accept: 'image/svg+xml,text/xml,application/xml;q=0.9,*/*;q=0.8' }
    const response = await request(url, { headers })
    if (response.status !== 200) return undefined
    const svg = withBareReferences(stripUnsupportedSvgImages(await response.text()))
    return withoutStrangeBlends(withViewBox(inlineSvgCssClasses(svg)))
  } catch {
    return undefined
  }
}
