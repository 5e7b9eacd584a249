import { expect, test, vi } from 'vitest'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { FilmFrame } from './FilmFrame'
import { VideoPlayback, type VideoPlaybackOptions } from './VideoPlayback'

/** A film before the reader, and the page that shows it. Each step comes a second after the one before. */
function filmWithPage(options?: VideoPlaybackOptions, floor = new SoundFloor()) {
  let now = 0
  const orders: string[] = []
  const film = new VideoPlayback(floor, options, () => now)
  let frame: FilmFrame
  const page = (event: string, info: unknown = null) => frame.hear(JSON.stringify({ event, info }))
  const step = (action: () => void) => {
    now += 1000
    orders.length = 0
    action()
    return orders.join(' ')
  }
  const open = () => {
    const hear = (message: string) => {
      const { func } = JSON.parse(message)
      if (func && func !== 'addEventListener') orders.push(func)
    }
    frame = new FilmFrame('a', hear)
    frame.loaded()
    return frame.show('a', film)
  }
  film.setSeen(true)
  const close = open()
  const wait = (ms: number) => {
    now += ms
  }
  page('initialDelivery', { playerState: -1, muted: true, duration: 60 })
  page('onReady')
  return { film, page, step, open, close, orders, wait }
}

const playing = 1
const paused = 2

test('out of sight a film waits, and only the reader keeps it from going on', () => {
  const { film, page, step, orders } = filmWithPage()
  expect(orders).toEqual(['unMute', 'playVideo'])
  page('onStateChange', playing)
  expect(step(() => film.setSeen(false))).toBe('pauseVideo')
  page('onStateChange', paused)
  expect(step(() => film.setSeen(true))).toBe('playVideo')
  page('onStateChange', playing)

  // With the page's own button.
  expect(step(() => page('onStateChange', paused))).toBe('')
  expect(film.wantsToPlay).toBe(false)
  step(() => film.setSeen(false))
  expect(step(() => film.setSeen(true))).toBe('')
})

test('what the page does right after an order, or unseen, is not the reader', () => {
  const { film, page, step, wait } = filmWithPage({ isMuted: true })
  page('onStateChange', playing)
  expect(step(() => film.pause())).toBe('pauseVideo')
  page('onStateChange', paused)
  wait(100)
  expect(step(() => film.play())).toBe('playVideo')
  page('onStateChange', playing)
  page('infoDelivery', { muted: false })
  expect(film.isMuted).toBe(true)
  expect(step(() => page('infoDelivery', { muted: false }))).toBe('')
  expect(film.isMuted).toBe(false)

  step(() => film.setSeen(false))
  page('onStateChange', paused)
  expect(step(() => page('onStateChange', playing))).toBe('pauseVideo')
  expect(film.wantsToPlay).toBe(true)
})

test('only one film is heard', () => {
  const floor = new SoundFloor()
  const first = filmWithPage({}, floor)
  const second = filmWithPage({ isMuted: true }, floor)
  first.page('onStateChange', playing)
  second.page('onStateChange', playing)
  expect(first.film.wantsToPlay).toBe(true)
  expect(first.step(() => second.film.setMuted(false))).toBe('pauseVideo')
  first.page('infoDelivery', { playerState: playing })
  expect(second.film.wantsToPlay).toBe(true)
})

test('a film whose page has gone doesn’t come back to silence what is heard since', () => {
  const floor = new SoundFloor()
  const { film, page, close, open, step } = filmWithPage({}, floor)
  page('onStateChange', playing)
  close()
  floor.take({ pause: () => {} })
  expect(
    step(() => {
      open()
      page('initialDelivery', { playerState: -1, duration: 60 })
      page('onReady')
    }),
  ).toBe('unMute')
  expect(film.isPaused).toBe(true)
})

