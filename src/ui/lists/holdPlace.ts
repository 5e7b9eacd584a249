/**
 * Brings a row back to where it stood, `hidden` points of its height above the upper edge of its list. It and everything
 * around may still find their height, also while the page is covered: the row stays there until the reader moves the
 * list, or it is let go.
 */
export function holdPlace(list: HTMLElement, row: Element, hidden: (height: number) => number): () => void {
  let settled = 0
  const settle = () => {
    if (!row.isConnected) return end()
    const { top, height } = row.getBoundingClientRect()
    list.scrollTop += top - list.getBoundingClientRect().top + hidden(height)
    settled = list.scrollTop
  }
  const onScroll = () => {
    if (Math.abs(list.scrollTop - settled) > 1) end()
  }
  const watcher = new ResizeObserver(settle)
  const end = () => {
    watcher.disconnect()
    list.removeEventListener('scroll', onScroll)
    list.style.overflowAnchor = ''
  }
  // The browser's own way of keeping a place would look like the reader's hand.
  list.style.overflowAnchor = 'none'
  settle()
  list.addEventListener('scroll', onScroll)
  for (const each of list.children) watcher.observe(each)
  return end
}
