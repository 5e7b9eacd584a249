import { type DependencyList, useEffect, useRef } from 'react'
import { minutes, seconds } from '@/core/time/durations'
import { openAppLifecycle } from '@/platform/appLifecycle/openAppLifecycle'
import { useIsUncovered } from './RouterScope'
import { useWhenHere } from './useWhenHere'

const lifecycle = openAppLifecycle()

/** A look at a message or an article is no departure. */
const shortLook = 10 * minutes

/**
 * `useWhenHere` for what is watched or read as a whole. It tells `visit` how much patience the reader has with something
 * newer: none when they have only looked away, little where the app wakes and they go on at once, and plenty when they come
 * from another page.
 */
export function useVisits(visit: (patience: number) => unknown, dependencies: DependencyList) {
  const isUncovered = useIsUncovered()
  const left = useRef({ at: Number.NEGATIVE_INFINITY, patience: 1 * minutes })
  useEffect(() => {
    if (!isUncovered) return
    const leave = (patience: number) => {
      left.current = { at: Date.now(), patience }
    }
    const stop = lifecycle.subscribe((isInForeground) => isInForeground || leave(1 * seconds))
    return () => {
      stop()
      leave(1 * minutes)
    }
  }, [isUncovered])
  const come = () => {
    const { at, patience } = left.current
    return visit(Date.now() - at < shortLook ? 0 : patience)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the linter looks at them where this is called
  useWhenHere(come, [isUncovered, ...dependencies])
}
