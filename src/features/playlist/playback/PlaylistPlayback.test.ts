import { observable, observableRef, runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { openPlayer, track } from '@/features/audio/player/testPlayer'
import type { SavedAudio } from '../data/SavedAudio'
import { PlaylistPlayback } from './PlaylistPlayback'

const audio = (id: number): SavedAudio => ({ id, title: `Noticia ${id}`, url: '', thumbnail: '' })
const [a, b, c, d] = [audio(1), audio(2), audio(3), audio(4)]

function openPlayback(items: SavedAudio[]) {
  const device = openPlayer()
  const playlist = observable({ items }, { items: observableRef })
  const events = { played: vi.fn() }
  const playback = new PlaylistPlayback({
    playlist,
    player: device.player,
    recordings: {
      articleUrlOf: (id) => `/${id}.wav`,
      summaryUrlOf: (id) => `/${id}/summary_${id}.mp3`,
      prepare: () => {},
    },
    preferences: { getBool: () => undefined, setBool: async () => true },
    events: events as never,
  })
  const show = (newItems: SavedAudio[]) => runInAction(() => Object.assign(playlist, { items: newItems }))
  const queue = () => device.player.queue.map(({ newsId }) => newsId)
  return { ...device, playback, events, show, queue }
}

test('what is moved, added or taken away on the screen is so in the player, while it plays on', async () => {
  const { player, playback, hears, told, show, queue } = openPlayback([a, b, c])
  playback.selectPlaylistItem(b)
  hears('ready', true, 12)
  told.length = 0
  show([c, b, a, d])
  expect(queue()).toEqual([3, 2, 1, 4])
  expect(player.index).toBe(1)
  // Heard to its end although it is no longer on the list.
  show([c, a, d])
  expect(queue()).toEqual([3, 2, 1, 4])
  // Then one before it goes as well: the same one still follows.
  show([a, d])
  expect(queue()).toEqual([2, 1, 4])
  expect(told).toEqual([])
  hears('ended', false, 60)
  expect(player.current?.newsId).toBe(1)
  // What waits and is taken away makes room for the next one.
  hears('ready', false, 3)
  show([d])
  expect(player).toMatchObject({ isPlaying: false, current: { newsId: 4 } })
  show([])
  expect(player.current).toBeUndefined()
})

test('mixed, each is there once; in order again, the same one goes on', async () => {
  const { player, playback, hears, told, show, queue } = openPlayback([a, b, c, d])
  playback.toggleShuffle()
  hears('ready', true, 7)
  expect([playback.isShuffled, [...queue()].sort()]).toEqual([true, [1, 2, 3, 4]])
  const mixed = queue()
  show([d, c, b, a])
  expect(queue()).toEqual(mixed)
  told.length = 0
  playback.toggleShuffle()
  expect([playback.isShuffled, queue()]).toEqual([false, [4, 3, 2, 1]])
  expect(player.current?.newsId).toBe(mixed[0])
  expect(told).toEqual(['play'])
})

test('a tap pauses what is heard and goes on with it; another version of it waits', () => {
  const { player, playback, hears, told, events } = openPlayback([a, b])
  playback.selectPlaylistItem(b)
  hears('ready', true, 20)
  playback.selectPlaylistItem(b)
  hears('ready', false, 20)
  told.length = 0
  playback.selectPlaylistItem(b)
  expect(told).toEqual(['play'])
  hears('ready', true, 21)
  playback.changeAudioMode(true)
  expect(player).toMatchObject({ isPlaying: false, index: 1, current: { url: '/2/summary_2.mp3' } })
  events.played.mockClear()
  playback.toggleGlobalBar()
  hears('loading', true)
  // It may never come.
  expect(events.played).not.toHaveBeenCalled()
  hears('ready', true)
  expect(events.played.mock.calls).toEqual([[b, 'playlist_controls', true]])
})

test('whoever plays the list hears it, whatever of it can not be had', async () => {
  const { player, playback, hears, fails } = openPlayback([a, b, c])
  playback.selectPlaylistItem(b)
  hears('loading', true)
  await fails()
  expect(player).toMatchObject({ isPlaying: false, current: { newsId: 2 } })
  playback.startGlobalPlayback()
  expect(player.current?.newsId).toBe(3)
  // The last one neither: it begins anew, where the first is gone by now.
  hears('loading', true)
  await fails()
  playback.startGlobalPlayback()
  expect(player.current?.newsId).toBe(1)
  hears('loading', true)
  await fails()
  expect(player).toMatchObject({ isPlaying: true, current: { newsId: 2 } })
})

test('it takes the player from another list, and leaves nothing in it for the next reader', () => {
  const { player, playback, hears } = openPlayback([a, b])
  player.replaceSharedQueue([track('boletin')], { owner: 'threeMin' })
  hears('ready', true)
  expect(playback.isPlaying).toBe(false)
  playback.forget()
  expect(player.current?.title).toBe('boletin')
  playback.startGlobalPlayback()
  expect(player.queue).toHaveLength(2)
  playback.isSummaryMode = true
  playback.forget()
  expect(player.queue).toEqual([])
  expect(playback.isSummaryMode).toBe(false)
})

test('a list that a car plays keeps the driver’s summaries; on the screen the reader’s own choice counts again', () => {
  const { player, playback, hears, show } = openPlayback([a, b])
  const fromCar = [1, 2].map((newsId) => ({
    ...track(`${newsId}/summary`),
    newsId,
    entrance: 'car' as const,
  }))
  player.replaceSharedQueue(fromCar, { start: 0, owner: 'playlist' })
  hears('ready', true, 5)
  // Asked for anew, as it is every few minutes of a drive.
  show([a, b])
  expect(player.queue).toEqual(fromCar)
  hears('ready', false, 9)
  playback.selectPlaylistItem(b)
  expect(player.current?.url).toBe('/2.wav')
  player.replaceSharedQueue(fromCar, { start: 1, owner: 'playlist' })
  playback.startGlobalPlayback()
  expect(player.current?.url).toBe('/2.wav')
})
