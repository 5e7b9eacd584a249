import { expect, test, vi } from 'vitest'
import { days } from '@/core/time/durations'
import type { PositionPermission } from '@/platform/position/Position'
import { findReader, PositionQuestion } from './PositionQuestion'

const now = Date.UTC(2026, 0, 31)
const inDays = (count: number) => new Date(now + count * days).toISOString()

function openQuestion(permissionNow: PositionPermission, { allows = true, snoozedFor = 0 } = {}) {
  const kept = new Map(snoozedFor ? [['location_prompt_snooze_until', inDays(snoozedFor)]] : [])
  const position = {
    permission: async () => permissionNow,
    ask: vi.fn(async (): Promise<PositionPermission> => (allows ? 'granted' : 'off')),
    openSettings: vi.fn(async () => {}),
    isServiceOn: async () => true,
    current: vi.fn(async () => ({ latitude: 4, longitude: -74 })),
    lastKnown: vi.fn(async () => ({ latitude: 5, longitude: -75, at: 0 })),
    placeOf: async () => undefined,
  }
  const tellAnswer = vi.fn()
  const question = new PositionQuestion({
    position,
    preferences: {
      ensureInitialized: async () => {},
      getText: (key) => kept.get(key),
      setText: async (key, text) => Boolean(kept.set(key, text)),
      remove: async (key) => void kept.delete(key),
    },
    config: { getClampedInt: () => 30 },
    tellAnswer,
    clock: () => now,
  })
  /** What the reader is asked, what comes of it, and until when they are left alone. */
  async function ask(answer: boolean, options?: { isWished: boolean }) {
    const done = question.ask(options)
    await new Promise((resolve) => setTimeout(resolve))
    const asked = question.question
    if (asked) question.answer(answer)
    return [asked, await done, kept.get('location_prompt_snooze_until')]
  }
  return { ask, position, tellAnswer }
}

test('who has allowed it is not asked', async () => {
  const { ask, position } = openQuestion('granted', { snoozedFor: 3 })
  expect(await ask(true)).toEqual([undefined, true, inDays(3)])
  expect(position.ask).not.toHaveBeenCalled()
})

test('a no keeps for a month, unless the reader asks for it themselves', async () => {
  const { ask, position, tellAnswer } = openQuestion('askable')
  expect(await ask(false)).toEqual(['softPrompt', false, inDays(30)])
  expect(position.ask).not.toHaveBeenCalled()
  expect(await ask(true)).toEqual([undefined, false, inDays(30)])
  expect(await ask(true, { isWished: true })).toEqual(['softPrompt', true, undefined])
  expect(tellAnswer).toHaveBeenCalledExactlyOnceWith(true, 'soft_prompt_request')
})

test('a longer rest of before is cut to what holds now', async () => {
  expect(await openQuestion('askable', { snoozedFor: 90 }).ask(true)).toEqual([undefined, false, inDays(30)])
})

test('a no to the system counts, and one for good leads to its settings', async () => {
  expect(await openQuestion('askable', { allows: false }).ask(true)).toEqual([
    'softPrompt',
    false,
    inDays(30),
  ])
  const { ask, position, tellAnswer } = openQuestion('off', { allows: false })
  expect(await ask(true)).toEqual(['softPrompt', false, inDays(30)])
  expect(position.openSettings).toHaveBeenCalledOnce()
  expect(tellAnswer).toHaveBeenCalledExactlyOnceWith(false, 'open_app_settings')
})

test('whom the phone would ask after all is not sent to its settings', async () => {
  const { ask, position, tellAnswer } = openQuestion('off')
  expect(await ask(true)).toEqual(['softPrompt', true, undefined])
  expect(position.openSettings).not.toHaveBeenCalled()
  expect(tellAnswer).toHaveBeenCalledExactlyOnceWith(true, 'soft_prompt_request')
})

test('a device that fails to ask gives nobody away', async () => {
  const { ask, position } = openQuestion('askable')
  position.ask.mockRejectedValueOnce(new Error('No activity'))
  expect(await ask(true)).toEqual(['softPrompt', false, undefined])
})

test('a coarse position is better than none, and the last one that is known better than that', async () => {
  const { position } = openQuestion('granted')
  const tries: Parameters<typeof findReader>[1] = [[10, { isExact: true }], [15]]
  position.current.mockRejectedValueOnce(new Error('late'))
  expect(await findReader(position, tries)).toEqual({ latitude: 4, longitude: -74 })
  expect(position.current.mock.calls).toEqual(tries.map(([patience, options]) => [patience, options]))
  position.current.mockRejectedValue(new Error('late'))
  expect(await findReader(position, tries)).toMatchObject({ latitude: 5, longitude: -75 })
})
