import { expect, test, vi } from 'vitest'
import { FakeAddressBar } from './fakeAddressBar'
import { Router } from './Router'
import { watchNavigation } from './watchNavigation'

test('only ways from one page to another are measured, not those between the sections of the home', () => {
  vi.stubGlobal('requestAnimationFrame', () => 0)
  const router = new Router(new FakeAddressBar('/home'))
  router.start()
  const ways: string[] = []
  const watch = () =>
    watchNavigation(router, {
      performance: {
        enabled: true,
        startTrace: async (_, { from, to } = {}) => void ways.push(`${from} ${to}`),
        stopTrace: async () => {},
      },
      isTracingEnabled: () => true,
      refreshSystemBars: () => {},
    })
  const stop = watch()
  router.go('/home?section=deportes')
  router.push('/home/article-detail/5')
  router.back()
  stop()
  // Android has made another window.
  const stopAgain = watch()
  router.back()
  stopAgain()
  vi.unstubAllGlobals()
  expect(ways).toEqual(['unknown home', 'home article-detail', 'article-detail home'])
})
