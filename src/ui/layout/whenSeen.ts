interface Wait {
  act: () => void
  patience: number
  timer?: ReturnType<typeof setTimeout>
}

const waiting = new WeakMap<Element, Wait>()
// One for all: lists wait with many views at once.
let watcher: IntersectionObserver | undefined

/**
 * Does something once the reader sees a view, and has seen it for `patience` milliseconds without a break. Called off
 * with the returned function.
 */
export function whenSeen(view: unknown, act: () => void, patience = 0): () => void {
  const element = view as Element | null
  if (!element) return () => {}
  watcher ??= new IntersectionObserver((changes) => {
    for (const { target, isIntersecting } of changes) {
      const wait = waiting.get(target)
      if (!wait) continue
      clearTimeout(wait.timer)
      if (isIntersecting && wait.patience === 0) wait.act()
      else if (isIntersecting) wait.timer = setTimeout(wait.act, wait.patience)
    }
  })
  const stop = () => {
    watcher?.unobserve(element)
    clearTimeout(waiting.get(element)?.timer)
    waiting.delete(element)
  }
  const actOnce = () => {
    stop()
    act()
  }
  waiting.set(element, { act: actOnce, patience })
  watcher.observe(element)
  return stop
}
