import { useLayoutEffect, useRef } from 'react'
import type { ViewInstance } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/**
 * Readers who move by keyboard or hear the page find themselves inside the new page, and on their way back where
 * they left the old one. A focus outside of the pages, in a tab bar, stays there.
 */
export function useKeptFocus(isActive: boolean, isFirstPage: boolean) {
  const room = useRef<ViewInstance>(null)
  const left = useRef<HTMLElement>(undefined)
  const isNew = useRef(true)

  useLayoutEffect(() => {
    // The page that the app opens with needs no help: the browser begins there anyway.
    const isOpening = isNew.current && isFirstPage
    isNew.current = false
    if (isOpening) return
    const page = elementOf(room.current!)
    const focused = document.activeElement
    if (isActive) {
      const isLost = !focused || focused === document.body || focused.closest('[aria-hidden="true"]')
      if (isLost) (left.current?.isConnected ? left.current : page).focus({ preventScroll: true })
    } else if (focused instanceof HTMLElement && focused !== page && page.contains(focused))
      left.current = focused
  }, [isActive, isFirstPage])

  return room
}
