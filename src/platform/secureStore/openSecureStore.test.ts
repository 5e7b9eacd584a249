// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import { openSecureStore } from './openSecureStore'

test('a page hears who reads by now: from other tabs, and when the browser brings it back from its memory', async () => {
  vi.useFakeTimers()
  const store = openSecureStore()
  await store.write('uidUser', '77')
  const heard: (string | undefined)[] = []
  store.follow!((read) => heard.push(read('uidUser')))

  localStorage.setItem('kovarelo-session.uidUser', '78')
  for (const key of ['kovarelo-session.uidUser', 'kovarelo-session.userData', 'kovarelo.theme_mode'])
    window.dispatchEvent(Object.assign(new Event('storage'), { key }))
  vi.runAllTimers()
  expect(heard).toEqual(['78'])

  localStorage.clear()
  for (const persisted of [false, true])
    window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted }))
  expect(heard).toEqual(['78', undefined])
  vi.useRealTimers()
})
