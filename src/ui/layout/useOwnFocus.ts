import { useLayoutEffect, useRef } from 'react'
import type { ViewInstance } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/**
 * For what opens in the middle of a page, `<View ref={useOwnFocus(close)} tabIndex={-1}>`: readers at a keyboard find
 * themselves inside, Escape closes it, and afterwards they are back where they were. If that is gone, they are at the control
 * with the id `origin`.
 */
export function useOwnFocus(onEscape: () => void, origin?: string) {
  const view = useRef<ViewInstance>(null)
  const close = useRef(onEscape)
  close.current = onEscape
  useLayoutEffect(() => {
    const element = elementOf(view.current!)
    const before = document.activeElement
    element.focus({ preventScroll: true })
    const onKey = (event: KeyboardEvent) => event.key === 'Escape' && close.current()
    element.addEventListener('keydown', onKey)
    return () => {
      element.removeEventListener('keydown', onKey)
      if (!element.contains(document.activeElement)) return
      // What is on its way out is gone as well.
      const isLost = !before?.isConnected || before === document.body || before.closest('[aria-hidden=true]')
      const control = isLost ? document.getElementById(origin ?? '') : before
      if (control instanceof HTMLElement) control.focus({ preventScroll: true })
    }
  }, [origin])
  return view
}
