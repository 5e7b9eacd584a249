/**
 * Does some work when nothing more urgent is left to do, but not later than `patience` milliseconds from now.
 * The returned function calls it off.
 */
export function whenIdle(work: () => void, patience = 300): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, 16)
    return () => clearTimeout(timer)
  }
  const request = requestIdleCallback(work, { timeout: patience })
  return () => cancelIdleCallback(request)
}
