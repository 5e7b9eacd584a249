import type { TextStyle } from 'react-native'

/** Browsers can keep a single word from standing alone in the last line of a headline. */
export const evenLines = { textWrapStyle: 'balance' } as TextStyle
