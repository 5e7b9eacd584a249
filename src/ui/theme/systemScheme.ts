import { Appearance } from 'react-native'

export const systemIsDark = () => Appearance.getColorScheme() === 'dark'

/** Calls back when the phone turns light or dark. */
export function followSystemScheme(listener: (isDark: boolean) => void) {
  const subscription = Appearance.addChangeListener(({ colorScheme }) => listener(colorScheme === 'dark'))
  return () => subscription.remove()
}
