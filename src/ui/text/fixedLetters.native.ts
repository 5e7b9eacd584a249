import type { StyleProp, TextStyle } from 'react-native'

/** Phones see to it by `allowFontScaling`. */
export const fixedLetters = (style: StyleProp<TextStyle>) => style
