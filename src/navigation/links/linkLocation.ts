import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { locationOf } from '../location'
import { isPdfUrl } from './isPdfUrl'
import { isExternalUrl, isOwnSiteUrl, type OwnSite } from './ownSite'
import { pageTarget } from './pageTarget'
import { parseLink } from './parseLink'

/** The site's articles have long numbers; a year at the end of an address is none. */
const isSurelyArticle = (id: string | undefined) => id !== undefined && id.length >= 5

/** The screen of the app that shows a page of the site, without asking anybody; nothing for links that belong outside. */
export function linkLocation(text: string, site: OwnSite): string | undefined {
  const written = text.trim()
  const url = /^\/(?!\/)/.test(written) ? site.origin + written : written
  const link = parseLink(url)
  if (!link || !isOwnSiteUrl(link, site) || isExternalUrl(link, site)) return undefined
  if (isPdfUrl(url)) return locationOf('pdf-viewer-view', { url })
  const { articleId } = pageTarget(link)
  if (isSurelyArticle(articleId)) return locationOf('article-detail', { idArticle: articleId! })
  return locationOf('render-web-view', { url: appendWebviewFlag(url) })
}
