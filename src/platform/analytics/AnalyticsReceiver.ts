export type EventParameters = Readonly<Record<string, string | number>>

/** A service that is told what readers use. */
export interface AnalyticsReceiver {
  readonly name: string
  logEvent(name: string, parameters: EventParameters): Promise<void>
  setUserProperty?(name: string, value: string): Promise<void>
}
