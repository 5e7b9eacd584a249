import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { locationOf } from '../location'
import { isPdfUrl } from './isPdfUrl'
import { isExternalUrl, isOwnSiteUrl, type OwnSite } from './ownSite'
import { parseLink } from './parseLink'

/** The site's articles end in their number: "/economia/empresas/un-titulo-de-2026-345678". */
const articlePath = /-(\d{5,})\/?$/

/** The screen of the app that shows a page of the site; nothing for links that belong outside. */
export function linkLocation(text: string, site: OwnSite): string | undefined {
  const written = text.trim()
  const url = /^\/(?!\/)/.test(written) ? site.origin + written : written
  const link = parseLink(url)
  if (!link || !isOwnSiteUrl(link, site) || isExternalUrl(link, site)) return undefined
  if (isPdfUrl(url)) return locationOf('pdf-viewer-view', { url })
  const idArticle = articlePath.exec(link.path)?.[1]
  if (idArticle) return locationOf('article-detail', { idArticle })
  return locationOf('render-web-view', { url: appendWebviewFlag(url) })
}
