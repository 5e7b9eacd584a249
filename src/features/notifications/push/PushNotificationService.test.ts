import { observable, runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { testReporter } from '@/core/diagnostics/reports/testReporter'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import { userProfileFromJson } from '@/core/storage/UserProfile'
import type { PushService } from '@/platform/push/PushService'
import type { NotificationOpener } from '../opening/NotificationOpener'
import type { PushPermissionService } from '../permission/PushPermissionService'
import { openCentre, site, testDiagnostics } from '../testCentre'
import type { InAppMessageGate } from './InAppMessageGate'
import { PushDiagnostics } from './PushDiagnostics'
import { PushNotificationService } from './PushNotificationService'

function openService() {
  const session = observable({ reader: undefined as ReturnType<typeof userProfileFromJson> | undefined })
  const push = { start: vi.fn<PushService['start']>(), signIn: vi.fn(async () => {}) }
  const onToken = vi.fn()
  const keys: Record<string, string> = {}
  new PushNotificationService({
    push: push as Partial<PushService> as PushService,
    appId: 'app',
    centre: openCentre().centre,
    permission: {
      reportPermission: async () => {},
    } as Partial<PushPermissionService> as PushPermissionService,
    gate: {} as InAppMessageGate,
    // It takes its time.
    subscription: { syncPushSubscription: () => new Promise(() => {}), recover: async () => undefined },
    opener: {} as NotificationOpener,
    diagnostics: testDiagnostics(async (added) => void Object.assign(keys, added)),
    session,
    lifecycle: { isInForeground: true, subscribe: () => () => {} },
    site,
    onToken,
  }).start()
  return { session, push, onToken, keys }
}

test('notifications follow a reader who signs in, and one whose address has changed', () => {
  const { session, push } = openService()
  const become = (email: string) =>
    runInAction(() => {
      session.reader = userProfileFromJson({ uid: '7', email })
    })
  const addresses = ['ana@example.test', 'ana.prueba@example.test']
  for (const email of [addresses[0]!, ...addresses]) become(email)
  expect(push.signIn.mock.calls).toEqual(addresses.map((email) => [hashUserIdFromEmail(email)]))
})

test('later reports tell by which pseudonym notifications find the reader, and since when', async () => {
  const { session, keys } = openService()
  runInAction(() => {
    session.reader = userProfileFromJson({ uid: '7', email: 'ana@example.test' })
  })
  await vi.waitFor(() =>
    expect(keys).toMatchObject({
      onesignal_external_user_id: hashUserIdFromEmail('ana@example.test'),
      onesignal_login_timestamp: expect.stringMatching(/^2/),
    }),
  )
})

test('campaigns hear of a new token while the phone is still being looked at', () => {
  const { push, onToken } = openService()
  push.start.mock.calls[0]![0].onSubscription('a-token')
  expect(onToken).toHaveBeenCalledWith('a-token')
})

test('reports say who gets the notifications, and of whoever has left only when that was', () => {
  const { reporter, notebook } = testReporter()
  const diagnostics = new PushDiagnostics(reporter, 'android')
  const known = () => Object.entries(notebook.keys).filter(([, value]) => value !== '')
  diagnostics.noteReader('a-pseudonym', 'login')
  expect(known()).toContainEqual(['onesignal_external_user_id', 'a-pseudonym'])
  diagnostics.forgetReader()
  expect(known().map(([name]) => name)).toEqual(['onesignal_login_timestamp', 'onesignal_logout_timestamp'])
})
