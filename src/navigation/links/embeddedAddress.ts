import { isOwnSiteUrl, type OwnSite } from './ownSite'
import { decodeText, isWebLink, parseLink } from './parseLink'

/**
 * The web address that a location carries inside its path, or nothing when it isn't one. Locations come from
 * outside too, so only web pages pass; a bare path is one of the site.
 *
 * The router has decoded the text already. Some senders encode twice: only a text that is no web address yet is
 * decoded once more, as doing it always would damage addresses within addresses.
 */
export function embeddedAddress(delivered: string, site: Pick<OwnSite, 'origin'>): string | undefined {
  const decoded = decodeText(delivered) ?? delivered
  return webAddress(delivered) ?? webAddress(decoded) ?? pageOfSite(decoded, site.origin)
}

/** The same for what anybody may have written: nothing but a page of ours. */
export function embeddedOwnPage(delivered: string, site: OwnSite): string | undefined {
  const address = embeddedAddress(delivered, site)
  const link = parseLink(address ?? '')
  return link && isOwnSiteUrl(link, site) ? address : undefined
}

function webAddress(text: string): string | undefined {
  const link = /^https?:\/\//i.test(text) ? parseLink(text) : undefined
  return link && isWebLink(link) ? text : undefined
}

function pageOfSite(path: string, origin: string): string | undefined {
  try {
    const page = new URL(path, `${origin}/`)
    return path !== '' && page.origin === new URL(origin).origin ? page.href : undefined
  } catch {
    return undefined
  }
}
