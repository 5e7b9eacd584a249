/**
 * What a reader couldn't read of the page in sight: words in pieces, words cut off by their frame or covered by
 * something else, buttons that no scrolling brings into the window, and a page that is wider than that. Runs in the page.
 */
export function unreadable(): string[] {
  const found = new Set<string>()
  const { clientWidth, clientHeight, scrollWidth } = document.documentElement
  if (scrollWidth > clientWidth + 1)
    found.add(`The page is ${scrollWidth} wide in a window of ${clientWidth}`)

  const isHeard = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true })
  /** The part of the window in which an element can be seen at all: lists and strips hide the rest. */
  const windowOf = (element: Element) => {
    const room = { left: 0, top: 0, right: clientWidth, bottom: clientHeight }
    for (let at = element.parentElement; at; at = at.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(at)
      if (!/auto|scroll/.test(overflowX + overflowY)) continue
      const { left, top, right, bottom } = at.getBoundingClientRect()
      Object.assign(room, {
        left: Math.max(room.left, left),
        top: Math.max(room.top, top),
        right: Math.min(room.right, right),
        bottom: Math.min(room.bottom, bottom),
      })
    }
    return room
  }

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    const element = text.parentElement!
    const words = text.textContent!.trim()
    if (words === '' || element.closest('script, style, noscript') || !isHeard(element)) continue
    const range = document.createRange()
    range.selectNodeContents(text)
    const place = range.getBoundingClientRect()
    const room = windowOf(element)
    const isInSight =
      place.width > 1 &&
      place.height > 1 &&
      place.left >= room.left - 1 &&
      place.right <= room.right + 1 &&
      place.top >= room.top - 1 &&
      place.bottom <= room.bottom + 1
    if (!isInSight) continue

    // Long words may be divided with a hyphen, and after one of their own.
    for (const { 0: word, index } of text.textContent!.matchAll(/[\p{L}\d]{2,14}%?/gu)) {
      range.setStart(text, index)
      range.setEnd(text, index + word.length)
      // In Safari a line's first word has an empty place on the line before as well.
      const places = [...range.getClientRects()].filter(({ width }) => width > 0)
      const lines = new Set(places.map(({ top }) => Math.round(top)))
      if (lines.size > 1) found.add(`In pieces: ${word} (${words.slice(0, 60)})`)
    }

    for (let at: Element | null = element; at && at !== document.body; at = at.parentElement) {
      const { overflowX, overflowY, webkitLineClamp, textOverflow } = getComputedStyle(at)
      if (/auto|scroll/.test(overflowX + overflowY)) break
      if (overflowX !== 'hidden' && overflowY !== 'hidden' && overflowX !== 'clip') continue
      // Summaries end with an ellipsis where their room does.
      if (webkitLineClamp !== 'none' || textOverflow === 'ellipsis') break
      const frame = at.getBoundingClientRect()
      // For those who listen only.
      if (frame.width < 4 || frame.height < 4) break
      const isCut =
        place.top < frame.top - 3 ||
        place.bottom > frame.bottom + 3 ||
        place.left < frame.left - 3 ||
        place.right > frame.right + 3
      if (isCut) found.add(`Cut off: ${words.slice(0, 60)}`)
    }

    range.selectNodeContents(text)
    const [line] = range.getClientRects()
    const over = line && document.elementFromPoint(line.left + line.width / 2, line.top + line.height / 2)
    // What lets fingers through, such as a mark on a picture, isn't found there: its frame is.
    if (over && !over.contains(element) && !element.contains(over)) {
      const shared = element.closest('a, button, [role]')
      if (!shared?.contains(over)) found.add(`Covered: ${words.slice(0, 60)}`)
    }
  }
  for (const button of document.querySelectorAll('a[href], button, input, textarea, [role="button"]')) {
    const { top, width, height } = button.getBoundingClientRect()
    const middle = top + height / 2
    if ((middle > 0 && middle < clientHeight) || width < 4 || height < 4 || !isHeard(button)) continue
    let at = button.parentElement
    while (at && !(/auto|scroll/.test(getComputedStyle(at).overflowY) && at.scrollHeight > at.clientHeight))
      at = at.parentElement
    if (!at) found.add(`Out of reach: ${(button.ariaLabel ?? button.textContent).slice(0, 60)}`)
  }
  return [...found]
}
