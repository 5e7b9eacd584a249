/** Lists that are held at a place. */
export const held = new WeakMap<HTMLElement, { again: () => unknown; end: () => void }>()

/** For whoever has changed the rows of a list: true if it is still held at a place, which then counts. */
export const holdAgain = (list: HTMLElement) => held.get(list)?.again()

/**
 * Brings a row back to where it stood, `hidden` points of its height above the upper edge of its list. It and everything
 * around may still find their height, also while the page is covered: the row stays there until the reader moves the
 * list, or it is let go.
 */
export function holdPlace(list: HTMLElement, row: Element, hidden: (height: number) => number): () => void {
  held.get(list)?.end()
  const { dataset } = row as HTMLElement
  const { landmark } = dataset
  let settled = 0
  const settle = () => {
    // It may tell another story by now.
    if (!row.isConnected || dataset.landmark !== landmark) return end()
    const { top, height } = row.getBoundingClientRect()
    list.scrollTop += top - list.getBoundingClientRect().top + hidden(height)
    settled = list.scrollTop
    return true
  }
  const onScroll = () => {
    // A list that has become too low for its place has moved by itself.
    const expected = Math.min(settled, list.scrollHeight - list.clientHeight)
    if (Math.abs(list.scrollTop - expected) > 1) end()
  }
  const watcher = new ResizeObserver(settle)
  const again = () => {
    for (const each of list.children) watcher.observe(each)
    return settle()
  }
  const end = () => {
    // Another place may be held by now.
    if (held.get(list)?.end !== end) return
    watcher.disconnect()
    list.removeEventListener('scroll', onScroll)
    list.style.overflowAnchor = ''
    held.delete(list)
  }
  // The browser's own way of keeping a place would look like the reader's hand.
  list.style.overflowAnchor = 'none'
  list.addEventListener('scroll', onScroll)
  held.set(list, { again, end })
  again()
  return end
}
