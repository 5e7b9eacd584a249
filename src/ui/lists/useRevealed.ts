import { useEffect, useRef } from 'react'
import type { ViewInstance } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { elementOf } from '@/platform/pageElement/elementOf'
import { useFootRoom } from '@/ui/layout/FootRoom'

/** For what a reader opens in a list: it comes into sight if it lies below the screen. */
export function useRevealed(isOpen: boolean) {
  const view = useRef<ViewInstance>(null)
  const footRoom = useFootRoom()
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it opens
  useEffect(() => {
    if (!isOpen) return
    const element = elementOf(view.current!)
    element.style.scrollMarginBottom = `${footRoom}px`
    element.scrollIntoView({ block: 'nearest', behavior: prefersCalm() ? 'instant' : 'smooth' })
  }, [isOpen])
  return view
}
