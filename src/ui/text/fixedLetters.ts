import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

/**
 * Letters in a frame that can't grow, or only `most` times as large: from there on their size doesn't follow the one that
 * the reader has chosen for all pages.
 */
export function fixedLetters(style: StyleProp<TextStyle>, most?: number): StyleProp<TextStyle> {
  const flat = StyleSheet.flatten(style) ?? {}
  const limited = (size: number | undefined) =>
    size && ((most ? `min(${size / 16}rem, ${size * most}px)` : `${size}px`) as unknown as number)
  return { ...flat, fontSize: limited(flat.fontSize), lineHeight: limited(flat.lineHeight) }
}
