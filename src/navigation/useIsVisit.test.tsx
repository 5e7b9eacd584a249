// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { afterEach, expect, test } from 'vitest'
import { FakeAddressBar } from './fakeAddressBar'
import { type Entry, Router } from './Router'
import { PageScope, RouterScope, useRouter } from './RouterScope'
import { useIsVisit } from './useIsVisit'

afterEach(cleanup)

interface TabProps {
  isChosen: boolean
  onVisit: () => void
}

const Tab = observer(function Tab({ isChosen, onVisit }: TabProps) {
  const isVisit = useIsVisit(isChosen)
  useEffect(() => {
    if (isVisit) onVisit()
  }, [isVisit, onVisit])
  return null
})

/** Lives on wherever its reader is. */
const Home = observer(function Home({ home, ...tab }: TabProps & { home: Entry }) {
  const isOnTop = useRouter().current.key === home.key
  return (
    <PageScope entry={home} isActive={isOnTop && tab.isChosen}>
      <Tab {...tab} />
    </PageScope>
  )
})

test('a tab of the home is visited anew after another tab or place, not after an article over it', () => {
  const router = new Router(new FakeAddressBar('/home-club'))
  router.start()
  router.go('/home')
  const home = router.current
  let visits = 0
  const onVisit = () => void visits++
  const page = (isChosen: boolean) => (
    <RouterScope router={router}>
      <Home {...{ home, isChosen, onVisit }} />
    </RouterScope>
  )
  const { rerender } = render(page(true))
  const visitsAfter = (step: () => void) => {
    act(step)
    return visits
  }
  expect(visits).toBe(1)
  expect(visitsAfter(() => router.push('/home/article-detail/7'))).toBe(1)
  expect(visitsAfter(() => router.back())).toBe(1)
  expect(visitsAfter(() => router.go('/home-club'))).toBe(1)
  expect(visitsAfter(() => router.back())).toBe(2)
  rerender(page(false))
  rerender(page(true))
  expect(visits).toBe(3)
  // A link from outside leads to an article with the home below, which nobody sees yet.
  act(() => router.go('/home-club'))
  expect(visitsAfter(() => router.openOver('/home', '/home/article-detail/8'))).toBe(3)
  expect(visitsAfter(() => router.back())).toBe(4)
})
