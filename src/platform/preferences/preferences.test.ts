import { expect, test } from 'vitest'
import { MirroredPreferences, type SlowStorage } from './MirroredPreferences'
import { WebStorageArea } from './WebStorageArea'

function slowStorage(initial: Record<string, string> = {}) {
  const texts = new Map(Object.entries(initial))
  const calls: string[] = []
  const storage: SlowStorage = {
    getAllKeys: async () => [...texts.keys()],
    multiGet: async (keys) => keys.map((key) => [key, texts.get(key) ?? null]),
    async setItem(key, text) {
      calls.push(`${key}=${text} begins`)
      await new Promise((resolve) => setTimeout(resolve, text.length))
      if (text === 'refused') throw new Error('disk full')
      texts.set(key, text)
      calls.push(`${key}=${text} ends`)
    },
    removeItem: async (key) => void texts.delete(key),
  }
  return { storage, texts, calls }
}

test('a phone answers at once and keeps changes in the order of the calls, past a failure', async () => {
  const { storage, texts, calls } = slowStorage({ theme: 'dark' })
  const preferences = await MirroredPreferences.open(storage)
  expect(preferences.read('theme')).toBe('dark')

  const writes = [
    preferences.write('a', 'a long text'),
    preferences.write('a', 'refused'),
    preferences.write('a', 'last'),
    preferences.remove('theme'),
  ]
  expect(preferences.read('a')).toBe('last')
  expect(preferences.keys()).toEqual(['a'])

  const results = await Promise.allSettled(writes)
  expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled', 'fulfilled'])
  expect(calls).toEqual([
    'a=a long text begins',
    'a=a long text ends',
    'a=refused begins',
    'a=last begins',
    'a=last ends',
  ])
  expect([...texts]).toEqual([['a', 'last']])
})

class FullStorage extends Map<string, string> {
  getItem = (key: string) => this.get(key) ?? null
  removeItem = (key: string) => void this.delete(key)
  setItem = () => {
    throw new Error('QuotaExceededError')
  }
}

test('a full browser storage remembers for this visit and does not bring back the older text', async () => {
  const storage = new FullStorage([['app.theme', 'light']])
  const preferences = new WebStorageArea(() => storage as unknown as Storage, 'app.')
  expect(preferences.read('theme')).toBe('light')
  expect(await preferences.write('theme', 'dark')).toBe(false)
  expect(preferences.read('theme')).toBe('dark')
  expect(storage.size).toBe(0)
})

test('a blocked browser storage breaks nothing', async () => {
  const preferences = new WebStorageArea(() => {
    throw new Error('SecurityError')
  }, 'app.')
  expect(preferences.read('theme')).toBeUndefined()
  await preferences.write('theme', 'dark')
  expect(preferences.keys()).toEqual(['theme'])
  await preferences.remove('theme')
  expect(preferences.read('theme')).toBeUndefined()
})
