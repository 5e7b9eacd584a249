const windows = 'iframe, object, embed'

/** The frames of others in a page of the site, also those in its own frames. */
function strangersIn(page: Document): HTMLElement[] {
  return [...page.querySelectorAll<HTMLIFrameElement>(windows)].flatMap((frame) =>
    frame.contentDocument ? strangersIn(frame.contentDocument) : [frame],
  )
}

/**
 * Takes the charts and advertisements of others out of a page of the site. No style could keep them from the keyboard:
 * a frame within a frame can take the focus even where nothing is drawn. The returned function puts them back, where
 * they begin anew.
 */
export function setStrangersAside(frame: HTMLIFrameElement): () => void {
  const places = new Map<HTMLElement, HTMLElement>()
  const watcher = new MutationObserver(() => clear())
  const clear = () => {
    if (!frame.contentDocument) return
    for (const stranger of strangersIn(frame.contentDocument)) {
      const { width, height } = stranger.getBoundingClientRect()
      const place = stranger.ownerDocument.createElement('span')
      // What the page shows below stays where the reader has left it.
      place.style.cssText = `display:inline-block;width:${width}px;height:${height}px`
      stranger.replaceWith(place)
      places.set(stranger, place)
    }
  }
  const begin = () => {
    clear()
    watcher.disconnect()
    if (frame.contentDocument) watcher.observe(frame.contentDocument, { childList: true, subtree: true })
  }
  begin()
  frame.addEventListener('pagestart', begin)
  frame.addEventListener('load', begin)
  return () => {
    frame.removeEventListener('pagestart', begin)
    frame.removeEventListener('load', begin)
    watcher.disconnect()
    for (const [stranger, place] of places) place.replaceWith(stranger)
  }
}
