// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { useCarrying } from './useCarrying'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const keys = Array.from({ length: 20 }, (_, place) => `${place}`)

test('a list runs on under a carried row that is near its edge, not under one that is only pressed', () => {
  const onMove = vi.fn()
  const scrollTo = vi.fn()
  const view = { measureInWindow: (tell: (...box: number[]) => void) => tell(0, 100, 390, 600) }
  const { result } = renderHook(() =>
    useCarrying({
      scroller: { current: { scrollTo } } as never,
      window: { current: view } as never,
      keys,
      onMove,
    }),
  )
  for (const key of keys) result.current.rowOf(key).height = 60
  result.current.scroll.height = 1200
  act(() => result.current.take('9', 690))
  act(() => vi.advanceTimersByTime(150))
  act(() => result.current.letGo())
  expect(scrollTo).not.toHaveBeenCalled()
  expect(onMove).not.toHaveBeenCalled()

  act(() => result.current.take('9', 680))
  act(() => result.current.carry(690))
  act(() => vi.advanceTimersByTime(150))
  act(() => result.current.letGo())
  expect(onMove).toHaveBeenCalledWith(9, 11)
})
