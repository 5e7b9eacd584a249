import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { TagsService } from './TagsService'
import { UserBehaviorTagManager } from './UserBehaviorTagManager'

beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-05-04T10:00:00Z') }))
afterEach(() => void vi.useRealTimers())

/** A device with the push service, which a test can put to sleep or break. */
function device() {
  const tags: Record<string, string> = {}
  const state = { isInForeground: true, isSubscribed: true, isBroken: false }
  /** How many changes each request had: the phone collects them for as long as there are more. */
  const requests: number[] = []
  let last = Number.NEGATIVE_INFINITY
  const collect = (changes: number) => {
    if (Date.now() - last > 5000) requests.push(0)
    requests[requests.length - 1]! += changes
    last = Date.now()
  }
  const sdk = {
    isSubscribed: async () => state.isSubscribed,
    async add(added: Readonly<Record<string, string>>) {
      if (state.isBroken) throw new Error('broken')
      collect(Object.keys(added).length)
      Object.assign(tags, added)
    },
    async remove(names: readonly string[]) {
      if (state.isBroken) throw new Error('broken')
      collect(names.length)
      for (const name of names) delete tags[name]
    },
    read: async () => ({ ...tags }),
  }
  const waiting = new Set<() => unknown>()
  const whenBack = (load: () => unknown) => {
    waiting.add(load)
    return () => {}
  }
  const connection = { isDeviceOffline: false, whenBack, reloadAfterLoss: whenBack }
  const service = new TagsService({ tags: sdk, lifecycle: state, connection })
  return { tags, state, service, waiting, connection, requests }
}

test('tags wait until the device can receive notifications', async () => {
  const { tags, state, service } = device()
  state.isSubscribed = false
  await service.sendTags({ a: '1', b: '1' })
  await service.deleteTags([' a ', ''])
  await vi.advanceTimersByTimeAsync(2000)
  expect([tags, await service.getTags()]).toEqual([{}, undefined])
  state.isSubscribed = true
  void service.processPendingQueue()
  await vi.advanceTimersByTimeAsync(3000)
  expect(tags).toEqual({ b: '1' })
})

test('what is wished while others are on their way is not lost, nor what failed', async () => {
  const { tags, state, service } = device()
  void service.sendTags({ topic: 'old' })
  await vi.advanceTimersByTimeAsync(100)
  state.isSubscribed = false
  void service.sendTags({ topic: 'new' })
  await vi.advanceTimersByTimeAsync(1000)
  state.isSubscribed = true
  state.isBroken = true
  await vi.advanceTimersByTimeAsync(2000)
  expect(tags).toEqual({ topic: 'old' })
  state.isBroken = false
  void service.processPendingQueue()
  await vi.advanceTimersByTimeAsync(3000)
  expect(tags).toEqual({ topic: 'new' })
})

test('a wish that found no network counts all the same, and is told when there is one', async () => {
  const { tags, state, service, waiting } = device()
  tags.old = 'true'
  state.isBroken = true
  await service.sendTags({ topic: 'true' })
  await service.deleteTags(['old'])
  expect([tags, await service.getTags()]).toEqual([{ old: 'true' }, { topic: 'true' }])
  state.isBroken = false
  expect(waiting.size).toBe(1)
  for (const load of waiting) load()
  await vi.advanceTimersByTimeAsync(4000)
  expect(tags).toEqual({ topic: 'true' })
})

