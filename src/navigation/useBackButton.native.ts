import { useEffect } from 'react'
import { BackHandler } from 'react-native'
import type { Router } from './Router'

/** The phone's back button goes one page back; where nothing lies behind, it leaves the app. */
export function useBackButton(router: Router) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (router.isAtStart) return false
      router.back()
      return true
    })
    return () => subscription.remove()
  }, [router])
}
