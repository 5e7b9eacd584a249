import type { TextStyle } from 'react-native'
import type { FontFamily, FontWeight } from './fontNames'

const behind: Record<FontFamily, string> = {
  IBMPlexSans: 'IBMPlexSans, system-ui, sans-serif',
  PublicoHeadline: 'PublicoHeadline, Georgia, serif',
  NotoSerif: 'NotoSerif, Georgia, serif',
}

/** In the browser a family has all its weights; the style sheet of the page names the files. */
export function font(family: FontFamily, weight: FontWeight = 400, italic = false): TextStyle {
  return { fontFamily: behind[family], fontWeight: `${weight}`, ...(italic && { fontStyle: 'italic' }) }
}

/** Fetches the letters of long texts before the first one is opened, so that its lines don't break anew. */
export function prepareReadingFont() {
  document.fonts.load('18px PublicoHeadline').catch(() => {})
}
