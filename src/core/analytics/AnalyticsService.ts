import { log } from '@/core/diagnostics/log'

export type EventParameters = Readonly<Record<string, string | number>>

interface AnalyticsSink {
  logEvent(name: string, parameters?: EventParameters): Promise<void>
  setUserProperty?(name: string, value: string): Promise<void>
}

/** Tells the analytics services what readers use. Nobody waits for it, and no failure reaches a caller. */
export class AnalyticsService {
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

  logScreenView(screenName: string, screenClass: string) {
    this.logEvent('screen_view', { screen_name: screenName, screen_class: screenClass })
  }
}
