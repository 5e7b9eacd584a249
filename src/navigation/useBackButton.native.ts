import { createContext, useContext, useEffect } from 'react'
import { BackHandler } from 'react-native'

type OnBack = () => boolean

/** Tells the screen around a page who leads on when it is swiped away. */
export const OwnWayContext = createContext<((way: () => OnBack | undefined) => void) | undefined>(undefined)

export function useOwnWay(onBack: OnBack | undefined) {
  const tellScreen = useContext(OwnWayContext)
  useEffect(() => {
    if (!onBack || !tellScreen) return
    tellScreen(() => onBack)
    return () => tellScreen(() => undefined)
  }, [tellScreen, onBack])
}

/**
 * Hears the phone's back button. Whoever came last is asked first; `false` passes it on, and at last leaves the app.
 * A page that `leadsElsewhere` than to the page below is asked by a swipe as well.
 */
export function useBackButton(onBack: OnBack, leadsElsewhere = false) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', onBack)
    return () => subscription.remove()
  }, [onBack])
  useOwnWay(leadsElsewhere ? onBack : undefined)
}
