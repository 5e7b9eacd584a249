import { useEffect } from 'react'
import { BackHandler } from 'react-native'

/** Hears the phone's back button. Whoever came last is asked first; `false` passes it on, and at last leaves the app. */
export function useBackButton(onBack: () => boolean) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', onBack)
    return () => subscription.remove()
  }, [onBack])
}
