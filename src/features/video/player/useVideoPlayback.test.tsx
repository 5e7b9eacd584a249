// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { GlobalVideoOverlay } from '../overlay/GlobalVideoOverlay'
import { VideoScope, type VideoServices } from '../VideoScope'
import { useVideoPlayback } from './useVideoPlayback'
import { VideoPlayback } from './VideoPlayback'

test('a film in the small window comes back to an article, but not among films that are swiped through', () => {
  const floor = new SoundFloor()
  const overlay = new GlobalVideoOverlay({ screen: { showFilm() {} } })
  const playback = new VideoPlayback(floor, { isAsked: true })
  overlay.show({ film: 'a', title: '', shape: 1, playback })
  const playbackOf = (turn?: number) =>
    renderHook(() => useVideoPlayback('a', {}, turn), {
      wrapper: ({ children }) => (
        <VideoScope services={{ floor, overlay } as VideoServices}>{children}</VideoScope>
      ),
    }).result.current
  expect(playbackOf()).toBe(playback)
  expect(playbackOf(0)).not.toBe(playback)
})
