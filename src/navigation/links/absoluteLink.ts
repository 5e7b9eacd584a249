import { stripAmpPath } from './contentIds'
import { bareHost, matchesOwnSiteHost, type OwnSite } from './ownSite'
import { decodeText, type Link, parseLink } from './parseLink'

const ownScheme = /^kovarelo:/i

/** Whether this link is the app's to open at all. Others come back from a sign-in, and somebody waits for them. */
export function isForApp(text: string): boolean {
  return ownScheme.test(text) || /^https?:/i.test(text)
}

/**
 * A link in the one form that all rules can read: the address of a web page. Links are written in many ways: whole,
 * encoded, without "https:", as a path of the site, or with the app's own scheme. Nothing for other schemes.
 */
export function absoluteLink(written: string, site: OwnSite): Link | undefined {
  const link = wholeLink(written.trim(), site)
  return link && matchesOwnSiteHost(link.host, site) ? (parseLink(plainAddress(link.text)) ?? link) : link
}

/** The page itself: without blanks that were copied along, and not its version for slow phones. */
function plainAddress(text: string): string {
  const [, origin = '', path = '', rest = ''] = /^([^/?#]*\/\/[^/?#]*)([^?#]*)(.*)$/s.exec(text) ?? []
  const written = path.replace(/(?:%20)+$/, '')
  const isVersion = /^\/amp\/|.\/amp\/?$/i.test(written)
  return origin + (isVersion ? stripAmpPath(written) : written) + rest
}

function wholeLink(text: string, site: OwnSite): Link | undefined {
  if (text === '' || /\s/.test(text)) return undefined
  if (/^https?:\/\//i.test(text)) return parseLink(text)
  const decoded = decodeText(text) ?? text
  if (/^https?:\/\//i.test(decoded)) return parseLink(decoded)

  const { protocol } = new URL(site.origin)
  if (ownScheme.test(text)) {
    // "kovarelo://app/login" and "kovarelo://login" are the same; "/app/articulo/" is where the site has articles by number.
    const rest = text.replace(/^kovarelo:\/*(?:app(?!\/+articulo\/)(?=[/?#]|$))?\/*/i, '')
    return parseLink(namesHost(rest, site) ? `${protocol}//${rest}` : `${site.origin}/${rest}`)
  }
  if (/^[/\\]{2}/.test(text)) return parseLink(protocol + text)
  if (/^[/?]/.test(text)) return parseLink(`${site.origin}/${text.replace(/^\//, '')}`)
  if (namesHost(text, site)) return parseLink(`${protocol}//${text}`)
  // "economia/un-plan-90817": the menu writes its sections like this, and so do people.
  return /^[^/?#:.@\\]+\/./.test(text) ? parseLink(`${site.origin}/${text}`) : undefined
}

/** "www.kovarelo.example/economia", as people write it. */
function namesHost(text: string, site: OwnSite): boolean {
  const host = /^[^/?#:@\\]*/.exec(text)?.[0] ?? ''
  return host.includes('.') && matchesOwnSiteHost(bareHost(host), site)
}
