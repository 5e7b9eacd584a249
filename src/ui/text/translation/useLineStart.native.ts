import type { ViewStyle } from 'react-native'

/** Phones write every language from where their own begins. */
export const useLineStart = (): ViewStyle | undefined => undefined
