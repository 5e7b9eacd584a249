import { isOrIsBelow } from '@/navigation/links/ownSite'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'

/** Who sends readers without saying so. */
const referrers: readonly (readonly [domain: string, source: string, medium: string])[] = [
  ['google.com', 'google', 'organic'],
  ['bing.com', 'bing', 'organic'],
  ['facebook.com', 'facebook', 'social'],
  ['twitter.com', 'twitter', 'social'],
  ['instagram.com', 'instagram', 'social'],
  ['linkedin.com', 'linkedin', 'social'],
  ['t.co', 'twitter', 'social'],
  ['youtube.com', 'youtube', 'social'],
]

/** Which campaign a notification belongs to, as its address tells. */
export function buildPushAttribution(url: string): Record<`attribution_${string}`, string> {
  const link = parseLink(url)
  const query = link?.query ?? new URLSearchParams()
  const [source, medium] = [query.get('utm_source'), query.get('utm_medium')]
  if (source !== null && medium !== null) {
    const campaign = query.get('utm_campaign')
    return attribution(source, medium, campaign ?? '', query.get('utm_term'), query.get('utm_content'))
  }
  if (query.has('gclid')) return attribution('google', 'cpc')
  if (query.has('fbclid')) return attribution('facebook', 'paid_social')
  if (!link || !isWebLink(link)) return attribution()
  const referrer = referrers.find(([domain]) => isOrIsBelow(link.host, domain))
  return referrer ? attribution(referrer[1], referrer[2]) : attribution(link.host, 'referral')
}

function attribution(
  source = '',
  medium = '',
  campaign = '',
  term: string | null = '',
  content: string | null = '',
) {
  return {
    attribution_source: source || 'direct',
    attribution_medium: medium || 'none',
    attribution_campaign: campaign || 'not_set',
    attribution_term: term ?? '',
    attribution_content: content ?? '',
  }
}
