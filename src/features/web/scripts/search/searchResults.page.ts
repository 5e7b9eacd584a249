import { callHandler } from '@/ui/webPage/page/callHandler'

const results = '.c-article--lateral'

/** A result that is an article opens in the app; the search stays behind it as it was. */
export default function searchResults(): void {
  addEventListener(
    'click',
    (event) => {
      const result = (event.target as Element | null)?.closest?.(results)
      const url = result?.querySelector<HTMLAnchorElement>('a[href]')?.href
      if (!result || !url) return
      const type = result.getAttribute('data-tipocontenido') ?? ''
      const title = result.querySelector('h2, h3, .title')?.textContent?.trim() ?? ''
      if (type === 'Articulo') {
        event.preventDefault()
        event.stopPropagation()
      }
      void callHandler('onTapArticle', { type, url, title }).catch(() => {})
    },
    true,
  )
}
