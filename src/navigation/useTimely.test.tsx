// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { hours, minutes } from '@/core/time/durations'
import { relativeTime } from '@/core/time/relativeTime'
import { PageScope } from './RouterScope'
import { useTimely } from './useTimely'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

let drawn = 0
function Age({ of }: { of: number }) {
  drawn++
  return useTimely((now) => relativeTime(of, now))
}

test('"Hace 5 min" stays true while somebody sees it, and draws nothing for anybody else', () => {
  const then = Date.now() / 1000
  const page = (isActive: boolean) => (
    <PageScope entry={{} as never} isActive={isActive}>
      <Age of={then} />
    </PageScope>
  )
  const pass = (time: number) => act(() => void vi.advanceTimersByTime(time))
  const { container, rerender } = render(page(true))
  pass(5 * minutes)
  expect(container.textContent).toBe('Hace 5 min')
  pass(3 * hours)
  const before = drawn
  pass(30 * minutes)
  expect([container.textContent, drawn]).toEqual(['Hace 3 h', before])

  rerender(page(false))
  expect(vi.getTimerCount()).toBe(0)
  pass(8 * hours)
  rerender(page(true))
  expect(container.textContent).toBe('Hace 11 h')
})
