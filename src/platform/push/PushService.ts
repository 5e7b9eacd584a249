/** A notification of the newspaper. */
export interface PushNotification {
  readonly id: string
  readonly title: string
  readonly body: string
  /** What it leads to. */
  readonly launchUrl?: string
  readonly data: Readonly<Record<string, unknown>>
  /** As ISO text. */
  readonly receivedAt: string
}

export interface PushListener {
  /** They came a moment ago, or while the app was closed; some are told twice. True when the app has kept them. */
  onReceived(notifications: readonly PushNotification[]): Promise<boolean>
  /** The reader touched it, maybe to start the app. */
  onOpened(notification: PushNotification): void
}

/** `askable`: the system would still ask the reader. `off`: only its settings can change that. */
export type PushPermission = 'granted' | 'askable' | 'off'

/** Brings the newspaper's notifications to this device. */
export interface PushService {
  start(listener: PushListener): void
  permission(): Promise<PushPermission>
  /** Lets the system ask the reader; true when notifications may come from now on. */
  ask(): Promise<boolean>
  /** Another reader may hold the device from now on. */
  forget(): Promise<void>
}

export interface PushSource {
  /** How the push service knows the app. */
  readonly appId: string | undefined
  /** The newsroom's address, which ends in "/". */
  readonly newsroom: string
}
