/**
 * Browsers open a link at the Enter key only when it is one of their own; ours lead to a place in the app. The same
 * key must do the same. Answers with the way to end it.
 */
export function openLinksByKey(): () => void {
  const onKeyDown = (event: KeyboardEvent) => {
    const link = event.target
    const isPlainEnter =
      event.key === 'Enter' && !event.repeat && !event.altKey && !event.ctrlKey && !event.metaKey
    if (!isPlainEnter || !(link instanceof HTMLElement)) return
    if (link.getAttribute('role') !== 'link' || link instanceof HTMLAnchorElement) return
    event.preventDefault()
    link.click()
  }
  // On the way down: the links themselves let no key pass.
  document.addEventListener('keydown', onKeyDown, true)
  return () => document.removeEventListener('keydown', onKeyDown, true)
}
