import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

/** Letters in a frame that can't grow: their size doesn't follow the one that the reader has chosen for all pages. */
export function fixedLetters(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const flat = StyleSheet.flatten(style) ?? {}
  const inPixels = (size: number | undefined) => size && (`${size}px` as unknown as number)
  return { ...flat, fontSize: inPixels(flat.fontSize), lineHeight: inPixels(flat.lineHeight) }
}
