import { isClubLink, isOrIsBelow, type OwnSite, ownHostOf } from './ownSite'
import { parseLink } from './parseLink'

/** What comes with a notification. */
type Payload = Readonly<Record<string, unknown>>

const linkKeys = ['launchUrl', 'redirectUrl', 'url', 'targetUrl']
const idKeys = ['idNoticia', 'urlArticleId', 'id']

export function payloadTargetUrl(payload: Payload): string | undefined {
  return linkKeys
    .map((key) => payload[key])
    .find((value): value is string => typeof value === 'string' && value !== '')
}

export function isClubNotificationPayload(payload: Payload, site: OwnSite): boolean {
  return payload.isClubBrisala === true || isClubLink(payloadTargetUrl(payload), site)
}

export function articleIdFromPayload(payload: Payload, site: OwnSite): number | undefined {
  if (isClubNotificationPayload(payload, site)) return undefined
  return namedArticleId(payload, site) ?? articleIdFromLink(payloadTargetUrl(payload), site)
}

/** The article that it names itself. A number in its link may be anything: "/especiales/mundial-2026". */
export function namedArticleId(payload: Payload, site: OwnSite): number | undefined {
  if (isClubLink(payloadTargetUrl(payload), site)) return undefined
  return idKeys.map((key) => integerOf(payload[key])).find(Boolean)
}

function integerOf(value: unknown): number | undefined {
  if (typeof value === 'number' && Number.isFinite(value)) return Math.trunc(value)
  const text = typeof value === 'string' ? value.trim() : ''
  return /^[+-]?\d+$/.test(text) ? Number(text) : lastOf(longNumbers, text)
}

const longNumbers = /\d{4,}/g
/** Specials and elections have a year in their addresses. */
const longerThanYears = /\d{5,}/g

function lastOf(numbers: RegExp, text: string): number | undefined {
  const id = text.match(numbers)?.at(-1)
  return id === undefined ? undefined : Number(id)
}

/** The last long number of one of the site's addresses: ".../titulo-de-2026-345678" is article 345678. */
export function articleIdFromLink(text: string | undefined, site: OwnSite): number | undefined {
  if (!text || isClubLink(text, site)) return undefined
  const link = parseLink(text)
  if (link?.host && !isOrIsBelow(ownHostOf(link, site), site.siteDomain)) return undefined
  return lastOf(longerThanYears, link?.path ?? text)
}
