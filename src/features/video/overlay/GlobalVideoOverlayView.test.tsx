// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { SoundFloor } from '@/core/sound/SoundFloor'
import type { Router } from '@/navigation/Router'
import { RouterScope } from '@/navigation/RouterScope'
import { engine } from '@/platform/engine/engine'
import { lateIcons } from '@/ui/icons/lateIcons'
import { VideoPlayback } from '../player/VideoPlayback'
import { VideoScope, type VideoServices } from '../VideoScope'
import { GlobalVideoOverlay } from './GlobalVideoOverlay'
import { GlobalVideoOverlayView } from './GlobalVideoOverlayView'

test('a film that belongs to no page says what it lacks, and comes with the network', async () => {
  vi.spyOn(engine, 'hasSmallWindow').mockReturnValue(false)
  await lateIcons.load()
  let tellNetwork = (_: boolean) => {}
  const overlay = new GlobalVideoOverlay({ screen: { showFilm() {} } })
  const connectivity: VideoServices['connectivity'] = {
    hasNetwork: async () => false,
    subscribe(listener) {
      tellNetwork = listener
      return () => {}
    },
  }
  const playback = new VideoPlayback(new SoundFloor(), { isAsked: true })
  overlay.show({ film: 'abcdefghijk', title: 'Elecciones en vivo', shape: 16 / 9, playback })
  const services = { overlay, connectivity, playerOrigin: 'https://film.example', home: 'https://k.example' }
  render(
    <RouterScope router={{} as Router}>
      <VideoScope services={services as VideoServices}>
        <GlobalVideoOverlayView taken={{ left: 0, top: 0, right: 0, bottom: 0 }} isWaiting={false} />
      </VideoScope>
    </RouterScope>,
  )
  await screen.findByText(/No hay conexión a internet/)
  act(() => tellNetwork(true))
  expect(screen.queryByText(/No hay conexión a internet/)).toBeNull()
  expect(playback.state).toBe('loading')
})
