import { outsideApps } from '@/platform/openAddress/openAddress'
import { openPush } from '@/platform/push/openPush'
import type { PushNotification } from '@/platform/push/PushService'
import type { LateServices } from './LateServices'

/** Leads readers to what the newspaper's notifications are about. */
export class NotificationParts {
  /** Nothing where this device or this build can have no notifications. */
  readonly push
  private isStarted = false

  constructor(private readonly late: LateServices) {
    const { environment } = late.app
    this.push = openPush({ appId: environment.get('KEY_ONE_SIGNAL'), newsroom: environment.apiUrl })
  }

  /** Phones can't wait with it, since a notification may have started the app. In browsers nothing is urgent. */
  start() {
    if (this.isStarted) return
    this.isStarted = true
    this.push?.start({ onReceived() {}, onOpened: (notification) => void this.open(notification) })
  }

  private async open({ launchUrl, data: additionalData }: PushNotification) {
    if (!launchUrl) return
    const { app, linkParts } = this.late
    // Neither the splash nor the welcome may move the reader meanwhile.
    await app.navigation.setActive('notification', true)
    const isOurs = await linkParts.navigation
      .navigateFromURL('notification', launchUrl, { additionalData, fallbackToHome: false })
      .finally(() => app.navigation.setActive('notification', false))
    if (!isOurs) await outsideApps.open(launchUrl)
  }
}
