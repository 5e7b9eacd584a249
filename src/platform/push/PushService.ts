/** A notification of the newspaper. */
export interface PushNotification {
  readonly id: string
  readonly title: string
  readonly body: string
  /** What it leads to. */
  readonly launchUrl?: string
  readonly data: Readonly<Record<string, unknown>>
}

export interface PushListener {
  /** It came while the reader was in the app. */
  onReceived(notification: PushNotification): void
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
}

export interface PushSource {
  /** How the push service knows the app. */
  readonly appId: string | undefined
  /** The newsroom's address, which ends in "/". */
  readonly newsroom: string
}
