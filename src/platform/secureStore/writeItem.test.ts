import { expect, test } from 'vitest'
import { MemorySecureStore } from './MemorySecureStore'
import { writeItem } from './writeItem'

test.each([
  [{ code: -25299 }, true],
  [{ code: '-25299' }, true],
  [new Error('The item ALREADY Exists in the keychain'), true],
  [new Error('El elemento ya existe'), true],
  [new Error('disk full'), false],
  ['locked', false],
])('a write refused with %o is repaired: %s', async (refusal, isRepaired) => {
  const store = new MemorySecureStore({ uidUser: 'stale' })
  const write = store.write.bind(store)
  store.write = async (key, text) => {
    if (store.texts.has(key)) throw refusal
    await write(key, text)
  }
  const outcome = await writeItem(store, 'uidUser', '77').catch((error: unknown) => error)
  expect(outcome).toBe(isRepaired ? undefined : refusal)
  expect(store.texts.get('uidUser')).toBe(isRepaired ? '77' : 'stale')
})
