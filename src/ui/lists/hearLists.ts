/** Tells of each long list that moves, whenever it was made. Answers with the way to end it. */
export function hearLists(onMove: (list: HTMLElement) => void): () => void {
  const onScroll = ({ target }: Event) => {
    if (target instanceof HTMLElement && target.dataset.list !== undefined) onMove(target)
  }
  const how = { capture: true, passive: true }
  addEventListener('scroll', onScroll, how)
  // The reader may have been quicker than the code that listens.
  for (const list of document.querySelectorAll<HTMLElement>('[data-list]')) onMove(list)
  return () => removeEventListener('scroll', onScroll, how)
}
