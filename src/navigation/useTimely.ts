import { useSyncExternalStore } from 'react'
import { minutes } from '@/core/time/durations'
import { openAppLifecycle } from '@/platform/appLifecycle/openAppLifecycle'
import { useIsUncovered } from './RouterScope'

type Look = () => void

const lifecycle = openAppLifecycle()
/** All that is on the page on top and tells the time. */
const looks = new Set<Look>()
let rest = () => {}

const lookAtClock = () => {
  if (lifecycle.isInForeground) for (const look of looks) look()
}

function follow(look: Look) {
  if (looks.size === 0) {
    const timer = setInterval(lookAtClock, minutes)
    const ignore = lifecycle.subscribe(lookAtClock)
    rest = () => {
      clearInterval(timer)
      ignore()
    }
  }
  looks.add(look)
  return () => {
    looks.delete(look)
    if (looks.size === 0) rest()
  }
}

const nobodyLooks = () => () => {}

/**
 * What is true at this time, "Hace 5 min" say, for as long as somebody sees it: apps live for days. Draws only what has
 * changed, so `tell` gives a text or a number.
 */
export function useTimely<Told extends string | number | undefined>(tell: (now: number) => Told): Told {
  const told = () => tell(Date.now())
  return useSyncExternalStore(useIsUncovered() ? follow : nobodyLooks, told, told)
}
