import { PixelRatio, Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native'

/**
 * Phones see to it by `allowFontScaling` and `maxFontSizeMultiplier`. But Android's lines go on growing where its letters
 * have stopped: `lineHeight` in `TextAttributeProps.kt`.
 */
export function fixedLetters(style: StyleProp<TextStyle>, most?: number): StyleProp<TextStyle> {
  const scale = PixelRatio.getFontScale()
  const { lineHeight } = StyleSheet.flatten(style) ?? {}
  const isTooHigh = Platform.OS === 'android' && most && scale > most && lineHeight
  return isTooHigh ? [style, { lineHeight: (lineHeight * most) / scale }] : style
}
