import { vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { requestFailure } from '@/core/network/failures/ApiException'
import type { OwnSite } from '@/navigation/links/ownSite'
import type { PushNotification } from '@/platform/push/PushService'
import { NotificationCenterStore } from './NotificationCenterStore'
import { PushNotificationProvider } from './PushNotificationProvider'
import type { PushPermissionState } from './permission/PushPermissionService'
import { PushDiagnostics } from './push/PushDiagnostics'

export const site: OwnSite = {
  siteDomain: 'kovarelo.example',
  tvSiteHost: 'tv.kovarelo.example',
  clubDomain: 'club.brisala.example',
  origin: 'https://www.kovarelo.example',
}

export const notificationOf = (day: number, more: Partial<PushNotification> = {}): PushNotification => ({
  id: `n-${day}`,
  title: 'Kovarelo',
  body: 'El río vuelve a su cauce',
  data: {},
  receivedAt: new Date(Date.UTC(2026, 0, day)).toISOString(),
  ...more,
})

export const testDiagnostics = (setCustomKeys = async (_keys: object) => {}) =>
  new PushDiagnostics(
    { logDiagnosticEvent: vi.fn(), recordError: vi.fn(async () => {}), setCustomKeys },
    'android',
  )

/** A notification centre on a device that remembers. */
export function openCentre({
  texts = new Map<string, string>(),
  state = 'subscribed' as PushPermissionState,
  openStorage = async () => {},
} = {}) {
  const store = new NotificationCenterStore({
    ensureInitialized: openStorage,
    getText: (key) => texts.get(key),
    setText: async (key, text) => Boolean(texts.set(key, text)),
    remove: async (key) => void texts.delete(key),
  })
  const connection = new Connection()
  const device = { state, badge: 0, pictures: new Map<number, string>(), asked: [] as number[] }
  const permission = { getPermissionState: async () => device.state, syncInAppGate: vi.fn() }
  const centre = new PushNotificationProvider({
    store,
    permission,
    diagnostics: testDiagnostics(),
    connection,
    site,
    async setBadge(count) {
      device.badge = count
    },
    async pictureOfArticle(id) {
      device.asked.push(id)
      const picture = device.pictures.get(id)
      if (picture === undefined) throw requestFailure(new TypeError('fetch failed'))
      return picture
    },
  })
  return { centre, store, texts, device, connection }
}
