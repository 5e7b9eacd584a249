import { useSyncExternalStore } from 'react'

/** No bar of a browser takes so much of the window. */
const smallestKeyboard = 150

function listen(onChange: () => void) {
  window.visualViewport?.addEventListener('resize', onChange)
  return () => window.visualViewport?.removeEventListener('resize', onChange)
}

/** Until the window changes: browsers bring the whole page up to date for whoever asks, and every new page asks. */
let known: boolean | undefined

if (typeof window !== 'undefined')
  for (const changing of [window, window.visualViewport])
    changing?.addEventListener('resize', () => {
      known = undefined
    })

/** Browsers lay a phone's keyboard over the page; a reader who zooms in sees less of it as well. */
function isCovered(): boolean {
  if (known !== undefined) return known
  const { visualViewport: seen, innerHeight } = window
  known = seen !== null && seen.scale < 1.01 && innerHeight - seen.height > smallestKeyboard
  return known
}

/** The device's keyboard covers a part of the page. */
export const useIsTyping = () => useSyncExternalStore(listen, isCovered, () => false)
