import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { setLogWriter } from '@/core/diagnostics/log'
import { MemoryPreferences } from '@/platform/preferences/MemoryPreferences'
import { MemorySecureStore } from '@/platform/secureStore/MemorySecureStore'
import { SecureSessionStorage } from './SecureSessionStorage'

const usedBefore = { 'keycloak:hasRunBefore': 'true' }
let logged: string[]

beforeEach(() => {
  logged = []
  setLogWriter((line) => logged.push(line))
})
afterEach(() => setLogWriter(undefined))

/** Writes are queued; a load at the end of the queue shows that they are done. */
async function settled(session: SecureSessionStorage) {
  await session.initialize(new MemoryPreferences(usedBefore))
}

test.each([
  ['only in the preferences', {}, { refreshToken: 'old' }, 'old'],
  ['in both places', { refreshToken: 'new' }, { refreshToken: 'old' }, 'new'],
  ['only in the secure store', { refreshToken: 'new' }, {}, 'new'],
  ['empty in the preferences', {}, { refreshToken: '' }, ''],
])('a token %s', async (_, secure, plain, expected) => {
  const secureStore = new MemorySecureStore(secure)
  const preferences = new MemoryPreferences({ ...usedBefore, ...plain })
  const session = new SecureSessionStorage(secureStore)
  await session.initialize(preferences)
  expect(session.get('refreshToken')).toBe(expected)
  expect(secureStore.texts.get('refreshToken') ?? '').toBe(expected)
  expect(preferences.read('refreshToken') ?? '').toBe('')
})

test('one unreadable key keeps its plain copy and does not stop the others', async () => {
  const secureStore = new MemorySecureStore({ uidUser: '77' })
  const read = secureStore.read.bind(secureStore)
  secureStore.read = async (key) => {
    if (key === 'documentType') throw new Error('locked')
    return read(key)
  }
  const preferences = new MemoryPreferences({ ...usedBefore, documentType: 'CC' })
  const session = new SecureSessionStorage(secureStore)
  await session.initialize(preferences)
  expect(session.get('documentType')).toBe('')
  expect(preferences.read('documentType')).toBe('CC')
  expect(session.get('uidUser')).toBe('77')
  expect(logged).toEqual(['SecureSessionStorage: Error migrating key "documentType": Error: locked'])
})

test('a new installation starts signed out, once; an update keeps the session', async () => {
  const keychain = new MemorySecureStore(
    { accessTokenUser: 'former', 'keycloak-refresh-token': 'former' },
    true,
  )
  const preferences = new MemoryPreferences()
  await new SecureSessionStorage(keychain).initialize(preferences)
  expect(keychain.texts.size).toBe(0)

  keychain.texts.set('accessTokenUser', 'mine')
  const secondStart = new SecureSessionStorage(keychain)
  await secondStart.initialize(preferences)
  expect(secondStart.get('accessTokenUser')).toBe('mine')

  const updated = new SecureSessionStorage(keychain)
  await updated.initialize(new MemoryPreferences({ theme_mode: 'dark' }))
  expect(updated.get('accessTokenUser')).toBe('mine')
})

test('who signs in while the old session loads stays signed in', async () => {
  const secureStore = new MemorySecureStore({ accessTokenUser: 'old' })
  const session = new SecureSessionStorage(secureStore)
  const loading = session.initialize(new MemoryPreferences(usedBefore))
  session.set('accessTokenUser', 'new')
  await loading
  expect(session.get('accessTokenUser')).toBe('new')
  await vi.waitFor(() => expect(secureStore.texts.get('accessTokenUser')).toBe('new'))
})

test('writes follow one another, and the last one stays', async () => {
  const secureStore = new MemorySecureStore()
  let running = 0
  secureStore.write = async (key, text) => {
    expect(++running).toBe(1)
    await new Promise((resolve) => setTimeout(resolve, text === 'first' ? 5 : 0))
    running--
    secureStore.texts.set(key, text)
  }
  const session = new SecureSessionStorage(secureStore)
  session.set('ssoSession', 'first')
  session.set('ssoSession', 'second')
  expect(session.get('ssoSession')).toBe('second')
  await settled(session)
  expect(secureStore.texts.get('ssoSession')).toBe('second')
})

test('a write that the device refuses is named, and stops none of the others', async () => {
  const secureStore = new MemorySecureStore({ uidUser: 'stale' })
  const write = secureStore.write.bind(secureStore)
  secureStore.write = async (key, text) => {
    if (secureStore.texts.has(key)) throw new Error('disk full')
    await write(key, text)
  }
  const session = new SecureSessionStorage(secureStore)
  session.set('uidUser', '77')
  session.set('documentNumber', '1000')
  await settled(session)
  expect(secureStore.texts.get('documentNumber')).toBe('1000')
  expect(logged).toEqual(['SecureSessionStorage: Error writing key "uidUser": Error: disk full'])
})
