import { PushNotificationProvider } from '@/features/notifications/PushNotificationProvider'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { openPush } from '@/platform/push/openPush'
import type { PushNotification } from '@/platform/push/PushService'
import type { LateServices } from './LateServices'

/** Keeps the newspaper's notifications, and leads readers to what they are about. */
export class NotificationParts {
  readonly centre: PushNotificationProvider
  /** Nothing where this device or this build can have no notifications. */
  readonly push
  private isStarted = false

  constructor(private readonly late: LateServices) {
    const { environment, preferences } = late.app
    this.centre = new PushNotificationProvider(preferences)
    this.push = openPush({ appId: environment.get('KEY_ONE_SIGNAL'), newsroom: environment.apiUrl })
  }

  /** Phones can't wait with it, since a notification may have started the app. In browsers nothing is urgent. */
  start() {
    if (this.isStarted) return
    this.isStarted = true
    this.push?.start({
      onReceived: (notifications) => this.centre.add(notifications),
      onOpened: (notification) => {
        void this.centre.add([notification], true)
        void this.open(notification)
      },
    })
  }

  async forget() {
    await this.push?.forget()
    await this.centre.forget()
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
