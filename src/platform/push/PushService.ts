import type { PushTags } from './PushTags'

/** A notification of the newspaper. */
export interface PushNotification {
  readonly id: string
  readonly title: string
  readonly body: string
  /** What it leads to. */
  readonly launchUrl?: string
  readonly data: Readonly<Record<string, unknown>>
  /** What the system shows beside its words, and where else the message may name a picture. */
  readonly pictures?: {
    readonly bigPicture?: unknown
    readonly largeIcon?: unknown
    readonly attachments?: unknown
    readonly payload?: Readonly<Record<string, unknown>>
  }
  /** As ISO text. */
  readonly receivedAt: string
}

/** A message of the push service that lies over the app was touched. */
export interface MessageTouch {
  readonly messageId: string
  readonly actionId?: string
  readonly url?: string
  readonly isClosing: boolean
}

export interface PushListener {
  /** One has come while the reader is in the app. */
  onReceived(notification: PushNotification): void
  /** These came while the app was closed or asleep; some are told twice. True when the app has kept them. */
  onCaught(notifications: readonly PushNotification[]): Promise<boolean>
  /** Of what came meanwhile one can't be read, or none. */
  onUnreadable(what: 'item' | 'all', error: unknown): void
  /** The reader touched it, maybe to start the app. */
  onOpened(notification: PushNotification): void
  /** The reader has changed their mind, here or in the system's settings. */
  onPermission(isGranted: boolean): void
  /** The token is empty while there is none. */
  onSubscription(token: string): void
  onMessageTouched(touch: MessageTouch): void
}

/** `askable`: the system would still ask the reader. `off`: only its settings can change that. */
export type PushPermission = 'granted' | 'askable' | 'off'

/** How the push service reaches this device: with all three it does. */
export interface PushSubscription {
  readonly isOptedIn: boolean
  readonly id: string
  readonly token: string
}

/** Brings the newspaper's notifications to this device. */
export interface PushService {
  start(listener: PushListener): void

  permission(): Promise<PushPermission>
  /** Lets the system ask the reader; true when notifications may come from now on. */
  ask(): Promise<boolean>
  /** Leads to where the reader can change their mind. Pages in a browser can't. */
  openSettings?(): Promise<void>

  subscription(): Promise<PushSubscription>
  optIn(): void

  /** From now on also what is meant for this reader comes. `pseudonym` is how outside services know them. */
  signIn(pseudonym: string): Promise<void>
  /** Another reader may hold the device from now on: nothing more for the one who left. */
  signOut(): Promise<void>

  readonly tags: PushTags

  /** The push service's own messages, which lie over the app. */
  pauseMessages(isPaused: boolean): void
}

export interface PushSource {
  /** How the push service knows the app. */
  readonly appId: string | undefined
  /** The newsroom's address, which ends in "/". */
  readonly newsroom: string
  /** Asks the newsroom in the reader's name. */
  fetchAsReader(address: string, init?: RequestInit): Promise<Response>
}
