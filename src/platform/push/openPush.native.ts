import type {
  NotificationClickEvent,
  NotificationWillDisplayEvent,
  OSNotification,
} from 'react-native-onesignal'
import { nativeSdk } from '../nativeSdk/nativeSdk'
import type { PushNotification, PushService, PushSource } from './PushService'

type OneSignalSdk = typeof import('react-native-onesignal')

/** Nothing in a build that the push service doesn't know. */
export function openPush({ appId }: PushSource): PushService | undefined {
  const sdk = nativeSdk('OneSignal', () => require('react-native-onesignal') as OneSignalSdk)
  if (!sdk || !appId) return undefined
  const { Notifications } = sdk.OneSignal
  return {
    start(listener) {
      sdk.OneSignal.initialize(appId)
      Notifications.addEventListener('foregroundWillDisplay', (event: NotificationWillDisplayEvent) =>
        listener.onReceived(read(event.getNotification())),
      )
      // The phone keeps the one that started the app until somebody listens.
      Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
        listener.onOpened(read(notification)),
      )
    },
    async permission() {
      if (await Notifications.getPermissionAsync()) return 'granted'
      return (await Notifications.canRequestPermission()) ? 'askable' : 'off'
    },
    ask: () => Notifications.requestPermission(false),
  }
}

function read(notification: OSNotification): PushNotification {
  const { notificationId: id, title = '', body, launchURL: launchUrl, additionalData = {} } = notification
  return { id, title, body, launchUrl, data: additionalData as PushNotification['data'] }
}
