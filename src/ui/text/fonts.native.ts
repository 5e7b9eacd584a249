import { loadAsync } from 'expo-font'
import type { TextStyle } from 'react-native'
import type { FontFamily, FontWeight } from './fontNames'

export type { FontFamily } from './fontNames'

const files = {
  'IBMPlexSans-Regular': require('../../../assets/fonts/IBMPlexSans-Regular.ttf'),
  'IBMPlexSans-Italic': require('../../../assets/fonts/IBMPlexSans-Italic.ttf'),
  'IBMPlexSans-Medium': require('../../../assets/fonts/IBMPlexSans-Medium.ttf'),
  'IBMPlexSans-SemiBold': require('../../../assets/fonts/IBMPlexSans-SemiBold.ttf'),
  'IBMPlexSans-Bold': require('../../../assets/fonts/IBMPlexSans-Bold.ttf'),
  'PublicoHeadline-Italic': require('../../../assets/fonts/PublicoHeadline-Italic.ttf'),
  'PublicoHeadline-Regular': require('../../../assets/fonts/PublicoHeadline-Regular.ttf'),
  'PublicoHeadline-Bold': require('../../../assets/fonts/PublicoHeadline-Bold.ttf'),
  'PublicoHeadline-ExtraBold': require('../../../assets/fonts/PublicoHeadline-ExtraBold.ttf'),
  'NotoSerif-Regular': require('../../../assets/fonts/NotoSerif-Regular.ttf'),
  'NotoSerif-Italic': require('../../../assets/fonts/NotoSerif-Italic.ttf'),
  'NotoSerif-MediumItalic': require('../../../assets/fonts/NotoSerif-MediumItalic.ttf'),
  'NotoSerif-Bold': require('../../../assets/fonts/NotoSerif-Bold.ttf'),
  'NotoSerif-ExtraBold': require('../../../assets/fonts/NotoSerif-ExtraBold.ttf'),
}
type FontFile = keyof typeof files

/** The cut of each family that comes nearest to a weight: phones know files, not weights. */
const cuts: Record<FontFamily, { upright: [FontWeight, FontFile][]; italic: [FontWeight, FontFile][] }> = {
  IBMPlexSans: {
    upright: [
      [400, 'IBMPlexSans-Regular'],
      [500, 'IBMPlexSans-Medium'],
      [600, 'IBMPlexSans-SemiBold'],
      [700, 'IBMPlexSans-Bold'],
    ],
    italic: [[400, 'IBMPlexSans-Italic']],
  },
  PublicoHeadline: {
    upright: [
      [400, 'PublicoHeadline-Regular'],
      [700, 'PublicoHeadline-Bold'],
      [800, 'PublicoHeadline-ExtraBold'],
    ],
    italic: [[400, 'PublicoHeadline-Italic']],
  },
  NotoSerif: {
    upright: [
      [400, 'NotoSerif-Regular'],
      [700, 'NotoSerif-Bold'],
      [800, 'NotoSerif-ExtraBold'],
    ],
    italic: [
      [400, 'NotoSerif-Italic'],
      [500, 'NotoSerif-MediumItalic'],
    ],
  },
}

export function font(family: FontFamily, weight: FontWeight = 400, italic = false): TextStyle {
  const choices = italic ? cuts[family].italic : cuts[family].upright
  const [, file] = choices.reduce((best, cut) =>
    Math.abs(cut[0] - weight) < Math.abs(best[0] - weight) ? cut : best,
  )
  return { fontFamily: file }
}

export async function loadFonts() {
  await loadAsync(files)
}

/** Phones have all letters from the start. */
export function prepareReadingFont() {}
