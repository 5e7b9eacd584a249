import { Platform, type TextStyle } from 'react-native'
import type { FontFamily, FontWeight } from './fontNames'

/** Built into the app, each under the name of its file. */
type FontFile =
  | `IBMPlexSans-${'Regular' | 'Italic' | 'Medium' | 'SemiBold' | 'Bold'}`
  | `PublicoHeadline-${'Regular' | 'Italic' | 'Bold' | 'ExtraBold'}`
  | `NotoSerif-${'Regular' | 'Italic' | 'MediumItalic' | 'Bold' | 'ExtraBold'}`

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
  return {
    fontFamily: file,
    // iOS looks for the family behind the name, and takes its upright cut unless it is told otherwise.
    ...(italic && Platform.OS === 'ios' && { fontStyle: 'italic' }),
    // Android brings the lines of large letters closer together, and would cut off what no longer fits in.
    ...(family === 'PublicoHeadline' && Platform.OS === 'android' && { overflow: 'visible' }),
  }
}

/** Phones have all letters from the start. */ export function prepareReadingFont() {}
