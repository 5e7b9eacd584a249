import { setStatusBarStyle } from 'expo-status-bar'
import { useEffect, useSyncExternalStore } from 'react'

let isPageDark = false
let isUnderDark = false
const screens = new Set<() => void>()

/** Android has one colour for clock and battery, whichever page is there. */
export function matchHead(isDark: boolean) {
  isPageDark = isDark
  setStatusBarStyle(isPageDark || isUnderDark ? 'light' : 'dark')
}

/** iOS asks the screen on top for it, whatever lies over that: the screen looks here. */
export const useIsUnderDark = () => useSyncExternalStore(follow, () => isUnderDark)

function follow(screen: () => void) {
  screens.add(screen)
  return () => void screens.delete(screen)
}

/** For what lies dark over a page, up to clock and battery: they stand out from it. */
export function useDarkHead() {
  useEffect(() => {
    const cover = (isThere: boolean) => {
      isUnderDark = isThere
      matchHead(isPageDark)
      for (const look of screens) look()
    }
    cover(true)
    return () => cover(false)
  }, [])
}
