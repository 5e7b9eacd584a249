import { useEffect, useRef } from 'react'
import type { ViewInstance } from 'react-native'
import { focusListener } from '@/platform/screenReader/focusListener'
import { pressedControl } from '@/platform/screenReader/pressedControl.native'
import { openLayers } from './openLayers'

/** By then a layer is out of the way, and the phone has chosen a place by itself. */
const wayOut = 300

/** Readers who listen find themselves, after a layer is gone, at the control that led to it. */
export function useListenersPlace(isWanted: boolean, isCovered: boolean) {
  const control = useRef<ViewInstance>(undefined)
  const covered = useRef(isCovered)
  covered.current = isCovered
  useEffect(() => {
    if (isWanted) control.current = pressedControl()
  }, [isWanted])

  const isOpen = isWanted && !isCovered
  useEffect(() => {
    if (!isOpen) return
    const layersBelow = openLayers.count++
    return () => {
      openLayers.count--
      setTimeout(() => {
        // What one leads to may already have opened the next.
        const isSeen = !covered.current && openLayers.count === layersBelow
        if (control.current && isSeen) focusListener(control.current)
      }, wayOut)
    }
  }, [isOpen])
}
