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

export const caughtIn = () => `file:///${Platform.OS === 'ios' ? 'shared' : 'documents'}/caught-notifications`

/** One comes while the app is closed or asleep: `modules/caught-notifications` writes it down. */
export function catchNotification(notification: { notificationId: string }, receivedAt: number) {
  const text = JSON.stringify({ ...notification, receivedAt })
  writeBeside(caughtIn(), `${receivedAt}-${notification.notificationId}.json`, text)
}

export const touchNotification = (notification: object) => listeners.Clicked?.({ notification, result: {} })

/** The reader changes their mind, in the phone's settings or in its question. */
export function allowNotifications(answer: 'granted' | 'askable' | 'off') {
  const wasGranted = nativeSide.notificationPermission === 'granted'
  nativeSide.notificationPermission = answer
  const permission = answer === 'granted'
  if (permission !== wasGranted) listeners.PermissionChanged?.({ permission })
}

const events = ['PermissionChanged', 'SubscriptionChanged', 'UserStateChanged']
const messageEvents = ['Clicked', 'WillDisplay', 'DidDisplay', 'WillDismiss', 'DidDismiss']
const observed = ['PermissionObserver', 'PushSubscriptionObserver', 'NotificationForegroundLifecycleListener']
const observers = [...observed, 'InAppMessageClickListener']

const isAllowed = () => nativeSide.notificationPermission === 'granted'

/** So many changes the push service takes in one request: "Please limit your tag updates to 100 per request". */
const mostChanges = 100
/**
 * For so long the phone's side collects them: `OperationRepo.waitForNewOperationAndExecutionInterval` on Android, where each
 * new one begins the time anew, and `OSOperationRepo.pollFlushQueue` on iOS.
 */
const collecting = 5000

function changeTag(name: string, value?: string) {
  const { pushTags, believedPushTags, pushRequest: request } = nativeSide
  const now = Date.now()
  if (now - request.at > collecting) beginRequest()
  request.at = now
  request.names.add(name)
  if (value === undefined) believedPushTags.delete(name)
  else believedPushTags.set(name, value)
  if (request.names.size <= mostChanges) {
    if (value === undefined) pushTags.delete(name)
    else pushTags.set(name, value)
    return
  }
  // `UpdateUserOperationExecutor`, `OSPropertyOperationExecutor`: what was refused is not sent again, nor told to anybody.
  nativeSide.pushTags = new Map(request.before)
  console.warn(`The push service has refused ${request.names.size} changes`)
}

function beginRequest() {
  nativeSide.pushRequest.names.clear()
  nativeSide.pushRequest.before = new Map(nativeSide.pushTags)
}

const calls = {
  ...Object.fromEntries(observers.map((name) => [`add${name}`, () => {}])),
  /** The one that started the app has waited for this. */
  addNotificationClickListener() {
    const { startNotification } = nativeSide
    if (startNotification) setTimeout(touchNotification, 0, startNotification)
  },
  clearAllNotifications() {},
  displayNotification: (id: string) => void nativeSide.notified.push(id),
  paused(isPaused: boolean) {
    nativeSide.messagesPaused = isPaused
  },

  hasNotificationPermission: async () => isAllowed(),
  // Android remembers that the reader has said no for good; iOS asks only once.
  canRequestNotificationPermission: async () => nativeSide.notificationPermission === 'askable',
  async requestNotificationPermission() {
    // `NotificationPermissionController.prompt`, which says before that there would be a question.
    if (Platform.OS === 'android' && Number(Platform.Version) < 33) return isAllowed()
    if (nativeSide.notificationPermission === 'askable') allowNotifications(nativeSide.answerToNotifications)
    return isAllowed()
  },

  getPushSubscriptionId: async () => (isAllowed() ? 'a-phone' : null),
  getPushSubscriptionToken: async () => (isAllowed() ? 'a-token' : null),
  getOptedIn: async () => isAllowed(),
  optIn() {},

  login(pseudonym: string) {
    nativeSide.pushReader = pseudonym
  },
  // `LogoutHelper.switchUser`: from that moment on all that it is told is said of somebody new.
  logout() {
    if (!nativeSide.pushReader) return
    nativeSide.pushReader = ''
    nativeSide.formerPushTags = new Map(nativeSide.pushTags)
    nativeSide.pushTags.clear()
    nativeSide.believedPushTags.clear()
    beginRequest()
  },
  getTags: async () => Object.fromEntries(nativeSide.believedPushTags),
  addTags(tags: Record<string, string>) {
    // `UserManager.addTags`: one empty name, and none of them is kept.
    if ('' in tags) return
    for (const [name, value] of Object.entries(tags)) changeTag(name, value)
  },
  removeTags(names: string[]) {
    if (names.includes('')) return
    for (const name of names) changeTag(name)
  },
}

let isInitialized = false

/** Android's library answers nothing before it is told the app's id: `OneSignalImp.waitForInit` throws. */
const afterStart = (call: (...given: never[]) => unknown) =>
  function started(...given: never[]) {
    if (!isInitialized) throw new Error("Must call 'initWithContext' before use")
    return call(...given)
  }

/** The phone's side of the push service. */
export const pushService = {
  ...Object.fromEntries(events.map((name) => [`on${name}`, listen(name)])),
  ...Object.fromEntries(messageEvents.map((name) => [`onInAppMessage${name}`, listen(`Message${name}`)])),
  onNotificationWillDisplay: listen('WillDisplay'),
  onNotificationClicked: listen('Clicked'),
  initialize() {
    isInitialized = true
  },
  ...Object.fromEntries(Object.entries(calls).map(([name, call]) => [name, afterStart(call)])),
}
