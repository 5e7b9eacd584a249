// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import { FakeAddressBar } from '@/navigation/fakeAddressBar'
import { Router } from '@/navigation/Router'
import { keepClearOfNotch } from './keepClearOfNotch'

test('held sideways, pages end beside the notch, and films fill the screen', () => {
  document.head.innerHTML = '<meta name="viewport" content="width=device-width, viewport-fit=cover">'
  const sideways = Object.assign(new EventTarget(), { matches: false })
  vi.stubGlobal('matchMedia', () => sideways)
  const router = new Router(new FakeAddressBar('/home'))
  router.start()
  const stop = keepClearOfNotch(router)
  const fills = () => document.querySelector('meta')!.content.includes('cover')
  expect(fills()).toBe(true)
  sideways.matches = true
  sideways.dispatchEvent(new Event('change'))
  const filled = ['/home-express', '/home-profile', '/express-media-player', '/home'].map((location) => {
    router.go(location)
    return fills()
  })
  expect(filled).toEqual([true, false, true, false])
  stop()
  expect(fills()).toBe(true)
  vi.unstubAllGlobals()
})
