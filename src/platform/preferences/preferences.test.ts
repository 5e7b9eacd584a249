import { expect, test } from 'vitest'
import { MirroredPreferences, type SlowStorage } from './MirroredPreferences'
import { WebStorageArea } from './WebStorageArea'

function slowStorage(initial: Record<string, string> = {}) {
  const texts = new Map(Object.entries(initial))
  const calls: string[] = []
  const storage: SlowStorage = {
    getAllKeys: async () => [...texts.keys()],
    async getItem(key) {
      const text = texts.get(key) ?? null
      if (text === 'too long') throw new Error('Row too big to fit into CursorWindow')
      return text
    },
    multiGet: (keys) => Promise.all(keys.map(async (key) => [key, await storage.getItem(key)] as const)),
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
  const preferences = await MirroredPreferences.open(storage, emptyLuggage)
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

test('a text that the phone no longer gives back takes no other with it, and a phone that gives none counts as closed', async () => {
  const open = (texts: Record<string, string>) =>
    MirroredPreferences.open(slowStorage(texts).storage, emptyLuggage)
  expect((await open({ talks: 'too long', theme: 'dark' })).read('theme')).toBe('dark')
  await expect(open({ talks: 'too long' })).rejects.toThrow()
})

const emptyLuggage = {
  read: async () => {
    throw new Error('There is no such file')
  },
  write: async () => {},
}

test('a new phone begins with the look and the guides of the last one, and with nothing that the reader has kept', async () => {
  let file = ''
  const luggage = { read: async () => file, write: async (text: string) => (file = text) }
  const old = await MirroredPreferences.open(slowStorage().storage, luggage)
  await Promise.all([
    old.write('theme_mode', 'light'),
    old.write('coach_mark_menu', 'true'),
    old.write('cintillo_personalization_v1', '{}'),
    old.write('chatbot_history', 'what somebody has asked'),
    old.write('performance_install_id', 'the old phone'),
    old.write('remembered_email', 'ana@example.test'),
    old.write('theme_mode', 'dark'),
    old.remove('cintillo_personalization_v1'),
  ])
  const { storage, texts } = slowStorage()
  const next = await MirroredPreferences.open(storage, luggage)
  expect(next.keys()).toEqual(['theme_mode', 'coach_mark_menu'])
  expect(next.read('theme_mode')).toBe('dark')
  await next.write('theme_mode', 'light')
  expect(texts.get('coach_mark_menu')).toBe('true')
  // Where the app has been before, nothing comes back.
  file = '[["theme_mode","dark"]]'
  expect((await MirroredPreferences.open(storage, luggage)).read('theme_mode')).toBe('light')
})

class FullStorage extends Map<string, string> {
  getItem = (key: string) => this.get(key) ?? null
  removeItem = (key: string) => void this.delete(key)
  setItem = (_key: string, _text: string): void => {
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

test('a full browser storage gives up the news before what its reader has asked', async () => {
  const storage = new FullStorage([
    ['kovarelo-kept.front-page', 'the news'],
    ['app.talks', 'one'],
  ])
  storage.setItem = (key, text) => {
    if (storage.has('kovarelo-kept.front-page')) throw new Error('QuotaExceededError')
    storage.set(key, text)
  }
  const preferences = new WebStorageArea(() => storage as unknown as Storage, 'app.')
  expect(await preferences.write('talks', 'one, two')).toBe(true)
  expect([...storage]).toEqual([['app.talks', 'one, two']])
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
