import { expect, test, vi } from 'vitest'
import { openPlayer } from '@/features/audio/player/testPlayer'
import type { CarSystem } from '@/platform/car/Car'
import { CarLine } from '@/platform/car/CarLine'
import type { CarItem, CarList } from './CarItem'
import { CarNews } from './CarNews'
import { carProfiles } from './CarProfile'
import { CarService } from './CarService'

const item = (newsId: number): CarItem => ({
  newsId,
  url: `/${newsId}.wav`,
  title: `News ${newsId}`,
  album: '',
  fullAudioUrl: `/${newsId}.wav`,
  summaryUrl: `/summary_${newsId}.mp3`,
})

/** The phone's own side of the line, as the system of a car would use it. */
function drive(
  system: CarSystem,
  { kept = { text: '' }, isOnline = true, settings = {} as Record<string, number> } = {},
) {
  const found: Record<CarList, CarItem[]> = { home: [item(1)], threeMin: [item(2), item(3)], playlist: [] }
  const network = { isOnline, load: vi.fn(async () => network.isOnline) }
  const source = (list: CarList) => ({
    items: () => (network.isOnline ? found[list] : []),
    load: network.load,
  })
  const told: Record<string, unknown> = {}
  const phone: CarLine = new CarLine(system, (text) => app.receive(text))
  const app: CarLine = new CarLine(system, (text) => phone.receive(text))
  phone.answer((method, details) => {
    told[method] = details
    // As both systems do.
    if (method === 'refreshNews') void ask()
  })
  const profile = carProfiles[system]
  const ask = () => phone.call(profile.newsMethod) as Promise<{ id: number; audioUrl: string }[]>
  const heard = openPlayer()
  const news = new CarNews({
    sources: { home: source('home'), threeMin: source('threeMin'), playlist: source('playlist') },
    memory: { read: () => kept.text, write: (text) => (kept.text = text) },
    owner: () => 'ana',
    kept: profile.kept,
  })
  const session = { isSignedIn: false, onChange: () => () => {} }
  let now = 0
  const config = { getClampedInt: (key: string, lowest: number) => settings[key] ?? lowest }
  new CarService({ car: app, profile, news, player: heard.player, session, config, clock: () => now })
  return { ...heard, ask, network, phone, told, pass: (minutes: number) => (now += minutes * 60_000) }
}

test('the newspaper says how soon a car gets newer lists, in use and at rest', async () => {
  const settings = {
    vehicle_android_auto_active_ttl_home_minutes: 10,
    vehicle_android_auto_active_ttl_three_min_minutes: 10,
    vehicle_android_auto_active_ttl_playlist_minutes: 10,
    vehicle_android_auto_inactive_ttl_home_minutes: 60,
  }
  const { ask, network, phone, pass, told } = drive('android_auto', { settings })
  await ask()
  await vi.waitFor(() => expect(told).toHaveProperty('refreshNews'))
  const loads = network.load.mock.calls.length
  pass(30)
  await ask()
  expect(network.load).toHaveBeenCalledTimes(loads)
  await phone.call('pauseAudio')
  await ask()
  await vi.waitFor(() => expect(network.load).toHaveBeenCalledTimes(2 * loads))
})

test('what a driver picks is heard with its whole list behind it, also with the phone in a pocket', async () => {
  const { ask, phone, player, lifecycle, told } = drive('android_auto')
  lifecycle.isInForeground = false
  expect((await Promise.all([ask(), ask()])).map(({ length }) => length)).toEqual([3, 3])
  const answer = await phone.call('playAudio', { newsId: 2, category: 'audios-3-min' })
  expect(answer).toMatchObject({ success: true, resumed: false })
  expect(player.queue.map(({ url }) => url)).toEqual(['/summary_2.mp3', '/summary_3.mp3'])
  expect(told.syncSharedPlayerState).toMatchObject({ id: 2, category: 'audios-3-min' })
  expect(await phone.call('playAudio', { newsId: 9, category: 'home' })).toMatchObject({ success: false })
})

test.each([
  ['android_auto' as const, [2, 3]],
  ['carplay' as const, [1, 2, 3]],
])('without a network %s shows what the last drive has left, and asks once', async (system, ids) => {
  const kept = { text: '' }
  await drive(system, { kept }).ask()
  const { ask, network, told } = drive(system, { kept, isOnline: false })
  expect((await ask()).map(({ id }) => id)).toEqual(ids)
  await vi.waitFor(() => expect(told).toHaveProperty('refreshNews'))
  await ask()
  expect(network.load).toHaveBeenCalledTimes(3)
})

test('a car never waits longer for a slow newsroom than its maker allows', async () => {
  vi.useFakeTimers()
  const { ask, network } = drive('carplay', { isOnline: false })
  network.load.mockReturnValue(new Promise(() => {}))
  const answer = ask()
  await vi.advanceTimersByTimeAsync(3000)
  expect(await answer).toEqual([])
  vi.useRealTimers()
})
