import { setStatusBarStyle } from 'expo-status-bar'
import { useEffect, useSyncExternalStore } from 'react'

let isPageDark = false
/** So many dark things lie over the page: one may come while another is still on its way out. */
let covers = 0
const screens = new Set<() => void>()

/** Android has one colour for clock and battery, whichever page is there. */
export function matchHead(isDark: boolean) {
  isPageDark = isDark
  setStatusBarStyle(isPageDark || covers > 0 ? 'light' : 'dark')
}

/** iOS asks the screen on top for it, whatever lies over that: the screen looks here. */
export const useIsUnderDark = () => useSyncExternalStore(follow, () => covers > 0)

function follow(screen: () => void) {
  screens.add(screen)
  return () => void screens.delete(screen)
}

/** For what lies dark over a page, up to clock and battery: they stand out from it. */
export function useDarkHead() {
  useEffect(() => {
    const cover = (by: 1 | -1) => {
      covers += by
      matchHead(isPageDark)
      for (const look of screens) look()
    }
    cover(1)
    return () => cover(-1)
  }, [])
}
