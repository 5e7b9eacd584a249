import { useEffect } from 'react'
import { AppState, type AppStateStatus, Platform } from 'react-native'
import type { AppPresence } from './AdsMemoryGuardConfig'

/** A browser only hides a page; it goes on living. */
const presenceOf = (state: AppStateStatus): AppPresence => {
  if (state === 'active') return 'resumed'
  if (state === 'inactive') return 'inactive'
  return Platform.OS === 'web' ? 'hidden' : 'paused'
}

export function useAppPresence(onChange: (presence: AppPresence) => void, onMemoryPressure: () => void) {
  useEffect(() => {
    const subscriptions = [AppState.addEventListener('change', (state) => onChange(presenceOf(state)))]
    // Browsers have no such warning.
    if (Platform.OS !== 'web')
      subscriptions.push(AppState.addEventListener('memoryWarning', onMemoryPressure))
    return () => {
      for (const subscription of subscriptions) subscription?.remove()
    }
  }, [onChange, onMemoryPressure])
}
