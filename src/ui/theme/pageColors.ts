import { flushSync } from 'react-dom'
import type { Theme } from './theme'

/** What the browser itself draws: the ground behind the page, its scroll bars and its own top bar. */
export function paintPage({ isDark, roles }: Theme) {
  const { style } = document.documentElement
  style.colorScheme = isDark ? 'dark' : 'light'
  style.setProperty('--accent', roles.accent)
  style.setProperty('--ground', roles.background)
  style.setProperty('--scrim', roles.scrim)
  document.body.style.backgroundColor = roles.background
  for (const bar of document.querySelectorAll('meta[name="theme-color"]')) {
    bar.setAttribute('content', roles.background)
  }
}

/** Goes from one theme to the other without a jump. */
export function crossFade(change: () => void) {
  if (!document.startViewTransition || document.hidden) return change()
  const transition = document.startViewTransition(() => flushSync(change))
  // The browser gives a fade up when the reader leaves; the change itself is made all the same.
  transition.ready.catch(() => {})
}
