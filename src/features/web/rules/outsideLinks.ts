import { bareHost, isOrIsBelow } from '@/navigation/links/ownSite'
import { decodeText, isWebLink, parseLink } from '@/navigation/links/parseLink'

/** Apps that show their own links better than any web page could, by their schemes and web addresses. */
const platforms: Record<string, { schemes: string[]; domains: string[] }> = {
  whatsapp: { schemes: ['whatsapp'], domains: ['wa.me', 'whatsapp.com'] },
  x: { schemes: ['twitter', 'x'], domains: ['x.com', 'twitter.com'] },
  facebook: {
    schemes: ['facebook', 'fb', 'fb-messenger'],
    domains: ['facebook.com', 'fb.com', 'fb.watch', 'messenger.com', 'm.me'],
  },
  instagram: { schemes: ['instagram'], domains: ['instagram.com'] },
  threads: { schemes: ['threads', 'barcelona'], domains: ['threads.net', 'threads.com'] },
  linkedin: { schemes: ['linkedin'], domains: ['linkedin.com'] },
  tiktok: { schemes: ['tiktok'], domains: ['tiktok.com'] },
  telegram: { schemes: ['telegram', 'tg'], domains: ['t.me', 'telegram.me', 'telegram.org'] },
  reddit: { schemes: ['reddit'], domains: ['reddit.com'] },
  pinterest: { schemes: ['pinterest'], domains: ['pinterest.com'] },
  snapchat: { schemes: ['snapchat'], domains: ['snapchat.com'] },
}

/** The phone, mail, maps and app stores. */
const specialSchemes = 'mailto tel sms smsto mms mmsto geo market itms-apps maps waze'.split(' ')

/** Parameters in which sharing services carry the address that they lead to. */
const redirectParameters = new Set(
  'next redirect redirect_uri redirect_url return_url continue continue_url target target_url url u link href'.split(
    ' ',
  ),
)

/** Which app a link is for: "whatsapp", "x", "mailto" …; "" for links of the web. */
function ownPlatformKey(address: string): string {
  const link = parseLink(address)
  if (!link) return ''
  if (specialSchemes.includes(link.scheme)) return link.scheme
  const isFor = ({ schemes, domains }: { schemes: string[]; domains: string[] }) =>
    schemes.includes(link.scheme) ||
    (isWebLink(link) && domains.some((domain) => isOrIsBelow(bareHost(link.host), domain)))
  return Object.entries(platforms).find(([, platform]) => isFor(platform))?.[0] ?? ''
}

/** The link for another app that an address carries in one of its parameters; "" without one. */
export function extractRedirectTarget(address: string): string {
  for (const [name, written] of parseLink(address)?.query ?? []) {
    if (!redirectParameters.has(name.toLowerCase())) continue
    const value = written.trim()
    const target = [value, decodeText(value)?.trim() ?? ''].find(
      (each) => each !== '' && each !== address && ownPlatformKey(each) !== '',
    )
    if (target) return target
  }
  return ''
}

export function externalPlatformKey(address: string): string {
  return ownPlatformKey(address) || ownPlatformKey(extractRedirectTarget(address))
}

/** What another app is asked to open: the link itself, or the one that it carries. */
export function externalTarget(address: string): string {
  return ownPlatformKey(address) ? address : extractRedirectTarget(address) || address
}

export interface OutsideOpening {
  address: string
  at: number
}

const repeatAfter = 2_000

/** The page and the web view both report a tap, and readers tap twice: the same app opens once. */
export function isRepeatedExternalLaunch(address: string, at: number, last: OutsideOpening | undefined) {
  if (!last || at - last.at > repeatAfter) return false
  const key = externalPlatformKey(address)
  return last.address === address || (key in platforms && externalPlatformKey(last.address) === key)
}
