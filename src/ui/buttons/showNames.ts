/**
 * Buttons that are an icon only tell their name to a mouse that rests on them: browsers show a `title` then. It goes with the
 * mouse, and with a press, after which the button may do something else. Answers with the way to end it.
 */
export function showNames(): () => void {
  const end = new AbortController()
  let named: Element | undefined
  const forget = () => named?.removeAttribute('title')
  const show = ({ target, pointerType }: PointerEvent) => {
    forget()
    const button = pointerType === 'mouse' && (target as Element).closest('button[aria-label]')
    if (!button || button.textContent || !button.querySelector('svg') || button.querySelector('img')) return
    named = button
    button.setAttribute('title', button.getAttribute('aria-label')!)
    // Screen readers would say it once more.
    button.setAttribute('aria-description', '')
  }
  document.addEventListener('pointerover', show, end)
  // Layers keep clicks to themselves.
  document.addEventListener('click', forget, { signal: end.signal, capture: true })
  return () => end.abort()
}
