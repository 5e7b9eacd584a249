import { Dimensions } from 'react-native'

export const phone = { width: 390, height: 844 }
export const tablet = { width: 820, height: 1180 }
export const tabletSideways = { width: 1180, height: 820 }

/**
 * The app's window takes this size: on another device, or because the reader turns theirs. `fontScale` is how much larger
 * they want letters, `scale` how many pixels make a point.
 */
export function turnTo(size: typeof phone & { fontScale?: number; scale?: number }) {
  const window = { scale: 3, fontScale: 1, ...size }
  Dimensions.set({ window, screen: window })
}
