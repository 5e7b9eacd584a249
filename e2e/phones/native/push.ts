import { Platform } from 'react-native'
import { writeBeside } from './files'
import { nativeSide } from './state'

type Listener = (told: object) => void

// The library listens once, for as long as the app's code is loaded.
const listeners: Record<string, Listener> = {}
const listen = (event: string) => (listener: Listener) => {
  listeners[event] = listener
  return { remove() {} }
}

/** A notification comes while the reader is in the app. */
export const receiveNotification = (notification: object) => listeners.WillDisplay?.(notification)

/** One comes while the app is closed or asleep: `modules/caught-notifications` writes it down. */
export function catchNotification(notification: { notificationId: string }, receivedAt: number) {
  const folder = `file:///${Platform.OS === 'ios' ? 'shared' : 'documents'}/caught-notifications`
  const text = JSON.stringify({ ...notification, receivedAt })
  writeBeside(folder, `${receivedAt}-${notification.notificationId}.json`, text)
}

export const touchNotification = (notification: object) => listeners.Clicked?.({ notification, result: {} })

const events = ['PermissionChanged', 'SubscriptionChanged', 'UserStateChanged']
const messageEvents = ['Clicked', 'WillDisplay', 'DidDisplay', 'WillDismiss', 'DidDismiss']
const orders = ['PermissionObserver', 'PushSubscriptionObserver', 'NotificationForegroundLifecycleListener']

/** The phone's side of the push service. */
export const pushService = {
  ...Object.fromEntries(events.map((name) => [`on${name}`, listen(name)])),
  ...Object.fromEntries(messageEvents.map((name) => [`onInAppMessage${name}`, listen(`Message${name}`)])),
  ...Object.fromEntries(orders.map((name) => [`add${name}`, () => {}])),
  onNotificationWillDisplay: listen('WillDisplay'),
  onNotificationClicked: listen('Clicked'),
  initialize() {},
  /** The one that started the app has waited for this. */
  addNotificationClickListener() {
    const { startNotification } = nativeSide
    if (startNotification) setTimeout(touchNotification, 0, startNotification)
  },
  clearAllNotifications() {},
  displayNotification: (id: string) => void nativeSide.notified.push(id),
  hasNotificationPermission: async () => true,
  getPushSubscriptionId: async () => 'a-phone',
  getPushSubscriptionToken: async () => 'a-token',
  getOptedIn: async () => true,
}
