import { type DependencyList, useEffect, useRef } from 'react'
import { minutes, seconds } from '@/core/time/durations'
import { openAppLifecycle } from '@/platform/appLifecycle/openAppLifecycle'
import { useIsUncovered } from './RouterScope'
import { useWhenHere } from './useWhenHere'

const lifecycle = openAppLifecycle()

/** A look at a message or an article is no departure. */
const shortLook = 10 * minutes
/** A notification that wakes the app leads its reader on within this time: they have not been here again. */
const glance = 10 * seconds

/**
 * `useWhenHere` for what is watched or read as a whole. It tells `visit` how much patience the reader has with something
 * newer: none when they have only looked away, little where the app wakes and they go on at once, and plenty when they come
 * from another page.
 */
export function useVisits(visit: (patience: number) => unknown, dependencies: DependencyList) {
  const isUncovered = useIsUncovered()
  const left = useRef({ at: Number.NEGATIVE_INFINITY, patience: 1 * minutes })
  /** When they last left after more than a glance. */
  const stayedUntil = useRef(Number.NEGATIVE_INFINITY)
  useEffect(() => {
    if (!isUncovered) return
    const asleep = Number.POSITIVE_INFINITY
    let staysFrom = lifecycle.isInForeground ? 0 : asleep
    const leave = () => {
      if (Date.now() >= staysFrom) stayedUntil.current = Date.now()
      staysFrom = asleep
    }
    const stop = lifecycle.subscribe((isInForeground) => {
      const now = Date.now()
      if (isInForeground) staysFrom = now - stayedUntil.current < shortLook ? now : now + glance
      else {
        leave()
        left.current = { at: now, patience: 1 * seconds }
      }
    })
    return () => {
      stop()
      leave()
      left.current = { at: stayedUntil.current, patience: 1 * minutes }
    }
  }, [isUncovered])
  const come = () => {
    const { at, patience } = left.current
    return visit(Date.now() - at < shortLook ? 0 : patience)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the linter looks at them where this is called
  useWhenHere(come, [isUncovered, ...dependencies])
}
