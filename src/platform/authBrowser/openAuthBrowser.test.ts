// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from 'vitest'
import { openAuthBrowser } from './openAuthBrowser'

afterEach(() => vi.unstubAllGlobals())

/** As `public/index.html` does it in the window that the sign-in has come back to. */
const comeBack = (detail: string) =>
  !window.dispatchEvent(new CustomEvent('kovarelo-sign-in', { detail, cancelable: true }))

test('whoever waits for a sign-in takes its address and closes its window; nobody else does', async () => {
  const popup = { closed: false, close: vi.fn() }
  vi.stubGlobal('open', () => popup)
  const address = openAuthBrowser('https://id.example/auth', '/oauth2redirect')
  expect(comeBack('https://kovarelo.example/oauth2redirect?code=1')).toBe(true)
  expect(await address).toBe('https://kovarelo.example/oauth2redirect?code=1')
  expect(popup.close).toHaveBeenCalled()
  expect(comeBack('https://kovarelo.example/oauth2redirect?code=2')).toBe(false)

  const closed = openAuthBrowser('https://id.example/auth', '/oauth2redirect')
  popup.closed = true
  expect(await closed).toBeUndefined()
})

test('where no other window can be had, the sign-in takes the place of the app until its reader steps back', async () => {
  vi.stubGlobal('open', () => null)
  const assign = vi.fn()
  vi.stubGlobal('location', { assign })
  const address = openAuthBrowser('https://id.example/auth', '/oauth2redirect')
  expect(assign).toHaveBeenCalledWith('https://id.example/auth')
  window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }))
  expect(await address).toBeUndefined()
})
