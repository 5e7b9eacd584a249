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
  }
  for (const [where, minutes] of [
    ['page', 2],
    ['page', 20],
    ['app', 2],
    ['app', 600],
    ['both', 2],
    ['both', 600],
  ] as const)
    away[where]!(minutes)
  expect(visit.mock.calls.flat()).toEqual([60_000, 0, 60_000, 0, 1000, 0, 60_000])
})
