import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import type { AnalyticsReceiver, EventParameters } from '@/platform/analytics/AnalyticsReceiver'
import { EventList, type ToldEvent } from './EventList'

export type { EventParameters }

/** A second tap on the same wish. */
const sameWish = 1.2 * seconds

/** Tells the analytics services what readers use. Nobody waits for it, and no failure reaches a caller. */
export class AnalyticsService {
  private gamesOpenedAt = Number.NEGATIVE_INFINITY

  readonly list = new EventList()
  private readonly receivers: AnalyticsReceiver[]

  constructor(first: readonly AnalyticsReceiver[]) {
    this.receivers = [...first]
  }

  /** A service that starts behind the first screen hears what it has missed. */
  connect(receiver: AnalyticsReceiver | undefined) {
    if (!receiver) return
    this.receivers.push(receiver)
    for (const event of [...this.list.events].reverse()) this.tell(receiver, event)
  }

  logEvent(name: string, parameters: EventParameters = {}) {
    const event = this.list.add('event', name, parameters)
    for (const receiver of this.receivers) this.tell(receiver, event)
  }

  setUserProperty(name: string, value: string) {
    const event = this.list.add('property', name, { [name]: value })
    for (const receiver of this.receivers) this.tell(receiver, event)
  }

  private tell(receiver: AnalyticsReceiver, event: ToldEvent) {
    this.list
      .tell(receiver, event)
      .catch((error) => log.debug(`AnalyticsService: ${receiver.name}: ${event.name}: ${error}`))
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
