import { tellApp } from '@/ui/webPage/page/callHandler'

/**
 * Links in a text without an address of its own. One to a place in it would lead to the newspaper's front page: the app
 * brings the place into sight. In a browser nobody hears of the others (`areUnheard`): the text tells which was touched.
 */
export default function openLinks({ areUnheard }: { areUnheard: boolean }): void {
  document.addEventListener('click', (event) => {
    const link = (event.target as Element).closest?.<HTMLAnchorElement>('a[href]')
    const written = link?.getAttribute('href') ?? ''
    if (!link || written === '' || event.defaultPrevented) return
    if (written.startsWith('#')) {
      event.preventDefault()
      const place = document.getElementById(decodeURIComponent(written.slice(1)))
      if (!place) return
      // Only a text that is longer than its frame scrolls in it.
      place.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
      const { top, height } = place.getBoundingClientRect()
      tellApp('showEmbedPlace', top, height)
    } else if (areUnheard) {
      event.preventDefault()
      tellApp('openEmbedLink', link.href)
    }
  })
}
