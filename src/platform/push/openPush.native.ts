import { Linking, Platform } from 'react-native'
import type {
  InAppMessageClickEvent,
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
  const { InAppMessages, Notifications, User } = sdk.OneSignal
  const { pushSubscription } = User
  // Before that, Android ends the app that asks it for anything.
  sdk.OneSignal.initialize(appId)
  // Until the reader has allowed notifications, nothing of the service lies over the app either.
  InAppMessages.setPaused(true)
  return {
    start(listener) {
      Notifications.addEventListener('foregroundWillDisplay', (event: NotificationWillDisplayEvent) =>
        listener.onReceived(read(event.getNotification())),
      )
      Notifications.addEventListener('permissionChange', (isGranted: boolean) =>
        listener.onPermission(isGranted),
      )
      pushSubscription.addEventListener('change', ({ current }) =>
        listener.onSubscription(current.token ?? ''),
      )
      InAppMessages.addEventListener('click', ({ message, result }: InAppMessageClickEvent) =>
        listener.onMessageTouched({
          messageId: message.messageId,
          actionId: result.actionId,
          url: result.url,
          isClosing: result.closingMessage,
        }),
      )
      // The phone keeps the one that started the app until somebody listens.
      Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
        listener.onOpened(read(notification)),
      )
      const drain = () => handOver(listener).catch((error) => listener.onUnreadable('all', error))
      void drain()
      openAppLifecycle().subscribe((isInForeground) => void (isInForeground && drain()))
    },

    async permission() {
      if (await Notifications.getPermissionAsync()) return 'granted'
      return hasQuestion() && (await Notifications.canRequestPermission()) ? 'askable' : 'off'
    },
    ask: () => Notifications.requestPermission(false),
    openSettings: () => Linking.openSettings(),

    async subscription() {
      const [isOptedIn, id, token] = await Promise.all([
        pushSubscription.getOptedInAsync(),
        pushSubscription.getIdAsync(),
        pushSubscription.getTokenAsync(),
      ])
      return { isOptedIn, id: id ?? '', token: token ?? '' }
    },
    optIn: () => pushSubscription.optIn(),

    async signIn(pseudonym) {
      sdk.OneSignal.login(pseudonym)
    },
    async signOut() {
      sdk.OneSignal.logout()
      // Android would show those again after a restart, and catch them again.
      Notifications.clearAll()
      await caught.clear()
    },

    tags: {
      async isSubscribed() {
        return (await pushSubscription.getOptedInAsync()) && Boolean(await pushSubscription.getIdAsync())
      },
      add: async (tags) => User.addTags({ ...tags }),
      remove: async (names) => User.removeTags([...names]),
      read: async () => ({ ...(await User.getTags()) }),
    },

    pauseMessages: (isPaused) => InAppMessages.setPaused(isPaused),
  }
}

/** Before Android 13 there is none, whatever the library says: who switched notifications off finds them in the settings. */
const hasQuestion = () => !(Platform.OS === 'android' && Number(Platform.Version) < 33)

async function handOver(listener: PushListener) {
  const notifications: PushNotification[] = []
  const done: string[] = []
  for (const name of await caught.names()) {
    const text = name.endsWith('.json') ? await caught.read(name) : undefined
    if (text === undefined) continue
    done.push(name)
    try {
      notifications.push(read(JSON.parse(text)))
    } catch (error) {
      // The phone was switched off while it wrote: nobody can read this one any more.
      listener.onUnreadable('item', error)
    }
  }
  if (done.length === 0 || !(await listener.onCaught(notifications))) return
  for (const name of done) await caught.remove(name)
}

function read(notification: OSNotification & { receivedAt?: number }): PushNotification {
  const { notificationId: id, title, body, launchURL, additionalData, rawPayload } = notification
  const { bigPicture, largeIcon, attachments } = notification
  return {
    id,
    title: title ?? '',
    body: body ?? '',
    launchUrl: launchURL || undefined,
    data: (additionalData ?? {}) as PushNotification['data'],
    pictures: { bigPicture, largeIcon, attachments, payload: payloadOf(rawPayload) },
    receivedAt: new Date(notification.receivedAt ?? Date.now()).toISOString(),
  }
}

/** Android hands it over as text. */
function payloadOf(raw: unknown): Readonly<Record<string, unknown>> | undefined {
  try {
    const payload = typeof raw === 'string' ? JSON.parse(raw) : raw
    return typeof payload === 'object' ? (payload ?? undefined) : undefined
  } catch {
    return undefined
  }
}
