import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'

export type EventParameters = Readonly<Record<string, string | number>>

interface AnalyticsSink {
  logEvent(name: string, parameters?: EventParameters): Promise<void>
  setUserProperty?(name: string, value: string): Promise<void>
}

/** A second tap on the same wish. */
const sameWish = 1.2 * seconds

/** Tells the analytics services what readers use. Nobody waits for it, and no failure reaches a caller. */
export class AnalyticsService {
  private gamesOpenedAt = Number.NEGATIVE_INFINITY

  constructor(private readonly sinks: readonly AnalyticsSink[]) {}

  logEvent(name: string, parameters: EventParameters = {}) {
    for (const sink of this.sinks) {
      sink.logEvent(name, parameters).catch((error) => log.debug(`AnalyticsService: ${name}: ${error}`))
    }
  }

  setUserProperty(name: string, value: string) {
    for (const sink of this.sinks) {
      sink.setUserProperty?.(name, value).catch((error) => log.debug(`AnalyticsService: ${name}: ${error}`))
    }
  }

  /** Several places lead to the games. */
  logGamesOpened(entry_point: string, screen_name = 'Home', more: EventParameters = {}) {
    const now = Date.now()
    if (now - this.gamesOpenedAt < sameWish)
      return log.debug(`Skipped duplicated games_opened from ${entry_point}`)
    this.gamesOpenedAt = now
    this.logEvent('games_opened', { screen_name, entry_point, ...more })
  }

  logScreenView(screenName: string, screenClass: string) {
    this.logEvent('screen_view', { screen_name: screenName, screen_class: screenClass })
  }
}
