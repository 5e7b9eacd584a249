// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { runInAction } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { SoundFloor } from '@/core/sound/SoundFloor'
import type { Router } from '@/navigation/Router'
import { RouterScope } from '@/navigation/RouterScope'
import { engine } from '@/platform/engine/engine'
import { lateIcons } from '@/ui/icons/lateIcons'
import { VideoPlayback } from '../player/VideoPlayback'
import { VideoScope, type VideoServices } from '../VideoScope'
import { type FloatingFilm, GlobalVideoOverlay } from './GlobalVideoOverlay'
import { GlobalVideoOverlayView } from './GlobalVideoOverlayView'

beforeEach(async () => {
  vi.spyOn(engine, 'hasSmallWindow').mockReturnValue(false)
  await lateIcons.load()
})

function show(film: Pick<FloatingFilm, 'title' | 'still'>, connectivity: VideoServices['connectivity']) {
  const overlay = new GlobalVideoOverlay({ screen: { showFilm() {} } })
  const playback = new VideoPlayback(new SoundFloor(), { isAsked: true })
  overlay.show({ film: 'abcdefghijk', shape: 16 / 9, playback, ...film })
  const services = { overlay, connectivity, playerOrigin: 'https://film.example', home: 'https://k.example' }
  const { container } = render(
    <RouterScope router={{} as Router}>
      <VideoScope services={services as VideoServices}>
        <GlobalVideoOverlayView taken={{ left: 0, top: 0, right: 0, bottom: 0 }} isWaiting={false} />
      </VideoScope>
    </RouterScope>,
  )
  return { playback, container }
}

test('a film that belongs to no page says what it lacks, and comes with the network', async () => {
  let tellNetwork = (_: boolean) => {}
  const connectivity: VideoServices['connectivity'] = {
    hasNetwork: async () => false,
    subscribe(listener) {
      tellNetwork = listener
      return () => {}
    },
  }
  const { playback } = show({ title: 'Elecciones en vivo' }, connectivity)
  await screen.findByText(/No hay conexión a internet/)
  act(() => tellNetwork(true))
  expect(screen.queryByText(/No hay conexión a internet/)).toBeNull()
  expect(playback.state).toBe('loading')
})

test('its still stands there until the film moves', () => {
  const connectivity = { hasNetwork: async () => true, subscribe: () => () => {} }
  const { playback, container } = show(
    { title: 'El tren', still: 'https://k.example/tren.jpg' },
    connectivity,
  )
  expect(container.querySelector('img')?.src).toBe('https://k.example/tren.jpg')
  act(() => runInAction(() => Object.assign(playback, { hasBegun: true })))
  expect(container.querySelector('img')).toBeNull()
})
