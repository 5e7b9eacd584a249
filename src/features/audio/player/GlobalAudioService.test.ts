import { expect, test, vi } from 'vitest'
import { openPlayer, track } from './testPlayer'

const [a, b, c, d] = [track('a'), track('b'), track('c'), track('d')]

test('a queue that has the current recording goes on with it; any other one is loaded and waits', () => {
  const { player, hears, told } = openPlayer()
  player.replaceSharedQueue([a, b])
  hears('ready', true)
  player.replaceSharedQueue([c, a, d], { start: 1 })
  expect([player.current, player.isPlaying]).toEqual([a, true])
  player.replaceSharedQueue([b, c], { start: 9 })
  expect([player.current, player.isPlaying]).toEqual([c, false])
  expect(told).toEqual(['load a', 'load c'])
})

test('what was silenced stays so as long as it goes on or its button is in sight, and silences nothing else', () => {
  const { player, hears } = openPlayer()
  player.replaceSharedQueue([a, b])
  hears('ready', true)
  player.setVolume(0)
  player.next()
  player.replaceSharedQueue([b, c])
  player.replaceSharedSource(a, 'summary')
  expect(player.volume).toBe(0)
  player.replaceSharedQueue([d])
  expect(player.volume).toBe(1)
})

test('an article goes on, by whatever address a list knows it; its summary is something else', () => {
  const { player, hears, told } = openPlayer()
  const article = (url: string, fullAudioUrl = url) => ({ ...track('x'), newsId: 7, url, fullAudioUrl })
  player.replaceSharedSource(article('/7.mp3'), 'home')
  hears('ready', true, 12)
  player.replaceSharedQueue([a, article('/7.wav')], { start: 1, owner: 'section' })
  player.rearrange([article('/7.wav'), b])
  expect(player).toMatchObject({ queue: [article('/7.mp3'), b], index: 0, isPlaying: true })
  expect(told).toEqual(['load x'])
  player.replaceSharedSource(article('/summary_7.mp3', '/7.wav'), 'playlist')
  expect(told).toEqual(['load x', 'load x'])
})

test('what is moved between two recordings keeps nobody from the next one', async () => {
  const { player, hears, told } = openPlayer()
  player.replaceSharedQueue([a, b, c], { interlude: async () => player.rearrange([a, c, b]) })
  hears('ready', true)
  hears('ended', false, 60)
  await vi.waitFor(() => expect(told).toEqual(['load a', 'load c', 'play']))
})

test('after the last recording its slider waits at the beginning, from where it plays again', async () => {
  const { player, hears, told } = openPlayer()
  player.replaceSharedQueue([a])
  hears('ready', true, 59)
  hears('ended', false, 60)
  expect(player).toMatchObject({ isPlaying: false, sound: { position: 0, duration: 60 } })
  await player.playWithLifecycleCheck()
  expect(told).toEqual(['load a', 'pause', 'seek 0', 'play'])
})

test('whoever presses on twice gets there, though a browser is still looking for the first place', () => {
  const { player, hears, told } = openPlayer()
  player.replaceSharedQueue([a])
  hears('ready', false, 5)
  player.skipForward10()
  player.skipForward10()
  expect(told).toEqual(['load a', 'seek 15', 'seek 25'])
  expect(player.sound.position).toBe(25)
})

test('a queue of which nothing can be had ends', async () => {
  const { player, hears, fails, told } = openPlayer()
  player.replaceSharedQueue([a, b])
  hears('loading', true)
  await fails()
  await fails()
  expect(told).toEqual(['load a', 'load b', 'play', 'pause'])
  expect(player).toMatchObject({ phase: 'failed', hasFailed: true, missing: b })
})

test('what the reader pointed at is never passed over for something else; what comes by itself is', async () => {
  const { player, hears, fails, told } = openPlayer()
  player.replaceSharedQueue([a, b, c], { start: 0 })
  hears('loading', true)
  await fails()
  expect(player).toMatchObject({ current: a, hasFailed: true, missing: a })
  player.goTo(1)
  hears('ready', true)
  hears('ended', false, 60)
  await fails()
  expect(player).toMatchObject({ current: c, missing: c })
  expect(told.slice(-3)).toEqual(['load c', 'play', 'pause'])
})

test('what the network interrupts goes on at the same second when it returns, unless it was paused', async () => {
  const { player, hears, fails, told, tellNetwork } = openPlayer()
  player.replaceSharedQueue([a, b])
  hears('ready', true, 42)
  tellNetwork(false)
  await fails()
  expect(player).toMatchObject({ current: a, isCutOff: true, hasFailed: false, isPlaying: true })
  told.length = 0
  tellNetwork(true)
  expect(told).toEqual(['load a at 42', 'play'])

  hears('ready', true, 43)
  tellNetwork(false)
  await fails()
  player.pause()
  told.length = 0
  tellNetwork(true)
  expect(told).toEqual(['load a at 43'])

  // Nor does it begin anew for whoever asks for it again in the tunnel.
  hears('ready', true, 44)
  tellNetwork(false)
  await fails()
  told.length = 0
  player.replaceSharedQueue([c, a], { start: 1 })
  await player.playWithLifecycleCheck()
  expect(told).toEqual(['load a at 44', 'play'])
})

