interface Wait {
  act: () => void
  patience: number
  timer?: ReturnType<typeof setTimeout>
}

interface Row {
  views: Set<Element>
  isSeen: boolean
}

const waiting = new WeakMap<Element, Wait>()
const rows = new WeakMap<Element, Row>()
// One for all: lists wait with many views at once.
let viewWatcher: IntersectionObserver | undefined
let rowWatcher: IntersectionObserver | undefined

/**
 * Does something once the reader sees a view, and has seen it for `patience` milliseconds without a break. Called off
 * with the returned function.
 */
export function whenSeen(view: unknown, act: () => void, patience = 0): () => void {
  const element = view as Element | null
  if (!element) return () => {}
  let stopWatching = () => {}
  const stop = () => {
    stopWatching()
    clearTimeout(waiting.get(element)?.timer)
    waiting.delete(element)
  }
  const actOnce = () => {
    stop()
    act()
  }
  waiting.set(element, { act: actOnce, patience })
  stopWatching = watch(element)
  return stop
}

/** Each view that is watched costs every frame while a list moves: of rows out of sight only the rows are. */
function watch(view: Element): () => void {
  viewWatcher ??= new IntersectionObserver((changes) => {
    for (const { target, isIntersecting } of changes) lookAt(target, isIntersecting)
  })
  const place = view.closest('[data-row]')
  if (!place) {
    viewWatcher.observe(view)
    return () => viewWatcher!.unobserve(view)
  }
  const row = rows.get(place) ?? { views: new Set(), isSeen: false }
  rows.set(place, row)
  row.views.add(view)
  if (row.isSeen) viewWatcher.observe(view)
  rowWatcher ??= new IntersectionObserver((changes) => {
    for (const { target, isIntersecting } of changes) lookAtRow(rows.get(target), isIntersecting)
  })
  rowWatcher.observe(place)
  return () => {
    viewWatcher!.unobserve(view)
    row.views.delete(view)
    if (row.views.size > 0) return
    rowWatcher!.unobserve(place)
    row.isSeen = false
  }
}

function lookAtRow(row: Row | undefined, isSeen: boolean) {
  if (!row) return
  row.isSeen = isSeen
  for (const view of row.views) {
    if (isSeen) viewWatcher!.observe(view)
    else {
      viewWatcher!.unobserve(view)
      lookAt(view, false)
    }
  }
}

function lookAt(view: Element, isSeen: boolean) {
  const wait = waiting.get(view)
  if (!wait) return
  clearTimeout(wait.timer)
  if (isSeen && wait.patience === 0) wait.act()
  else if (isSeen) wait.timer = setTimeout(wait.act, wait.patience)
}
