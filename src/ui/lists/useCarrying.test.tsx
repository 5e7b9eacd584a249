// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { useCarrying } from './useCarrying'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const keys = Array.from({ length: 20 }, (_, place) => `${place}`)

test('a list stays where it is under a finger that moves before the phone has said where its edges are', () => {
  const scrollTo = vi.fn()
  let tellEdges!: () => void
  const view = {
    measureInWindow: (tell: (...box: number[]) => void) => (tellEdges = () => tell(0, 100, 390, 600)),
  }
  const places = { scroller: { current: { scrollTo } }, window: { current: view }, keys, onMove: vi.fn() }
  const { result } = renderHook(() => useCarrying(places as never))
  for (const key of keys) result.current.rowOf(key).height = 60
  Object.assign(result.current.scroll, { y: 300, height: 1200 })
  act(() => result.current.take('9', 400))
  act(() => result.current.carry(690))
  act(() => vi.advanceTimersByTime(50))
  expect(scrollTo).not.toHaveBeenCalled()
  // Then it runs on, though the finger rests.
  tellEdges()
  act(() => vi.advanceTimersByTime(50))
  expect(result.current.scroll.y).toBeGreaterThan(300)
})

test('a row that others have come before meanwhile is still the one that moves', () => {
  const onMove = vi.fn()
  const view = { measureInWindow: vi.fn() }
  const { result, rerender } = renderHook(
    (now: string[]) =>
      useCarrying({ scroller: { current: null }, window: { current: view } as never, keys: now, onMove }),
    { initialProps: keys },
  )
  for (const key of ['new', ...keys]) result.current.rowOf(key).height = 60
  act(() => result.current.take('3', 400))
  act(() => result.current.carry(460))
  rerender(['new', ...keys])
  act(() => result.current.letGo())
  expect(onMove).toHaveBeenCalledWith(4, 5)

  act(() => result.current.take('3', 400))
  rerender(keys.filter((key) => key !== '3'))
  act(() => result.current.carry(460))
  act(() => result.current.letGo())
  expect(onMove).toHaveBeenCalledOnce()
})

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
