import { createContext, useContext } from 'react'
import { type ScaledSize, useWindowDimensions } from 'react-native'
import { tabletWidth } from './theme'

/** For pages that keep the size of the screen while the screen itself is turned. */
export const KeptScreenSize = createContext<Pick<ScaledSize, 'width' | 'height'> | undefined>(undefined)

function useSize() {
  const size = useWindowDimensions()
  return useContext(KeptScreenSize) ?? size
}

/** Below it bars would leave too little of the page: a phone on its side, a window enlarged four times. */
const lowest = 500

/** Size and kind of the screen; a square one counts as upright. */
export function useScreen() {
  const { width, height } = useSize()
  const isTablet = width >= tabletWidth
  const isLandscape = width > height
  return {
    width,
    height,
    shortestSide: Math.min(width, height),
    isTablet,
    isLandscape,
    /** Whatever can scrolls away. */
    isLow: height < lowest,
    isLandscapeTablet: isTablet && isLandscape,
  }
}

export const useIsLow = () => useSize().height < lowest

/** In a low window bars stand beside the page. A narrow one, as of readers who enlarge pages, would keep no width for it. */
export function useBarsAtSide() {
  const { width, height } = useSize()
  return height < Math.min(lowest, width * 1.3)
}

export function useIsTablet() {
  return useSize().width >= tabletWidth
}
