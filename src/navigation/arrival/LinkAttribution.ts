import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { log } from '@/core/diagnostics/log'
import { parseLink } from '../links/parseLink'

type Data = Readonly<Record<string, unknown>>

/** What the newspaper's own messages say of their campaign, and what the address says. */
const fields = {
  source: ['attribution_source', 'utm_source', 'direct'],
  medium: ['attribution_medium', 'utm_medium', 'none'],
  campaign: ['attribution_campaign', 'utm_campaign', 'not_set'],
  term: ['attribution_term', 'utm_term', ''],
  content: ['attribution_content', 'utm_content', ''],
} as const

/** Tells the analytics services who sent the reader. Nobody waits for it, and no failure reaches a caller. */
export class LinkAttribution {
  constructor(private readonly analytics: Pick<AnalyticsService, 'logEvent' | 'logLanding'>) {}

  trackLinkAttribution(url: string, additionalData: Data = {}) {
    this.trackLanding(url)
    this.trackCampaign(url, additionalData)
  }

  /** The page that a link leads to, where it doesn't tell of itself. */
  trackLanding(url: string) {
    this.analytics.logLanding(url)
  }

  trackCampaign(url: string, additionalData: Data = {}) {
    try {
      const campaign = campaignOf(url, additionalData)
      if (campaign) this.logCampaignDetails(campaign)
    } catch (error) {
      log.debug(`KVNAV URL: ❌ Error reportando atribución: ${error}`)
    }
  }

  private logCampaignDetails(campaign: Record<string, string>) {
    this.analytics.logEvent('campaign_details', campaign)
    log.debug('[ANALYTICS_LOG] Logged campaign_details event')
    for (const [name, value] of Object.entries(campaign)) log.debug(`[ANALYTICS_LOG]   ${name}: ${value}`)
  }
}

/** Whoever opened the link knows best; otherwise its address tells. */
function campaignOf(url: string, data: Data): Record<string, string> | undefined {
  const isTold = 'attribution_source' in data
  const query = parseLink(url)?.query
  if (!isTold && !['utm_source', 'utm_medium', 'utm_campaign'].some((name) => query?.has(name)))
    return undefined
  const entries = Object.entries(fields).map(([name, [key, parameter, otherwise]]) => {
    const value = (isTold ? data[key] : query?.get(parameter)) || otherwise
    if (typeof value !== 'string') throw new TypeError(`${key} is no text`)
    return [name, value] as const
  })
  return Object.fromEntries(entries.filter(([, value]) => value !== ''))
}
