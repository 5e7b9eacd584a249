/**
 * Browsers ask for a font once: one that was first needed without a network would stay away until the next visit.
 * The page's rules, written down anew, begin at the beginning. Answers with the way to end it.
 */
export function fetchFontsAgain(): () => void {
  const { fonts } = document
  const begin = () => {
    if (![...fonts].some(({ status }) => status === 'error')) return
    for (const style of document.querySelectorAll('style'))
      if (style.textContent?.includes('@font-face')) style.replaceWith(style.cloneNode(true))
  }
  addEventListener('online', begin)
  return () => removeEventListener('online', begin)
}
