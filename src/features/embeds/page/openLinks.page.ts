import { tellApp } from '@/ui/webPage/page/callHandler'

/** A page in a closed frame can't be followed from outside: it tells which link was touched. */
export default function openLinks(): void {
  document.addEventListener('click', (event) => {
    const link = (event.target as Element).closest?.<HTMLAnchorElement>('a[href]')
    const written = link?.getAttribute('href') ?? ''
    if (!link || written === '' || event.defaultPrevented) return
    event.preventDefault()
    if (written.startsWith('#')) {
      const place = document.getElementById(decodeURIComponent(written.slice(1)))
      return place?.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
    }
    tellApp('openEmbedLink', link.href)
  })
}
