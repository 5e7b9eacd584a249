// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { FakeAddressBar } from './fakeAddressBar'
import { Router } from './Router'
import { PageScope, RouterScope } from './RouterScope'
import { useWhenLeft } from './useWhenLeft'

function Page({ onLeft }: { onLeft: () => void }) {
  useWhenLeft(onLeft)
  return null
}

test('a page is left by its reader, not with the window that a phone makes anew', () => {
  const router = new Router(new FakeAddressBar('/home'))
  router.start()
  router.push('/playlist')
  const entry = router.current
  const onLeft = vi.fn()
  const openWindow = () =>
    render(
      <RouterScope router={router}>
        <PageScope entry={entry} isActive>
          <Page onLeft={onLeft} />
        </PageScope>
      </RouterScope>,
    )
  openWindow().unmount()
  expect(onLeft).not.toHaveBeenCalled()
  const { unmount } = openWindow()
  act(router.back)
  unmount()
  expect(onLeft).toHaveBeenCalledOnce()
})
