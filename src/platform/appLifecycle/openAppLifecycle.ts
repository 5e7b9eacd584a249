import { AppState } from 'react-native'
import type { AppLifecycle } from './AppLifecycle'

/** The same on phones and in the browser, where the visible tab is the foreground. */
export function openAppLifecycle(): AppLifecycle {
  return {
    get isInForeground() {
      return (AppState.currentState ?? 'active') === 'active'
    },

    subscribe(listener) {
      const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'))
      return () => subscription?.remove()
    },
  }
}
