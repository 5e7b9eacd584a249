import { type RefObject, useCallback, useEffect, useRef, useState } from 'react'
import type { ViewInstance } from 'react-native'
import { useIsUncovered } from '@/navigation/RouterScope'
import type { AdsDesk } from './AdsDesk'
import type { AppPresence } from './AdsMemoryGuardConfig'
import { BannerAdSlot, type SlotParameters } from './BannerAdSlot'
import { useAppPresence } from './useAppPresence'
import { useVisibleFraction } from './useVisibleFraction'

/** A slot that lives as long as its component and hears what happens to it. */
export function useBannerAdSlot(
  desk: AdsDesk,
  room: RefObject<ViewInstance | null>,
  { adUnitId, deferLoad }: SlotParameters,
) {
  const isUncovered = useIsUncovered()
  const living = useRef<BannerAdSlot>(undefined)
  const [slot, setSlot] = useState<BannerAdSlot>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: later parameters are handed to the living slot below
  useEffect(() => {
    const made = new BannerAdSlot(desk, { adUnitId, deferLoad })
    living.current = made
    setSlot(made)
    made.attemptLoad()
    return () => made.unmount()
  }, [desk])

  useEffect(() => living.current?.parametersChanged({ adUnitId, deferLoad }), [adUnitId, deferLoad])

  const onVisible = useCallback((fraction: number) => living.current?.visibilityChanged(fraction), [])
  const onPresence = useCallback((presence: AppPresence) => living.current?.presenceChanged(presence), [])
  const onPressure = useCallback(() => living.current?.releaseForPressure(), [])
  useVisibleFraction(room, desk.guard.enabled && isUncovered, onVisible)
  useEffect(() => {
    if (!isUncovered) onVisible(0)
  }, [isUncovered, onVisible])
  useAppPresence(onPresence, onPressure)
  return slot
}
