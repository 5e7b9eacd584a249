import { useWindowDimensions } from 'react-native'
import { tabletWidth } from './theme'

/** Size and kind of the screen; a square one counts as upright. */
export function useScreen() {
  const { width, height } = useWindowDimensions()
  const isTablet = width >= tabletWidth
  const isLandscape = width > height
  return {
    width,
    height,
    shortestSide: Math.min(width, height),
    isTablet,
    isLandscape,
    isLandscapeTablet: isTablet && isLandscape,
  }
}

export function useIsTablet() {
  return useWindowDimensions().width >= tabletWidth
}
