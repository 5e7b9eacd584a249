import type {
  NotificationClickEvent,
  NotificationWillDisplayEvent,
  OSNotification,
} from 'react-native-onesignal'
import { openAppLifecycle } from '../appLifecycle/openAppLifecycle'
import { openKeptFiles } from '../keptFiles/openKeptFiles'
import { nativeSdk } from '../nativeSdk/nativeSdk'
import type { PushListener, PushNotification, PushService, PushSource } from './PushService'

type OneSignalSdk = typeof import('react-native-onesignal')

/** What `modules/caught-notifications` keeps of each notification, whether the app runs or not. */
const caught = openKeptFiles('caught-notifications', 'group.com.kovarelo.app.onesignal')

/** Nothing in a build that the push service doesn't know. */
export function openPush({ appId }: PushSource): PushService | undefined {
  const sdk = nativeSdk('OneSignal', () => require('react-native-onesignal') as OneSignalSdk)
  if (!sdk || !appId) return undefined
  const { Notifications } = sdk.OneSignal
  return {
    start(listener) {
      sdk.OneSignal.initialize(appId)
      Notifications.addEventListener(
        'foregroundWillDisplay',
        (event: NotificationWillDisplayEvent) => void listener.onReceived([read(event.getNotification())]),
      )
      // The phone keeps the one that started the app until somebody listens.
      Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
        listener.onOpened(read(notification)),
      )
      void handOver(listener)
      openAppLifecycle().subscribe((isInForeground) => void (isInForeground && handOver(listener)))
    },
    async permission() {
      if (await Notifications.getPermissionAsync()) return 'granted'
      return (await Notifications.canRequestPermission()) ? 'askable' : 'off'
    },
    ask: () => Notifications.requestPermission(false),
    async forget() {
      // Android would show those again after a restart, and catch them again.
      Notifications.clearAll()
      await caught.clear()
    },
  }
}

async function handOver(listener: PushListener) {
  const notifications: PushNotification[] = []
  const done: string[] = []
  for (const name of await caught.names()) {
    const text = name.endsWith('.json') ? await caught.read(name) : undefined
    if (text === undefined) continue
    done.push(name)
    try {
      notifications.push(read(JSON.parse(text)))
    } catch {
      // The phone was switched off while it wrote: nobody can read this one any more.
    }
  }
  if (done.length === 0 || !(await listener.onReceived(notifications))) return
  for (const name of done) await caught.remove(name)
}

function read(notification: OSNotification & { receivedAt?: number }): PushNotification {
  const { notificationId: id, title = '', body, launchURL: launchUrl, additionalData = {} } = notification
  const receivedAt = new Date(notification.receivedAt ?? Date.now()).toISOString()
  return { id, title, body, launchUrl, data: additionalData as PushNotification['data'], receivedAt }
}
