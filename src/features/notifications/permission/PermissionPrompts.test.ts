import { expect, test, vi } from 'vitest'
import { days } from '@/core/time/durations'
import type { PushPermission } from '@/platform/push/PushService'
import { InAppMessageGate } from '../push/InAppMessageGate'
import { openCentre } from '../testCentre'
import { PermissionPrompts } from './PermissionPrompts'
import { PushPermissionService } from './PushPermissionService'

const now = Date.UTC(2026, 0, 31)
const inDays = (count: number) => new Date(now + count * days)

function openPrompts(permissionNow: PushPermission, { allows = false, quietDays = 30 } = {}) {
  const { centre, store } = openCentre()
  const system = { permission: permissionNow }
  const push = {
    permission: async () => system.permission,
    ask: vi.fn(async () => {
      system.permission = allows ? 'granted' : 'off'
      return allows
    }),
    openSettings: vi.fn(async () => {}),
    subscription: async () => ({ isOptedIn: true, id: 'phone', token: 'token' }),
    optIn() {},
  }
  const permission = new PushPermissionService({
    push,
    gate: new InAppMessageGate(undefined, () => false),
    report() {},
  })
  // The centre of the tests has a device of its own.
  const asked = {
    tellPermissionState: vi.fn((state: Parameters<typeof centre.tellPermissionState>[0]) => void state),
    refreshPermissionState: () => permission.getPermissionState(),
  }
  const prompts = new PermissionPrompts({
    centre: asked,
    permission,
    store,
    config: { notificationsSnoozeDays: quietDays },
    setKeys() {},
    clock: () => now,
    pause: async () => {},
  })
  /** What the reader is asked, and what they say. */
  async function visit(answer?: boolean) {
    const done = prompts.maybeShowSoftPrompt()
    await new Promise((resolve) => setTimeout(resolve))
    const { question } = prompts
    if (question) prompts.answer(answer ?? false)
    await done
    return question
  }
  return { prompts, push, store, asked, visit }
}

test('a no is taken for an answer, and keeps for the days that the newspaper says', async () => {
  const { visit, store, push } = openPrompts('askable')
  expect(await visit(false)).toBe('softPrompt')
  expect(push.ask).not.toHaveBeenCalled()
  expect(store.promptSnoozeUntil).toEqual(inDays(30))
  expect(await visit()).toBeUndefined()
})

test('a question that never reached the screen counts as none', async () => {
  const { prompts, store, visit } = openPrompts('askable')
  const done = prompts.maybeShowSoftPrompt()
  await vi.waitFor(() => expect(prompts.question).toBe('softPrompt'))
  prompts.answer(undefined)
  await done
  expect(store.promptSnoozeUntil).toBeUndefined()
  expect(await visit()).toBe('softPrompt')
})

test('a yes lets the system ask; what it is told there counts', async () => {
  const willing = openPrompts('askable', { allows: true })
  await willing.visit(true)
  expect(willing.asked.tellPermissionState).toHaveBeenCalledWith('subscribed')
  expect(willing.store.lastPermissionGrantedAt).toEqual(inDays(0))
  expect(willing.store.promptSnoozeUntil).toBeUndefined()
  const unwilling = openPrompts('askable')
  await unwilling.visit(true)
  expect(unwilling.store.promptSnoozeUntil).toEqual(inDays(30))
})

test('whoever has refused before is led to the settings, and is asked no sooner again', async () => {
  const { visit, store, push } = openPrompts('off')
  await store.writePromptSnoozeUntil(inDays(-1))
  expect(await visit(true)).toBe('softPrompt')
  expect(push.openSettings).toHaveBeenCalledOnce()
  expect(store.promptSnoozeUntil).toBeUndefined()
})

test('whoever allowed them of late and switched them off has their reasons', async () => {
  const { visit, store } = openPrompts('off')
  await store.saveLastPermissionGrantedAt(inDays(-10))
  expect(await visit()).toBeUndefined()
  expect(store.promptSnoozeUntil).toBeUndefined()
})

test('a shorter time of quiet shortens one that has begun', async () => {
  const { visit, store } = openPrompts('askable', { quietDays: 7 })
  await store.writePromptSnoozeUntil(inDays(90))
  expect(await visit()).toBeUndefined()
  expect(store.promptSnoozeUntil).toEqual(inDays(7))
})

test('the button for it asks while the system still would, and leads to the settings otherwise', async () => {
  const willing = openPrompts('askable', { allows: true })
  await willing.prompts.openNotificationSettings('notification_center_disabled_cta')
  expect(willing.push.openSettings).not.toHaveBeenCalled()
  const refused = openPrompts('askable')
  await refused.prompts.openNotificationSettings('notification_center_disabled_cta')
  expect(refused.push.openSettings).toHaveBeenCalledOnce()
})

test.each([
  ['off', 'waysToAllow'],
  ['granted', 'waysToRefuse'],
] as const)('a browser has no settings to open: while they are %s, it is told %s', async (state, help) => {
  const { prompts, push } = openPrompts(state)
  Object.assign(push, { openSettings: undefined })
  const done = prompts.openNotificationSettings('notification_center_settings_toggle')
  await vi.waitFor(() => expect(prompts.question).toBe(help))
  prompts.answer(false)
  await done
})
