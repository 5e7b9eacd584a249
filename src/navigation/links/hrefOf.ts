import { isRefusedAddress } from '@/platform/openAddress/isRefusedAddress'
import type { OwnSite } from './ownSite'
import { parseLink } from './parseLink'
import { spelledOut } from './spelledOut'

/**
 * The address of a link as a browser shows and copies it. A page of the site goes by its path: there the app opens it
 * again, whatever host it is served from.
 */
export function hrefOf(written: string, site: Pick<OwnSite, 'origin'>): string | undefined {
  const text = spelledOut(written)
  const link = text === '' || isRefusedAddress(written) ? undefined : parseLink(text)
  if (!link) return undefined
  if (link.scheme !== '' && link.scheme !== 'http' && link.scheme !== 'https') return link.text
  try {
    const url = new URL(text, `${site.origin}/`)
    if (url.origin !== site.origin) return url.href
    // Inside the app pages come without the site's own head and foot; by themselves they need them.
    const query = url.search
      .slice(1)
      .split('&')
      .filter((part) => part !== '' && part !== 'webview')
    return `${url.pathname}${query.length > 0 ? `?${query.join('&')}` : ''}${url.hash}`
  } catch {
    return undefined
  }
}
