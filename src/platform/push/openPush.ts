import type { PushListener, PushNotification, PushService, PushSource } from './PushService'

/**
 * The newsroom's own notifications, for as long as the app is open in some tab. The browser asks the reader and shows
 * them. Nothing where it can't, as on pages without encryption.
 */
export function openPush({ newsroom }: PushSource): PushService | undefined {
  if (!('Notification' in globalThis) || !navigator.locks) return undefined
  let listener: PushListener | undefined
  let isListening = false

  /** No connection is kept for readers who want no notifications. */
  function listenIfWanted() {
    if (!listener || isListening || Notification.permission !== 'granted') return
    isListening = true
    const work = listen.bind(undefined, `${newsroom}notificaciones`, listener)
    // Browsers allow few lasting connections for all their tabs: one listens, and the next takes over from it.
    void navigator.locks.request('notifications', work)
  }

  return {
    start(heard) {
      listener = heard
      listenIfWanted()
    },
    async permission() {
      return ({ granted: 'granted', default: 'askable', denied: 'off' } as const)[Notification.permission]
    },
    async ask() {
      const answer = await Notification.requestPermission()
      listenIfWanted()
      return answer === 'granted'
    },
    async forget() {},
  }
}

/** Lasts as long as the page. */
function listen(address: string, listener: PushListener): Promise<never> {
  const stream = new EventSource(address)
  stream.onmessage = ({ data }) => {
    const notification: PushNotification = JSON.parse(data)
    void listener.onReceived([notification])
    void show(notification, listener)
  }
  return new Promise(() => {})
}

async function show(notification: PushNotification, { onOpened }: PushListener) {
  const { id, title, body, data } = notification
  const look = { body, tag: id, icon: data.imageUrl as string | undefined }
  try {
    const shown = new Notification(title, look)
    shown.onclick = () => {
      window.focus()
      shown.close()
      onOpened(notification)
    }
  } catch {
    // Chrome on Android and installed pages on iOS show them only beside the page.
    const { serviceWorker } = navigator
    serviceWorker.onmessage = ({ data: touched }) => onOpened(touched)
    await serviceWorker.register('/notifications.js')
    const beside = await serviceWorker.ready
    await beside.showNotification(title, { ...look, data: notification })
  }
}
