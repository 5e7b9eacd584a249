import { AppState } from 'react-native'
import type { DeviceLifecycle } from './AppLifecycle'

/** The same on phones and in the browser, where the visible tab is the foreground. */
export function openAppLifecycle(): DeviceLifecycle {
  return {
    get isInForeground() {
      return (AppState.currentState ?? 'active') === 'active'
    },

    get state() {
      if (this.isInForeground) return 'resumed'
      return AppState.currentState === 'inactive' ? 'inactive' : 'paused'
    },

    subscribe(listener) {
      const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'))
      return () => subscription?.remove()
    },
  }
}
