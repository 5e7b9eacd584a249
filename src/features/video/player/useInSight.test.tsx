// @vitest-environment happy-dom
import { act, cleanup, renderHook } from '@testing-library/react'
import { Dimensions } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { listMovement } from '@/ui/lists/listMovement'
import { useInSight } from './useInSight.native'

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 400, height: 800, scale: 1, fontScale: 1 })
})
afterEach(() => {
  cleanup()
  vi.useRealTimers()
})

test('a film that rests on a phone is hardly looked for, one that moves leaves the sight at once', () => {
  let top = 0
  const measure = vi.fn((tell: (...box: number[]) => void) => tell(0, top, 100, 50))
  const view = { current: { measureInWindow: measure } } as never
  const { result, rerender } = renderHook(({ isWanted }) => useInSight(view, isWanted), {
    initialProps: { isWanted: true },
  })
  const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds))
  pass(400)
  expect(result.current).toBe(true)
  pass(59_600)
  expect(measure.mock.calls.length).toBeLessThan(20)

  top = -60
  listMovement.tell()
  pass(400)
  expect(result.current).toBe(false)

  rerender({ isWanted: false })
  measure.mockClear()
  pass(60_000)
  expect(measure).not.toHaveBeenCalled()
})
