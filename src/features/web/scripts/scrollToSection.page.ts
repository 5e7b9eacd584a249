import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { plainText } from './plainText'

const wordsOf = (text: string) =>
  plainText(text)
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '')

/** Shows a part of the long page of the specials. The site's ids and its links don't always spell it alike. */
export default function scrollToSection({ section }: { section: string }): void {
  const place =
    document.getElementById(section) ??
    [...document.querySelectorAll('[id]')].find(({ id }) => wordsOf(id) === wordsOf(section))
  const hash = `#${encodeURIComponent(section)}`
  if (place) place.scrollIntoView({ behavior: prefersCalm() ? 'instant' : 'smooth', block: 'start' })
  // Until the page is readable, iPhones ask the app about it, which comes here again.
  else if (location.hash !== hash) location.replace(hash)
}
