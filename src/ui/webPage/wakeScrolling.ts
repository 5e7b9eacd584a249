/**
 * Chromium never scrolls a page that was laid out while a dialog lay over it, until the page's frame has had another
 * height for a moment.
 */
export function wakeScrolling(frame: HTMLElement): () => void {
  const wake = () => {
    frame.style.height = 'calc(100% - 1px)'
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        frame.style.height = '100%'
      }),
    )
  }
  // Closing is told to the dialog alone.
  document.addEventListener('close', wake, true)
  return () => document.removeEventListener('close', wake, true)
}
