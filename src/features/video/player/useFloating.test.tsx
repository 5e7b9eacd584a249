// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { SoundFloor } from '@/core/sound/SoundFloor'
import type { Entry } from '@/navigation/Router'
import { PageScope } from '@/navigation/RouterScope'
import { GlobalVideoOverlay } from '../overlay/GlobalVideoOverlay'
import { VideoScope, type VideoServices } from '../VideoScope'
import { useFloating } from './useFloating'
import { VideoPlayback } from './VideoPlayback'

test("a film in the phone's window stays there while its article gets another title, and comes to ours when that closes", () => {
  const overlay = new GlobalVideoOverlay({ screen: { showFilm() {} } })
  const playback = new VideoPlayback(new SoundFloor(), { isAsked: true })
  playback.open(() => {})
  playback.begin()
  const { rerender, unmount } = renderHook(
    (title: string) => useFloating({ film: 'a', title, shape: 1, playback }),
    {
      initialProps: 'Van tres heridos',
      wrapper: ({ children }) => (
        <VideoScope services={{ overlay } as VideoServices}>
          <PageScope entry={{ key: 'article' } as Entry} isActive>
            {children}
          </PageScope>
        </VideoScope>
      ),
    },
  )
  playback.follow({ isFloating: true })
  rerender('Van cuatro heridos')
  expect(overlay.shown).toBeUndefined()
  unmount()
  expect(overlay.shown?.title).toBe('Van cuatro heridos')
})
