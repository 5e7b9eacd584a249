import { useEffect, useRef } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useIsOnTop } from '@/navigation/useIsOnTop'

/**
 * For an answer that the page goes on with. A link may have led the reader away meanwhile: then it waits until they are
 * back, and is forgotten with the page.
 */
export function useWhenBack(): (goOn: () => void) => void {
  const { isActive } = usePage()
  const isOnTop = useIsOnTop()
  const waiting = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isActive) return
    waiting.current?.()
    waiting.current = undefined
  }, [isActive])
  return (goOn) => {
    if (isOnTop()) goOn()
    else waiting.current = goOn
  }
}
