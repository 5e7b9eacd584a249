import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { setLogWriter } from '@/core/diagnostics/log'
import { MemoryPreferences } from '@/platform/preferences/MemoryPreferences'
import { MemorySecureStore } from '@/platform/secureStore/MemorySecureStore'
import { SecureSessionStorage } from './SecureSessionStorage'
import { SharedPreferencesService } from './SharedPreferencesService'

let logged: string[]

beforeEach(() => {
  logged = []
  setLogWriter((line) => logged.push(line))
  vi.useFakeTimers()
})
afterEach(() => {
  setLogWriter(undefined)
  vi.useRealTimers()
})

function service(
  open: () => Promise<MemoryPreferences>,
  session = new SecureSessionStorage(new MemorySecureStore()),
) {
  return { preferences: new SharedPreferencesService(open, session), session }
}

test('before the store is open, reads give nothing and writes are refused', async () => {
  const store = new MemoryPreferences({ clevertap_enabled: 'false' })
  const { preferences } = service(async () => store)
  expect(preferences.getBool('clevertap_enabled')).toBeUndefined()
  expect(await preferences.setBool('clevertap_enabled', true)).toBe(false)
  await preferences.ensureInitialized()
  expect(preferences.getBool('clevertap_enabled')).toBe(false)
})

test('a store that opens at the third attempt', async () => {
  const open = vi.fn(async () => new MemoryPreferences())
  open.mockRejectedValueOnce(new Error('busy')).mockRejectedValueOnce(new Error('busy'))
  const { preferences } = service(open)
  const ready = preferences.ensureInitialized()
  await vi.advanceTimersByTimeAsync(500)
  expect(open).toHaveBeenCalledTimes(2)
  await vi.advanceTimersByTimeAsync(999)
  expect(open).toHaveBeenCalledTimes(2)
  await vi.advanceTimersByTimeAsync(1)
  await ready
  expect(preferences.isReady).toBe(true)
  expect(logged).toEqual([
    'SharedPreferences initialization failed (attempt 1/3)',
    'SharedPreferences initialization failed (attempt 2/3)',
  ])
})

test('a store that never opens is reported, and the next call tries again', async () => {
  let isBroken = true
  const { preferences } = service(async () => {
    if (isBroken) throw new Error('no disk')
    return new MemoryPreferences()
  })
  const failure = expect(preferences.ensureInitialized()).rejects.toThrow(
    'Failed to initialize SharedPreferences after 3 attempts: Error: no disk',
  )
  await vi.advanceTimersByTimeAsync(1500)
  await failure
  isBroken = false
  await preferences.ensureInitialized()
  expect(preferences.isReady).toBe(true)
})

test('every kind of value comes back; a damaged one counts as missing', async () => {
  const { preferences } = service(
    async () => new MemoryPreferences({ flag: 'si', number: 'doce', list: '[1,', empty: '' }),
  )
  await preferences.ensureInitialized()
  expect(preferences.getBool('flag')).toBeUndefined()
  expect(preferences.getNumber('number')).toBeUndefined()
  expect(preferences.getNumber('empty')).toBeUndefined()
  expect(preferences.getTextList('list')).toBeUndefined()

  await preferences.setBool('flag', false)
  await preferences.setNumber('number', 0.5)
  await preferences.setText('text', '')
  await preferences.setTextList('list', ['a,b', ''])
  expect(preferences.getBool('flag')).toBe(false)
  expect(preferences.getNumber('number')).toBe(0.5)
  expect(preferences.getText('text')).toBe('')
  expect(preferences.getTextList('list')).toEqual(['a,b', ''])
})

test('a failed write is logged and gives false', async () => {
  const store = new MemoryPreferences()
  const { preferences } = service(async () => store)
  await preferences.ensureInitialized()
  store.write = async () => {
    throw new Error('disk full')
  }
  expect(await preferences.setBool('seen', true)).toBe(false)
  expect(logged).toEqual(['SharedPreferencesService: Error saving bool "seen": Error: disk full'])
})

test('signing out clears what is not kept', async () => {
  const store = new MemoryPreferences({ theme_mode: 'dark', my_topics: '[]' })
  const { preferences } = service(async () => store)
  await preferences.ensureInitialized()
  await preferences.clear((key) => key === 'theme_mode')
  expect(store.keys()).toEqual(['theme_mode'])
})

test('the signed-in reader; a missing one is logged once in a row', async () => {
  const { preferences, session } = service(async () => new MemoryPreferences())
  const missing = '[KV-DEBUG][PREFS_USER] 📰 Usuario solicitado: No hay datos guardados'
  preferences.getSavedUser()
  expect(preferences.getSavedUser()).toBeUndefined()
  expect(logged).toEqual([missing])

  session.set('userData', '{"uid":"77","firstname":"Ana","phone_code":"(+57)","email":null}')
  expect(preferences.getSavedUser()).toEqual({
    uid: '77',
    firstName: 'Ana',
    lastName: '',
    username: '',
    email: '',
    phone: '',
    phoneCode: '+57',
    documentTypeId: 0,
    document: '',
  })

  for (const damaged of ['{"uid":{}}', '[]', '{', '{"document_type_id":"CC"}']) {
    session.set('userData', damaged)
    expect(preferences.getSavedUser()).toBeUndefined()
  }
  session.set('userData', '')
  preferences.getSavedUser()
  expect(logged.filter((line) => line === missing)).toHaveLength(2)
})
