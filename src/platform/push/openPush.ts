import { seconds } from '@/core/time/durations'
import { WebStorageArea } from '../preferences/WebStorageArea'
import type { PushListener, PushNotification, PushService, PushSource } from './PushService'

/** What the newsroom knows this browser by, until a reader leaves. */
const own = new WebStorageArea(() => localStorage, 'push.')

const pauseAfterRefusal = 10 * seconds

/**
 * The newsroom's own notifications, for as long as the app is open in some tab. The browser asks the reader and shows
 * them. Nothing where it can't, as on pages without encryption.
 */
export function openPush({ newsroom, fetchAsReader }: PushSource): PushService | undefined {
  if (!('Notification' in globalThis) || !navigator.locks) return undefined
  let listener: PushListener | undefined
  let isListening = false
  /** In the one tab that listens for all. */
  let line: ReturnType<typeof listen> | undefined

  const address = (part = '') => `${newsroom}notificaciones/${browserId()}${part}`
  const tell = async (part: string, init: RequestInit) => {
    const answer = await fetch(address(part), init)
    if (!answer.ok) throw new Error(`The newsroom answers ${answer.status}`)
    return answer
  }

  const changeTags = async (change: object) => {
    const headers = { 'Content-Type': 'application/json' }
    await tell('/tags', { method: 'POST', headers, body: JSON.stringify(change) })
  }

  /** No connection is kept for readers who want no notifications. */
  function listenIfWanted() {
    if (!listener || isListening || Notification.permission !== 'granted') return
    isListening = true
    const heard = listener
    const begin = () => {
      line = listen(address(), heard)
      window.addEventListener('storage', ({ key }) => key === 'push.browser' && listenAnew())
      // For as long as the page lasts.
      return new Promise<never>(() => {})
    }
    // Browsers allow few lasting connections for all their tabs: one listens, and the next takes over from it. Whoever
    // blocks cookies gets no such order.
    navigator.locks.request('notifications', begin).catch(begin)
  }

  function listenAnew() {
    if (!line || !listener) return
    line.close()
    line = listen(address(), listener)
  }

  return {
    start(heard) {
      listener = heard
      listenIfWanted()
      // What was shown beside the page is touched in whichever tab the reader used last, also after a reload.
      if (navigator.serviceWorker)
        navigator.serviceWorker.onmessage = ({ data: touched }) => heard.onOpened(touched)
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
      if (!own.read('browser')) return
      const known = address('/reader')
      // Also without a network nothing more comes for the reader who has left: nobody listens for it.
      await own.remove('browser')
      listenAnew()
      await fetch(known, { method: 'DELETE' })
    },

    tags: {
      isSubscribed: async () => Notification.permission === 'granted',
      add: (added) => changeTags({ added }),
      remove: (removed) => changeTags({ removed }),
      read: async () => (await tell('/tags', {})).json(),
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

/** Browsers come back to a line that was lost, but give up one that the newsroom has refused, as while it restarts. */
function listen(address: string, listener: PushListener) {
  let stream: EventSource
  let next: ReturnType<typeof setTimeout> | undefined
  const open = () => {
    stream = new EventSource(address)
    stream.onmessage = ({ data }) => {
      const notification: PushNotification = JSON.parse(data)
      listener.onReceived(notification)
      // Where the browser can't show it, it still waits in the app.
      show(notification, listener).catch(() => {})
    }
    stream.onerror = () => {
      if (stream.readyState === EventSource.CLOSED) next = setTimeout(open, pauseAfterRefusal)
    }
  }
  open()
  return {
    close() {
      clearTimeout(next)
      stream.close()
    },
  }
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
    await serviceWorker.register('/notifications.js')
    const beside = await serviceWorker.ready
    await beside.showNotification(title, { ...look, data: notification })
  }
}