test('no request has more changes than the push service takes, however many are wished at once', async () => {
  const { tags, service, waiting, connection, requests } = device()
  const names = (word: string, count: number) => Array.from({ length: count }, (_, each) => `${word}-${each}`)
  const all = (word: string, count: number) =>
    Object.fromEntries(names(word, count).map((name) => [name, 'true']))
  void service.sendTags(all('usage', 20))
  await vi.advanceTimersByTimeAsync(4000)
  void service.sendTags(all('topic', 120))
  await vi.advanceTimersByTimeAsync(1000)
  // Meanwhile the reader has thought otherwise.
  void service.deleteTags(names('topic', 120))
  await vi.advanceTimersByTimeAsync(60_000)
  expect(Object.keys(tags)).toEqual(names('usage', 20))
  expect(Math.max(...requests)).toBe(50)

  // Without a network the phone would collect them all.
  connection.isDeviceOffline = true
  void service.sendTags(all('topic', 120))
  await vi.advanceTimersByTimeAsync(60_000)
  expect(Object.keys(tags)).toHaveLength(20)
  connection.isDeviceOffline = false
  for (const load of waiting) load()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(Object.keys(tags)).toHaveLength(140)
  expect(Math.max(...requests)).toBe(50)
})

test('whoever leaves is kept for what has not had its turn yet, and for nothing else', async () => {
  const { tags, service } = device()
  const leave = async () => {
    await service.tellRest()
    service.forgetPending()
  }
  void service.sendTags(
    Object.fromEntries(Array.from({ length: 70 }, (_, each) => [`topic-${each}`, 'true'])),
  )
  await vi.advanceTimersByTimeAsync(1000)
  const left = leave()
  await vi.advanceTimersByTimeAsync(6000)
  await left
  expect(Object.keys(tags)).toHaveLength(70)
  await leave()
})

test('nothing that was said of one reader reaches the next', async () => {
  const { tags, state, service } = device()
  state.isInForeground = false
  await service.sendTags({ plan: 'premium' })
  service.forgetPending()
  state.isInForeground = true
  await vi.advanceTimersByTimeAsync(5000)
  expect(tags).toEqual({})
})

function reader(kept?: object) {
  const stored = new Map([['user_behavior_usage_v1', JSON.stringify(kept ?? {})]])
  const tags: Record<string, string> = {}
  const pushed: string[] = []
  const usage = new UserBehaviorTagManager({
    preferences: {
      getText: (key) => stored.get(key),
      setText: async (key, text) => Boolean(stored.set(key, text)),
    },
    tags: {
      async sendTags(sent) {
        pushed.push(Object.keys(sent)[0]!)
        Object.assign(tags, sent)
      },
    },
    lifecycle: { subscribe: () => () => {} },
  })
  usage.loadForUser(undefined)
  pushed.length = 0
  return { usage, tags, pushed, stored }
}

test('each use counts, and so does that something was used at all, for three minutes', () => {
  const { usage, tags } = reader()
  usage.recordUsage('playlist')
  usage.recordUsage('playlist')
  expect(tags).toMatchObject({
    usage_playlist: 'true',
    usage_playlist_count: '2',
    usage_playlist_last: '2026-05-04T10:00:00.000Z',
    usage_3min: 'true',
    usage_3min_count: '2',
    usage_mynews: 'false',
  })
  vi.advanceTimersByTime(3 * 60_000)
  expect([tags.usage_3min, tags.usage_playlist]).toEqual(['false', 'true'])
})

test('what is known of earlier use only raises the count', () => {
  const { usage, tags, pushed } = reader({
    anonymous: { usage_chatbot: { flag: true, count: '7', last: 'x' } },
  })
  usage.ensureUsage('chatbot', new Date('2026-05-01T00:00:00Z'), 3)
  expect(tags).toMatchObject({ usage_chatbot_count: '7', usage_chatbot_last: '2026-05-01T00:00:00.000Z' })
  pushed.length = 0
  usage.ensureUsage('chatbot', new Date('2026-04-01T00:00:00Z'), 7)
  expect(pushed).toEqual([])
})

test('each reader of a device has counts of their own', () => {
  const { usage, tags, pushed } = reader()
  usage.recordUsage('myNews')
  usage.loadForUser('ana')
  expect([tags.usage_mynews_count, pushed.length]).toEqual(['0', 2 + 5])
  usage.loadForUser(undefined)
  expect(tags.usage_mynews_count).toBe('1')
})
