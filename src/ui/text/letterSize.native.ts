import { PixelRatio, useWindowDimensions } from 'react-native'

/** How much larger than usual the reader wants all letters. */
export const useLetterScale = () => useWindowDimensions().fontScale

/** A length that grows with the letters, for boxes that must hold words. */
export const letterLength = (length: number) => length * PixelRatio.getFontScale()
