import { setStatusBarStyle } from 'expo-status-bar'
import { createContext, useContext, useEffect } from 'react'
import { Platform } from 'react-native'
import { useIsUncovered } from '../RouterScope'

/** iOS asks the screen on top for the colour of clock and battery. */
export const DarkHeadContext = createContext((_isDark: boolean) => {})

const tellPhone = (isDark: boolean) => setStatusBarStyle(isDark ? 'light' : 'dark')

/** For what lies black over a page, up to clock and battery: they stand out from it. */
export function useDarkHead(isDarkBelow: boolean) {
  const tellScreen = useContext(DarkHeadContext)
  const tell = Platform.OS === 'ios' ? tellScreen : tellPhone
  const isNews = useIsUncovered() && !isDarkBelow
  useEffect(() => {
    if (!isNews) return
    tell(true)
    return () => tell(false)
  }, [isNews, tell])
}
