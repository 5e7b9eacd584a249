import { Appearance, AppState } from 'react-native'
import type { ThemeMode } from './ThemeProvider'

export const systemIsDark = () => Appearance.getColorScheme() === 'dark'

let chosen: 'auto' | 'light' | 'dark' = 'auto'

/** Keyboard, menus, share sheet, clock and battery follow the reader's choice, as do pages of the site. */
export function chooseScheme(mode: ThemeMode) {
  const scheme = mode === 'system' ? 'auto' : mode
  if (scheme === chosen) return
  chosen = scheme
  Appearance.setColorScheme(scheme)
}

/** Calls back when the phone turns light or dark, also when it has done so while the app slept or had no window. */
export function followSystemScheme(listener: (isDark: boolean) => void) {
  const look = () => {
    // A new window doesn't know the reader's choice yet. And the toolkit looks again: it only remembers what it was told.
    Appearance.setColorScheme(chosen)
    listener(systemIsDark())
  }
  look()
  const change = Appearance.addChangeListener(({ colorScheme }) => listener(colorScheme === 'dark'))
  const comeBack = AppState.addEventListener('change', (state) => state === 'active' && look())
  return () => {
    change.remove()
    comeBack.remove()
  }
}
