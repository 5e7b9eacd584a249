import { expect, test, vi } from 'vitest'
import { PushDiagnostics, sanitizeOneSignalFields } from './PushDiagnostics'
import { PushSubscriptionSync } from './PushSubscriptionSync'

/** A phone that the push service gets to know after so many looks at it. */
function openSync({ knownAfter = 0, isGranted = true, isInForeground = true, mostAttempts = 5 } = {}) {
  let now = 0
  let looks = 0
  const events: string[] = []
  const recordError = vi.fn(async (..._: unknown[]) => {})
  const push = {
    subscription: vi.fn(async () => {
      const isKnown = looks++ >= knownAfter
      return { isOptedIn: true, id: isKnown ? 'phone' : '', token: 'token' }
    }),
    optIn: vi.fn(),
    signIn: vi.fn(async () => {}),
  }
  const onReady = vi.fn(async () => {})
  const sync = new PushSubscriptionSync({
    push,
    permission: { isPushPermissionGranted: async () => isGranted },
    config: { getFlag: () => true, getClampedInt: (key) => (key.includes('attempts') ? mostAttempts : 800) },
    diagnostics: new PushDiagnostics(
      {
        logDiagnosticEvent: (event) => void events.push(event.replace('onesignal_', '')),
        recordError,
        setCustomKeys: async () => {},
      },
      'android',
    ),
    lifecycle: { isInForeground, state: isInForeground ? 'resumed' : 'paused' },
    onReady,
    clock: () => now,
    async pause(milliseconds) {
      now += milliseconds
    },
  })
  return { sync, push, onReady, events, recordError }
}

test('a phone that the push service knows late gets one nudge, and then what waited for it', async () => {
  const { sync, push, onReady } = openSync({ knownAfter: 4 })
  await sync.syncPushSubscription('initialize')
  expect(push.optIn).toHaveBeenCalledOnce()
  expect(onReady).toHaveBeenCalledOnce()
})

test('nobody looks while the reader is elsewhere', async () => {
  const { sync, push, events } = openSync({ isInForeground: false })
  await sync.syncPushSubscription('lifecycle_resumed')
  expect(push.subscription).not.toHaveBeenCalled()
  expect(events).toEqual(['subscription_sync_deferred'])
})

test('a phone that stays unknown is reported once, until it was known again', async () => {
  const { sync, recordError } = openSync({ knownAfter: 1000 })
  expect((await sync.recover('auth', () => 'a-reader'))?.status).toBe('notReady')
  await sync.recover('auth', () => 'a-reader')
  expect(recordError).toHaveBeenCalledOnce()
  const refused = openSync({ isGranted: false })
  expect((await refused.sync.recover('auth'))?.status).toBe('skippedNoSystemPermission')
  expect(refused.recordError).not.toHaveBeenCalled()
})

test('whoever has left before the phone is known is not announced any more', async () => {
  const { sync, push, onReady } = openSync({ knownAfter: 2 })
  let reader: string | undefined = 'a-reader'
  push.optIn.mockImplementation(() => {
    reader = undefined
  })
  expect((await sync.recover('auth', () => reader))?.status).toBe('recovered')
  expect(push.signIn).not.toHaveBeenCalled()
  expect(onReady).toHaveBeenCalledOnce()
})

test('a report knows nobody', () => {
  const fields = {
    has_push_token: true,
    email: 'ana@example.test',
    subscription_id: ' phone ',
    source: 'x'.repeat(200),
  }
  const { subscription_id_hash, ...others } = sanitizeOneSignalFields(fields)
  expect(subscription_id_hash).toMatch(/^[0-9a-f]{16}$/)
  expect(others).toEqual({ source: 'x'.repeat(180) })
})
