import type { StyleProp, TextStyle } from 'react-native'

/** Phones see to it by `allowFontScaling` and `maxFontSizeMultiplier`. */
export const fixedLetters = (style: StyleProp<TextStyle>, _most?: number) => style
