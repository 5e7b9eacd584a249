import { expect, test, vi } from 'vitest'
import { menuServices } from './menuServices'
import type { Services } from './Services'

/** A phone that still loads what the bell needs when it is touched. */
function touchBell() {
  const current = { route: { name: 'home' } }
  const router = { current, pushNamed: vi.fn() }
  let arrive = (_: object) => {}
  let fail = (_: Error) => {}
  const load = () =>
    new Promise<object>((resolve, reject) => {
      arrive = resolve
      fail = reject
    })
  const opened = menuServices({ router, late: { load } } as unknown as Services).notifications.open()
  const notifications = { permission: { isSubscribed: async () => true } }
  const lose = () => fail(new TypeError('Failed to fetch dynamically imported module'))
  return { current, router, opened, load: () => arrive({ notifications }), lose }
}

test('the bell leads to the notifications, unless the reader has gone elsewhere meanwhile', async () => {
  const waiting = touchBell()
  waiting.load()
  await waiting.opened
  expect(waiting.router.pushNamed).toHaveBeenCalledWith('notification-center')

  const offline = touchBell()
  offline.lose()
  await offline.opened
  expect(offline.router.pushNamed).toHaveBeenCalledWith('notification-center')

  const gone = touchBell()
  gone.current.route.name = 'article-detail'
  gone.load()
  await gone.opened
  expect(gone.router.pushNamed).not.toHaveBeenCalled()
})
