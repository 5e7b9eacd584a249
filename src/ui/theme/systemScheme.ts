import { Appearance } from 'react-native'
import type { ThemeMode } from './ThemeProvider'

export const systemIsDark = () => Appearance.getColorScheme() === 'dark'

/** What the browser draws itself follows the colours of the page: see `paintPage`. */
export function chooseScheme(_mode: ThemeMode) {}

/** Calls back when the phone turns light or dark. */
export function followSystemScheme(listener: (isDark: boolean) => void) {
  const subscription = Appearance.addChangeListener(({ colorScheme }) => listener(colorScheme === 'dark'))
  return () => subscription.remove()
}
