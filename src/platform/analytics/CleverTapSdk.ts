type Properties = Readonly<Record<string, unknown>>

/** The service that the newspaper's campaigns come from: it knows readers by a profile, and what they do. */
export interface CleverTapSdk {
  start(): void
  recordEvent(name: string, properties: Properties): void
  setProfile(properties: Properties): void
  /** Somebody whom the service can tell from others reads from now on. */
  onUserLogin(profile: Properties): void
  setMultiValues(name: string, values: readonly string[]): void
  removeValue(name: string): void
  setLocation(latitude: number, longitude: number): void
  setPushToken(token: string): void
}

export const notificationChannel = {
  id: 'clevertap_general',
  name: 'Notificaciones CleverTap',
  description: 'Canal por defecto para push de CleverTap',
  importance: 4,
} as const
