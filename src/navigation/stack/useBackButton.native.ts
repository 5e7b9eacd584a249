import { createContext, useContext, useEffect, useRef } from 'react'
import { BackHandler } from 'react-native'
import { forgetTap } from '@/platform/secondTap/guardTap.native'
import { useIsUncovered } from '../RouterScope'

type OnBack = () => boolean

const passOn = () => false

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
 * Hears the phone's back button, unless another page lies above. Whoever came last is asked first; `false` passes it
 * on, and at last leaves the app. A page that `leadsElsewhere` than to the page below is asked by a swipe as well.
 */
export function useBackButton(onBack: OnBack, leadsElsewhere = false) {
  const isUncovered = useIsUncovered()
  // Whoever changes their mind keeps their place in the row.
  const ask = useRef(onBack)
  ask.current = isUncovered ? onBack : passOn
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      forgetTap()
      return ask.current()
    })
    return () => subscription.remove()
  }, [])
  useOwnWay(leadsElsewhere ? onBack : undefined)
}
