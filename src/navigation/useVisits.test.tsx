// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { AppState } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Entry } from './Router'
import { PageScope } from './RouterScope'
import { useVisits } from './useVisits'

const entry = { key: '1', location: '/opinion' } as Entry
const listeners = new Set<(state: 'active' | 'background') => void>()
const tell = (state: 'active' | 'background') =>
  act(() => {
    for (const listener of listeners) listener(state)
  })

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener as never)
    return { remove: () => listeners.delete(listener as never) } as never
  })
})
afterEach(() => void vi.useRealTimers())

function Screen({ visit }: { visit: (patience: number) => void }) {
  useVisits(visit, [visit])
  return null
}

test('whoever comes from another page has patience, whoever has only looked away is where they were', () => {
  const visit = vi.fn()
  const page = (isActive: boolean) => (
    <PageScope entry={entry} isActive={isActive}>
      <Screen visit={visit} />
    </PageScope>
  )
  const { rerender } = render(page(true))
  const wait = (minutes: number) => vi.advanceTimersByTime(minutes * 60_000)
  const away: Record<string, (minutes: number) => void> = {
    page: (minutes) => {
      rerender(page(false))
      wait(minutes)
      rerender(page(true))
    },
    app: (minutes) => {
      tell('background')
      wait(minutes)
      tell('active')
    },
    // The app sleeps and wakes behind another page.
    both: (minutes) => {
      rerender(page(false))
      away.app!(minutes)
      rerender(page(true))
    },
    // A notification wakes the app, and leads to its article.
    notification: (minutes) => {
      away.app!(minutes)
      wait(0.05)
      away.page!(3)
    },
    // The same while the app is on its way into the foreground.
    'early notification': (minutes) => {
      tell('background')
      wait(minutes)
      rerender(page(false))
      tell('active')
      wait(3)
      rerender(page(true))
    },
    // A look at the screen, and a minute later the notification.
    'second look': (minutes) => {
      away.app!(minutes)
      wait(0.05)
      away.notification!(1)
    },
  }
  const patience = (where: string, minutes: number) => {
    wait(1)
    visit.mockClear()
    away[where]!(minutes)
    return visit.mock.calls.flat()
  }
  expect(visit.mock.calls.flat()).toEqual([60_000])
  for (const [where, minutes, expected] of [
    ['page', 2, [0]],
    ['page', 20, [60_000]],
    ['app', 2, [0]],
    ['app', 600, [1000]],
    ['both', 2, [0]],
    ['both', 600, [60_000]],
    ['notification', 2, [0, 0]],
    ['notification', 600, [1000, 60_000]],
    ['page', 2, [0]],
    ['early notification', 2, [0]],
    ['early notification', 600, [60_000]],
    ['second look', 600, [1000, 0, 60_000]],
  ] as const)
    expect([where, minutes, patience(where, minutes)]).toEqual([where, minutes, expected])
})
