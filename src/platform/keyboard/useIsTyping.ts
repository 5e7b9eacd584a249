import { useSyncExternalStore } from 'react'

/** No bar of a browser takes so much of the window. */
const smallestKeyboard = 150

function listen(onChange: () => void) {
  window.visualViewport?.addEventListener('resize', onChange)
  return () => window.visualViewport?.removeEventListener('resize', onChange)
}

/** Browsers lay a phone's keyboard over the page; a reader who zooms in sees less of it as well. */
function isCovered(): boolean {
  const { visualViewport: seen, innerHeight } = window
  return seen !== null && seen.scale < 1.01 && innerHeight - seen.height > smallestKeyboard
}

/** The device's keyboard covers a part of the page. */
export const useIsTyping = () => useSyncExternalStore(listen, isCovered, () => false)
