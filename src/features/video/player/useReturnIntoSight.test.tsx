// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { Dimensions } from 'react-native'
import { expect, test, vi } from 'vitest'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { ListMover } from '@/ui/lists/ListMover'
import { useReturnIntoSight } from './useReturnIntoSight'
import { VideoPlayback } from './VideoPlayback'

vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 400, height: 800, scale: 1, fontScale: 1 })

test.each([
  { film: 'plays on far above comes back', isSeen: false, isPaused: false, moves: [-1000] },
  { film: 'is in sight already stays', isSeen: true, isPaused: false, moves: [] },
  { film: 'was closed is left alone', isSeen: false, isPaused: true, moves: [] },
])('a film that $film', ({ isSeen, isPaused, moves }) => {
  const view = {
    current: { measureInWindow: (tell: (...box: number[]) => void) => tell(0, -700, 400, 200) },
  } as never
  const playback = new VideoPlayback(new SoundFloor(), { isAsked: true })
  playback.open(() => {})
  playback.begin()
  const moved = vi.fn()
  const { rerender } = renderHook(() => useReturnIntoSight(view, playback, isSeen), {
    wrapper: ({ children }) => <ListMover value={moved}>{children}</ListMover>,
  })
  playback.follow({ isFloating: true })
  rerender()
  if (isPaused) playback.pause()
  playback.follow({ isFloating: false })
  rerender()
  expect(moved.mock.calls.flat()).toEqual(moves)
})
