import { tellApp } from '@/ui/webPage/page/callHandler'
import { placeNamed } from '@/ui/webPage/page/placeNamed'
import { touchedLink } from '@/ui/webPage/page/touchedLink'

/** As long as a tap counts, and a text needs at most to get its full height. */
const growsWithin = 5_000

interface Options {
  /** In a browser nobody hears of links that lead elsewhere: the page tells which was touched. */
  areUnheard: boolean
  /** The page has an address of its own, and may want to know which of its places that names. */
  hasAddress?: boolean
}

/**
 * Links in a piece that stands in full height. One to a place in it would move nothing, and from a text without an address
 * lead to the newspaper's front page: the app brings the place into sight.
 */
export default function openLinks({ areUnheard, hasAddress = false }: Options): void {
  document.addEventListener('click', (event) => {
    const link = touchedLink(event)
    const written = link?.getAttribute('href') ?? ''
    if (!link || written === '' || event.defaultPrevented || link.protocol === 'javascript:') return
    if (written.startsWith('#')) {
      if (!hasAddress) event.preventDefault()
      const place = placeNamed(written.slice(1))
      if (place) show(place)
    } else if (areUnheard) {
      event.preventDefault()
      tellApp('openEmbedLink', link.href)
    }
  })
}

let stopFollowing = () => {}

/** In a frame that isn't as high as its text yet, the place lies elsewhere than it will: it is shown anew as the frame grows. */
function show(place: Element) {
  stopFollowing()
  const tell = () => {
    // Only a text that is longer than its frame scrolls in it.
    place.scrollIntoView({ behavior: 'instant', block: 'nearest' })
    const { top, height } = place.getBoundingClientRect()
    tellApp('showEmbedPlace', top, height)
    if (document.documentElement.scrollHeight <= innerHeight) stopFollowing()
  }
  const timer = setTimeout(() => stopFollowing(), growsWithin)
  stopFollowing = () => {
    clearTimeout(timer)
    removeEventListener('resize', tell)
  }
  addEventListener('resize', tell)
  tell()
}
