import { type RefObject, useEffect, useRef } from 'react'
import type { ViewInstance } from 'react-native'

type Target = RefObject<ViewInstance | null>

/** The same bar may stand on two pages: the page that came last lies on top. */
const targets = new Map<string, readonly Target[]>()

/**
 * Names something that hints can point at: `<View ref={useCoachMarkTarget('news-bar')} collapsable={false}>`, since
 * Android doesn't draw views that only hold others. Without a name it is none.
 */
export function useCoachMarkTarget(name: string | undefined): Target {
  const target = useRef<ViewInstance>(null)
  useEffect(() => {
    if (name === undefined) return
    const others = () => (targets.get(name) ?? []).filter((other) => other !== target)
    targets.set(name, [...others(), target])
    return () => void targets.set(name, others())
  }, [name])
  return target
}

export const viewNamed = (name: string): ViewInstance | undefined =>
  targets.get(name)?.at(-1)?.current ?? undefined
