import { WebStorageArea } from '../preferences/WebStorageArea'
import type { PushListener, PushNotification, PushService, PushSource } from './PushService'

/** This browser, as the newsroom knows it. It stays when a reader leaves. */
const own = new WebStorageArea(() => localStorage, 'push.')

/**
 * The newsroom's own notifications, for as long as the app is open in some tab. The browser asks the reader and shows
 * them. Nothing where it can't, as on pages without encryption.
 */
export function openPush({ newsroom, fetchAsReader }: PushSource): PushService | undefined {
  if (!('Notification' in globalThis) || !navigator.locks) return undefined
  let listener: PushListener | undefined
  let isListening = false

  const address = (part = '') => `${newsroom}notificaciones/${browserId()}${part}`
  const tell = async (part: string, init: RequestInit) => {
    const answer = await fetch(address(part), init)
    if (!answer.ok) throw new Error(`The newsroom answers ${answer.status}`)
    return answer
  }

  /** No connection is kept for readers who want no notifications. */
  function listenIfWanted() {
    if (!listener || isListening || Notification.permission !== 'granted') return
    isListening = true
    const work = listen.bind(undefined, address(), listener)
    // Browsers allow few lasting connections for all their tabs: one listens, and the next takes over from it.
    void navigator.locks.request('notifications', work)
  }

  return {
    start(heard) {
      listener = heard
      listenIfWanted()
      // Where the browser doesn't tell, the reader's return does.
      void navigator.permissions?.query({ name: 'notifications' }).then(
        (permission) => {
          permission.onchange = () => {
            listenIfWanted()
            heard.onPermission(permission.state === 'granted')
          }
        },
        () => {},
      )
    },

    async permission() {
      return ({ granted: 'granted', default: 'askable', denied: 'off' } as const)[Notification.permission]
    },
    async ask() {
      const answer = await Notification.requestPermission()
      listenIfWanted()
      return answer === 'granted'
    },

    async subscription() {
      return { isOptedIn: Notification.permission === 'granted', id: browserId(), token: browserId() }
    },
    optIn: listenIfWanted,

    async signIn() {
      await fetchAsReader(address('/reader'), { method: 'POST' })
    },
    async signOut() {
      // Whoever never heard anything isn't known there.
      if (own.read('browser')) await tell('/reader', { method: 'DELETE' })
    },

    tags: async () => (await tell('/tags', {})).json(),
    async changeTags(added, removed) {
      const headers = { 'Content-Type': 'application/json' }
      await tell('/tags', { method: 'POST', headers, body: JSON.stringify({ added, removed }) })
    },

    pauseMessages() {},
  }
}

function browserId(): string {
  const known = own.read('browser')
  if (known) return known
  const id = crypto.randomUUID()
  void own.write('browser', id)
  return id
}

/** Lasts as long as the page. */
function listen(address: string, listener: PushListener): Promise<never> {
  const stream = new EventSource(address)
  stream.onmessage = ({ data }) => {
    const notification: PushNotification = JSON.parse(data)
    listener.onReceived(notification)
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