test('whoever goes back passes over what is missing there', async () => {
  const { player, hears, fails } = openPlayer()
  player.replaceSharedQueue([a, b, c])
  player.goTo(2)
  hears('ready', true)
  player.previous()
  await fails()
  expect(player).toMatchObject({ current: a, missing: b, isPlaying: true })
})

test('a failure in the middle is tried again once, and never skips to the next entry', async () => {
  const { player, hears, fails, told } = openPlayer()
  player.replaceSharedQueue([a, b])
  hears('ready', true, 20)
  await fails()
  await fails()
  expect(told).toEqual(['load a', 'load a at 20', 'play', 'pause'])
  expect(player).toMatchObject({ current: a, hasFailed: true, sound: { position: 20 } })
})

test('a network that leads nowhere takes no recording away: the player asks for it, and goes on', async () => {
  vi.useFakeTimers()
  const { player, hears, fails, told, tellNetwork, internet } = openPlayer()
  player.replaceSharedQueue([a, b])
  hears('loading', true)
  internet.isThere = false
  await fails()
  expect(player).toMatchObject({ current: a, isCutOff: true, missing: undefined })
  await vi.advanceTimersByTimeAsync(60_000)
  internet.isThere = true
  told.length = 0
  await vi.advanceTimersByTimeAsync(20_000)
  expect(told).toEqual(['load a', 'play'])

  // After a long silence nobody expects a voice any more.
  hears('ready', true, 9)
  internet.isThere = false
  tellNetwork(false)
  await fails()
  await vi.advanceTimersByTimeAsync(11 * 60_000)
  tellNetwork(true)
  expect(told.slice(2)).toEqual(['pause', 'load a at 9'])
  vi.useRealTimers()
})

test('a recording that never answers has failed, and the newspaper hears of what is broken', async () => {
  vi.useFakeTimers()
  const { player, hears, fails, broken } = openPlayer()
  player.replaceSharedQueue([a, b], { start: 0, owner: 'playlist' })
  hears('loading', true)
  await vi.advanceTimersByTimeAsync(29_000)
  expect(player.isWaiting).toBe(true)
  // It is only slow.
  hears('loading', true, 1)
  await vi.advanceTimersByTimeAsync(29_000)
  expect(player.isWaiting).toBe(true)
  player.goTo(1)
  await vi.advanceTimersByTimeAsync(31_000)
  // The device tells of the pause, and knows of no failure.
  hears('loading', false)
  expect(player).toMatchObject({ current: b, hasFailed: true })

  player.goTo(0)
  hears('loading', true)
  await fails()
  expect(broken).toEqual(['b: silent', 'a: failed'])
  // Nobody waits for what is paused.
  player.goTo(1)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(player.hasFailed).toBe(false)
  vi.useRealTimers()
})

test('on the large screen whoever turns on after a pause hears the next one', async () => {
  const { player, hears, told } = openPlayer()
  player.replaceSharedQueue([a, b])
  hears('ready', true)
  player.pause()
  player.turn(player.next)
  expect(told).toEqual(['load a', 'pause', 'load b', 'play'])
})

test('after a reload it stands where the reader stopped, silent and unloaded until it is asked to play', async () => {
  const kept = { text: '' }
  const before = openPlayer(kept)
  before.player.replaceSharedQueue([a, b], { owner: 'threeMin' })
  before.hears('ready', true, 12)
  before.player.next()
  before.hears('ready', true, 31)
  before.player.pause()

  const { player, told } = openPlayer(kept)
  expect(player).toMatchObject({ current: b, owner: 'threeMin', isPlaying: false, sound: { position: 31 } })
  expect(told).toEqual([])
  await player.playWithLifecycleCheck()
  expect(told).toEqual(['load b at 31', 'play'])

  // The page on which an article is heard by itself is gone with the visit.
  player.replaceSharedSource(c, 'single')
  expect(openPlayer(kept).player).toMatchObject({ current: c, owner: 'home' })

  player.stopAndClearPlayer()
  expect(openPlayer(kept).player.current).toBeUndefined()
})

test('a phone in a pocket does not begin to speak, and one speaker silences the other', async () => {
  const { player, told, lifecycle, floor } = openPlayer()
  player.replaceSharedQueue([a])
  lifecycle.isInForeground = false
  expect(await player.playWithLifecycleCheck()).toBe(false)
  lifecycle.isInForeground = true
  expect(await player.playWithLifecycleCheck()).toBe(true)
  floor.take({ pause() {} })
  expect(told).toEqual(['load a', 'play', 'pause'])
})
