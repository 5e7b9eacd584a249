import { expect, test } from 'vitest'
import { SoundFloor } from '@/core/sound/SoundFloor'
import type { Entry } from '@/navigation/Router'
import { VideoPlayback } from '../player/VideoPlayback'
import { GlobalVideoOverlay } from './GlobalVideoOverlay'

test('while a film floats, and shortly after it came back, others wait for the reader', () => {
  let now = 0
  const overlay = new GlobalVideoOverlay({ screen: { showFilm() {} }, clock: () => now })
  const [floating, other] = [1, 2].map(() => new VideoPlayback(new SoundFloor()))
  const show = (playback: VideoPlayback) =>
    overlay.show({ film: 'a', title: 'A', shape: 16 / 9, playback, page: {} as Entry })
  const asked = new VideoPlayback(new SoundFloor(), { isAsked: true })
  const held = () => [floating!, other!].map(overlay.holdsBack)

  expect(held()).toEqual([false, false])
  show(floating!)
  expect(held()).toEqual([false, true])
  expect(overlay.holdsBack(asked)).toBe(false)
  overlay.sendBack()
  expect(overlay).toMatchObject({ isVisible: true, isReturning: true })
  overlay.takeBack()
  now = 7999
  expect(held()).toEqual([false, true])
  now = 8000
  expect(held()).toEqual([false, false])

  // What the reader starts afterwards takes its place; what they had started before doesn't.
  show(floating!)
  const [before, since] = [now - 1, now + 1].map(
    (at) => new VideoPlayback(new SoundFloor(), { isAsked: true }, () => at),
  )
  expect([floating!, other!, before!, since!].map(overlay.isFollowedBy)).toEqual([false, false, false, true])
  expect([before!, since!].map(overlay.holdsBack)).toEqual([true, false])

  // Closed for good, nobody has to wait; and a second film takes the place of the first.
  show(floating!)
  show(other!)
  expect(floating!.wantsToPlay).toBe(false)
  overlay.hide()
  expect(held()).toEqual([false, false])
})

test("a film that is watched plays on when the phone's window with a paused one is closed", () => {
  let now = 0
  const floor = new SoundFloor()
  const overlay = new GlobalVideoOverlay({ screen: { showFilm() {} }, clock: () => now })
  const [floating, watched] = [0, 1].map((at) => new VideoPlayback(floor, { isAsked: true }, () => at))
  const close = overlay.leaveToPhone(floating!)
  expect(overlay.holdsBack(watched!)).toBe(false)
  floating!.pause()
  now = 2
  close()
  expect(overlay.holdsBack(watched!)).toBe(false)
})
