import type { TextStyle } from 'react-native'

export type FontFamily = 'IBMPlexSans' | 'PublicoHeadline' | 'NotoSerif'
export type FontWeight = 400 | 500 | 600 | 700 | 800

const behind: Record<FontFamily, string> = {
  IBMPlexSans: 'IBMPlexSans, system-ui, sans-serif',
  PublicoHeadline: 'PublicoHeadline, Georgia, serif',
  NotoSerif: 'NotoSerif, Georgia, serif',
}

/** In the browser a family has all its weights; the style sheet of the page names the files. */
export function font(family: FontFamily, weight: FontWeight = 400, italic = false): TextStyle {
  return { fontFamily: behind[family], fontWeight: `${weight}`, ...(italic && { fontStyle: 'italic' }) }
}

export async function loadFonts() {}
