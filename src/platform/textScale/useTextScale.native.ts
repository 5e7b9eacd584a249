import { useWindowDimensions } from 'react-native'

/** How much larger than usual the reader has asked the phone to write. */
export const useTextScale = () => useWindowDimensions().fontScale
