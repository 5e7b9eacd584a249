import { tellApp } from '@/ui/webPage/page/callHandler'
import { isPlainClick } from '@/ui/webPage/page/isPlainClick'

const results = '.c-article--lateral'

/** The app opens what the reader has found, and the search stays behind it as it was. */
export default function searchResults(): void {
  addEventListener(
    'click',
    (event) => {
      if (!isPlainClick(event)) return
      const result = (event.target as Element | null)?.closest?.(results)
      const url = result?.querySelector<HTMLAnchorElement>('a[href]')?.href
      if (!result || !url) return
      const type = result.getAttribute('data-tipocontenido') ?? ''
      const title = result.querySelector('h2, h3, .title')?.textContent?.trim() ?? ''
      event.preventDefault()
      event.stopPropagation()
      tellApp('onTapArticle', { type, url, title })
    },
    true,
  )
}
