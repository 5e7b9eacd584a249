import { PixelRatio, Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { grownLine } from '@/platform/textScale/growLines'

/**
 * Phones see to it by `allowFontScaling` and `maxFontSizeMultiplier`. But Android's lines go on growing where its letters
 * have stopped: `lineHeight` in `TextAttributeProps.kt`, and `growLines`.
 */
export function fixedLetters(style: StyleProp<TextStyle>, most?: number): StyleProp<TextStyle> {
  const scale = PixelRatio.getFontScale()
  const { lineHeight } = StyleSheet.flatten(style) ?? {}
  if (Platform.OS !== 'android' || !lineHeight || scale <= (most ?? 1)) return style
  const growth = most ? scale / most : grownLine(lineHeight) / lineHeight
  return [style, { lineHeight: lineHeight / growth }]
}
