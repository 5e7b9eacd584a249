import { type RefObject, useEffect, useState } from 'react'
import { AppState, type AppStateStatus, Platform, type ViewInstance } from 'react-native'
import { useIsUncovered } from '@/navigation/RouterScope'
import { useVisibleFraction } from '@/ui/lists/useVisibleFraction'
import type { BannerAdPlaceProps } from './BannerAdPlace'
import { type AppPresence, BannerAdSlot } from './BannerAdSlot'

/** A browser only hides a page; it goes on living. */
const presenceOf = (state: AppStateStatus): AppPresence => {
  if (state === 'active') return 'resumed'
  if (state === 'inactive') return 'inactive'
  return Platform.OS === 'web' ? 'hidden' : 'paused'
}

/** A slot that lives as long as its component and hears what happens to it. */
export function useBannerAdSlot(
  room: RefObject<ViewInstance | null>,
  { desk, adUnitId, deferLoad }: BannerAdPlaceProps,
) {
  const isUncovered = useIsUncovered()
  const [slot, setSlot] = useState<BannerAdSlot>()

  useEffect(() => {
    const made = new BannerAdSlot(desk, adUnitId, deferLoad)
    setSlot(made)
    made.attemptLoad()
    const listeners = [
      AppState.addEventListener('change', (state) => made.presenceChanged(presenceOf(state))),
    ]
    // Browsers have no such warning.
    if (Platform.OS !== 'web')
      listeners.push(AppState.addEventListener('memoryWarning', made.releaseForPressure))
    return () => {
      for (const listener of listeners) listener?.remove()
      made.unmount()
    }
  }, [desk, adUnitId, deferLoad])

  useVisibleFraction(room, desk.guard.enabled && isUncovered ? slot?.visibilityChanged : undefined)
  useEffect(() => {
    if (!isUncovered) slot?.visibilityChanged(0)
  }, [slot, isUncovered])
  return slot
}
