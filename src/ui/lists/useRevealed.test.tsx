// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { Dimensions } from 'react-native'
import { expect, it, vi } from 'vitest'
import { ListMover } from './ListMover'
import { useRevealed } from './useRevealed.native'

vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 400, height: 800, scale: 1, fontScale: 1 })

it.each([
  ['what the reader opens below the screen is shown', false, [100]],
  ['what comes back open with its row moves nobody', true, []],
])('%s', (_, wasOpen, moves) => {
  const moved = vi.fn()
  const { result, rerender } = renderHook(({ isOpen }) => useRevealed(isOpen), {
    initialProps: { isOpen: wasOpen },
    wrapper: ({ children }) => <ListMover value={moved}>{children}</ListMover>,
  })
  const view = { measureInWindow: (tell: (...box: number[]) => void) => tell(0, 700, 400, 200) }
  result.current.current = view as never
  rerender({ isOpen: true })
  expect(moved.mock.calls.flat()).toEqual(moves)
})
