import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import type { EventParameters, Screen, Telling, Told } from './Told'
import type { UsageFeature } from './tags/usageFeatures'

export type { EventParameters, UsageFeature }

/** A second tap on the same wish. */
const sameWish = 1.2 * seconds
/** A reader who is faster than the services are there doesn't fill the memory. */
const longestWait = 500

/**
 * What a screen tells of its readers, once. Nobody waits for it, and no failure reaches a caller. The services start
 * behind the first screen and hear what they have missed.
 */
export class AnalyticsService {
  private gamesOpenedAt = Number.NEGATIVE_INFINITY
  private waiting: Told[] = []
  private audience: ((told: Told) => void) | undefined

  connect(audience: (told: Told) => void) {
    this.audience = audience
    for (const told of this.waiting.splice(0)) audience(told)
  }

  logEvent(name: string, parameters: EventParameters = {}) {
    this.tell({ kind: 'event', name, parameters })
  }

  /** A page of the site has counted it, and calls it as it likes: for Firebase alone. */
  logSiteEvent(name: string, parameters: EventParameters = {}) {
    this.tell({ kind: 'siteEvent', name, parameters })
  }

  /** For campaigns alone: Firebase counts the same by another event, or not at all. */
  tellCampaigns(name: string, parameters: EventParameters = {}) {
    this.tell({ kind: 'campaign', name, parameters })
  }

  logScreenView(
    name: string,
    screenClass: string,
    { isNameKept = false, about }: Pick<Screen, 'isNameKept' | 'about'> = {},
  ) {
    this.tell({ kind: 'screen', screen: { name, screenClass, isNameKept, about } })
  }

  /** An article, or a film, fills the screen. */
  logArticleView(screen: Screen, parameters: EventParameters) {
    this.tell({ kind: 'article', screen, parameters })
  }

  /** The address on the newspaper's site that shows the same. Articles have a title besides. */
  logPageView(url: string, title?: string) {
    this.tell({ kind: 'page', url, title })
  }

  /** The address that has led the reader here from elsewhere. */
  logLanding(url: string) {
    this.tell({ kind: 'landing', url })
  }

  setUserProperty(name: string, value: string) {
    this.tell({ kind: 'property', name, value })
  }

  /** What the newspaper's campaigns may know of the reader: no names, addresses or documents. */
  updateProfile(properties: Readonly<Record<string, unknown>>) {
    this.tell({ kind: 'profile', properties })
  }

  /** The reader uses it now. */
  recordUsage(feature: UsageFeature) {
    this.tell({ kind: 'usage', feature })
  }

  /** The reader is known to have used it at least so often. */
  ensureUsage(feature: UsageFeature, count: number, at = new Date()) {
    this.tell({ kind: 'usage', feature, atLeast: count }, at)
  }

  /** Several places lead to the games. */
  logGamesOpened(entry_point: string, screen_name = 'Home', more: EventParameters = {}) {
    const now = Date.now()
    if (now - this.gamesOpenedAt < sameWish)
      return log.debug(`Skipped duplicated games_opened from ${entry_point}`)
    this.gamesOpenedAt = now
    this.tellCampaigns('games_opened', { screen_name, entry_point, ...more })
  }

  private tell(telling: Telling, at = new Date()) {
    const told: Told = { ...telling, at }
    if (this.audience) this.audience(told)
    else if (this.waiting.length < longestWait) this.waiting.push(told)
  }
}
