import { type DependencyList, useEffect } from 'react'
import { loadsUnseen } from '@/platform/appLifecycle/loadsUnseen'
import { openAppLifecycle } from '@/platform/appLifecycle/openAppLifecycle'
import { useIsUncovered } from './RouterScope'

const lifecycle = openAppLifecycle()

/**
 * Does it whenever the reader is here: this page has come on top, or the app woke while it was there. Apps live for
 * days, so that is the time to ask for what has aged; what is still fresh has to know that itself.
 */
export function useWhenHere(act: () => unknown, dependencies: DependencyList) {
  const isUncovered = useIsUncovered()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the linter looks at them where this is called
  useEffect(() => {
    if (!isUncovered) return
    if (loadsUnseen || lifecycle.isInForeground) act()
    return lifecycle.subscribe((isInForeground) => isInForeground && act())
  }, [isUncovered, ...dependencies])
}