test('a browser that allows no sound yet shows the film silently, and full size brings the sound', () => {
  const { film, page, step, wait } = filmWithPage()
  expect(step(() => page('onAutoplayBlocked'))).toBe('mute playVideo')
  page('onStateChange', playing)
  wait(1000)
  expect(film).toMatchObject({ isMuted: true, isPlaying: true })
  expect(step(() => film.setFullScreen(true))).toBe('unMute')
  expect(step(() => film.setSeen(false))).toBe('')
  film.setFullScreen(false)
  expect(step(() => film.setSeen(false))).toBe('pauseVideo')
})

test('a film that is held back begins only when the reader starts it', () => {
  const { film, page, step } = filmWithPage()
  expect(step(() => film.setSeen(true, true))).toBe('pauseVideo')
  step(() => page('onStateChange', playing))
  expect(film.isPlaying).toBe(true)
  step(() => film.setSeen(true, true))
  expect(step(() => film.play())).toBe('playVideo')
})

test('a film that has ended begins anew with one tap', () => {
  const { film, page, step, wait } = filmWithPage({ isMuted: true })
  page('onStateChange', playing)
  step(() => page('onStateChange', 0))
  expect(film).toMatchObject({ isPlaying: false, wantsToPlay: false })
  const tap = () => {
    film.setMuted(false)
    film.play()
  }
  expect(step(tap)).toBe('unMute playVideo')
  wait(20)
  page('infoDelivery', { playerState: 0, muted: false })
  expect(step(() => page('onStateChange', playing))).toBe('')
  expect(film.isPlaying).toBe(true)
})

test('a new page goes on at the same second; one that never answers has failed', () => {
  vi.useFakeTimers()
  const { film, page, step, open, close } = filmWithPage()
  page('infoDelivery', { playerState: playing, currentTime: 21.4, duration: 60 })
  close()
  open()
  expect(step(() => page('onReady'))).toBe('unMute seekTo playVideo')
  expect(film.time).toBe(21)

  open()
  vi.advanceTimersByTime(16_000)
  expect(film).toMatchObject({ state: 'failed', fault: 'unreachable' })
  vi.useRealTimers()
})

test('after a return to the app a film counts as playing only if it moves', () => {
  vi.useFakeTimers()
  const { film, page, step } = filmWithPage()
  page('onStateChange', playing)
  page('infoDelivery', { currentTime: 7.2 })
  film.proveAfterReturn()
  page('infoDelivery', { currentTime: 7.5 })
  vi.advanceTimersByTime(500)
  expect(film.isPlaying).toBe(true)

  film.proveAfterReturn()
  page('infoDelivery', { currentTime: 7.5 })
  vi.advanceTimersByTime(500)
  expect(film).toMatchObject({ isPlaying: false, wantsToPlay: false })
  // Slow to wake up.
  page('infoDelivery', { currentTime: 7.9 })
  expect(film).toMatchObject({ isPlaying: true, wantsToPlay: true })

  film.proveAfterReturn()
  vi.advanceTimersByTime(500)
  expect(step(() => film.play())).toBe('playVideo')
  expect(film.isPlaying).toBe(false)
  page('infoDelivery', { currentTime: 8.2 })
  expect(film.isPlaying).toBe(true)
  vi.useRealTimers()
})

test('a page that was asked for before its film was seen gets a second chance when it stays silent, and only one', () => {
  let now = 0
  const film = new VideoPlayback(new SoundFloor(), {}, () => now)
  film.open(() => {})
  now = 5000
  film.setSeen(true)
  film.fail()
  expect(film).toMatchObject({ state: 'loading', attempt: 1 })
  film.open(() => {})
  film.fail()
  expect(film).toMatchObject({ state: 'failed', attempt: 1 })
})

test('when the network returns, a film that is seen comes at once, any other when somebody sees it', () => {
  const film = new VideoPlayback(new SoundFloor())
  film.setSeen(true)
  film.fail('offline')
  film.networkReturned()
  expect(film.state).toBe('loading')

  film.setSeen(false)
  film.fail('offline')
  film.networkReturned()
  expect(film.state).toBe('failed')
  film.setSeen(true)
  expect(film.state).toBe('loading')

  film.fail('removed')
  film.networkReturned()
  expect(film.state).toBe('failed')
})
