import { useCallback, useEffect, useRef, useState } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { placesOfVisit } from '@/ui/lists/placesOfVisit'

type OnScroll = (top: number) => void

/** A page begins where the reader was in it before the browser loaded everything again. */
export function useKeptTop(onScroll?: OnScroll): { startsAt?: number; onScroll?: OnScroll } {
  const { key } = usePage().entry
  const [startsAt] = useState(() => placesOfVisit.of(key)?.offset)
  const top = useRef(startsAt ?? 0)
  useEffect(
    () =>
      placesOfVisit.beforeReload(() =>
        placesOfVisit.keep(key, top.current > 0 ? { row: '', offset: top.current } : undefined),
      ),
    [key],
  )
  const note = useCallback(
    (now: number) => {
      top.current = now
      onScroll?.(now)
    },
    [onScroll],
  )
  return { startsAt, onScroll: note }
}
