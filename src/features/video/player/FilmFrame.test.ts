import { expect, test, vi } from 'vitest'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { FilmFrame } from './FilmFrame'
import { VideoPlayback } from './VideoPlayback'

/** A frame for film "a", its page, and what that one was told. */
function frameWithPage() {
  const orders: string[] = []
  const frame = new FilmFrame('a', (message) => {
    const { event, func, args = [] } = JSON.parse(message)
    if (func !== 'addEventListener') orders.push([func ?? event, ...args].join(' '))
  })
  const says = (event: string, info: unknown = null) => frame.hear(JSON.stringify({ event, info }))
  const film = () => {
    const playback = new VideoPlayback(new SoundFloor(), { isMuted: true })
    playback.setSeen(true)
    return playback
  }
  const told = () => orders.splice(0).join(', ')
  return { frame, says, film, told }
}

test('the next film gets the same page, and nothing that was said of the last one', () => {
  const { frame, says, film, told } = frameWithPage()
  const [first, second] = [film(), film()]
  const leave = frame.show('a', first)
  expect(told()).toBe('')
  frame.loaded()
  expect(told()).toBe('listening')
  says('onReady')
  says('infoDelivery', { playerState: 1, currentTime: 20, duration: 60, videoData: { video_id: 'a' } })
  expect(first).toMatchObject({ isPlaying: true, time: 20 })

  leave()
  frame.show('b', second)
  expect(told()).toBe('mute, playVideo, pauseVideo, cueVideoById b')
  says('infoDelivery', { playerState: 2, currentTime: 21, duration: 60 })
  expect(second).toMatchObject({ state: 'loading', time: 0, duration: 0, isPlaying: false })
  says('onStateChange', 5)
  expect(told()).toBe('mute, playVideo')
  says('infoDelivery', { playerState: 1, currentTime: 0.5, duration: 45, videoData: { video_id: 'b' } })
  expect(second).toMatchObject({ isPlaying: true, duration: 45 })
  expect(first).toMatchObject({ isPlaying: false, time: 20, duration: 60 })
})

test('a film that the platform refuses leaves the page good for the next one', () => {
  const { frame, says, film, told } = frameWithPage()
  const [refused, next] = [film(), film()]
  const leave = frame.show('a', refused)
  frame.loaded()
  says('onReady')
  says('onError', 150)
  expect(refused).toMatchObject({ state: 'failed', fault: 'forbidden' })
  leave()
  told()
  frame.show('b', next)
  says('onStateChange', -1)
  expect(told()).toBe('cueVideoById b, mute, playVideo')
  expect(next.state).toBe('ready')
})

test('a reader who is quicker than the page gets the film that they are at', () => {
  const { frame, says, film, told } = frameWithPage()
  frame.show('a', film())()
  frame.loaded()
  says('onReady')
  const latest = film()
  frame.show('b', latest)
  expect(told()).toBe('cueVideoById b')
  // The phone had to end the page: its first film is in it again.
  frame.loaded()
  says('onReady')
  expect(told()).toBe('listening, cueVideoById b')
  says('infoDelivery', { videoData: { video_id: 'b' } })
  expect(latest.state).toBe('ready')
})

test('a film that inherits a page which never answers soon gets one of its own', () => {
  vi.useFakeTimers()
  const { frame, film } = frameWithPage()
  frame.show('a', film())()
  frame.loaded()
  vi.advanceTimersByTime(1000)
  const next = film()
  frame.show('b', next)
  vi.advanceTimersByTime(3500)
  expect(next).toMatchObject({ state: 'loading', attempt: 1 })
  vi.useRealTimers()
})

test('a page that never answers is given up, but not for the time that the phone slept', () => {
  vi.useFakeTimers()
  const { frame, film } = frameWithPage()
  const playback = film()
  frame.show('a', playback)
  vi.setSystemTime(Date.now() + 60_000)
  vi.advanceTimersByTime(14_000)
  expect(playback.state).toBe('loading')
  vi.advanceTimersByTime(2000)
  expect(playback).toMatchObject({ state: 'failed', fault: 'unreachable' })
  // Whoever comes back to it finds it trying once more.
  playback.setSeen(false)
  playback.setSeen(true)
  expect(playback).toMatchObject({ state: 'loading', fault: undefined })
  vi.useRealTimers()
})

test.each<[string, (page: ReturnType<typeof frameWithPage>) => void]>([
  ['was ended by the phone', ({ frame }) => frame.loaded()],
  [
    'could not go on, and was left',
    ({ says }) => {
      says('onError', 150)
      says('fullScreen', false)
    },
  ],
])('a page that filled the screen and %s fills it no longer', (_, end) => {
  const page = frameWithPage()
  const playback = page.film()
  page.frame.show('a', playback)
  page.frame.loaded()
  page.says('onReady')
  page.says('fullScreen', true)
  expect(playback.isFullScreen).toBe(true)
  end(page)
  expect(playback.isFullScreen).toBe(false)
})
