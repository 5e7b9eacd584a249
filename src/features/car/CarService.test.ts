import { expect, test, vi } from 'vitest'
import { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import { testReporter } from '@/core/diagnostics/reports/testReporter'
import { openPlayer } from '@/features/audio/player/testPlayer'
import type { CarSystem } from '@/platform/car/Car'
import { CarLine } from '@/platform/car/CarLine'
import type { CarItem, CarList } from './CarItem'
import { CarNews } from './CarNews'
import { carProfiles } from './CarProfile'
import { CarService } from './CarService'
import { VehicleCrashlytics } from './diagnostics/VehicleCrashlytics'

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
  { kept = { text: '' }, reader = 'ana', isOnline = true, settings = {} as Record<string, number> } = {},
) {
  const found: Record<CarList, CarItem[]> = { home: [item(1)], threeMin: [item(2), item(3)], playlist: [] }
  if (reader === 'ana') found.playlist = [item(4)]
  const network = { isOnline, load: vi.fn(async () => (network.isOnline ? undefined : new Error('offline'))) }
  const source = (list: CarList) => ({
    items: () => (network.isOnline ? found[list] : []),
    received: () => ({ received: found[list].length, withAudio: found[list].length }),
    load: network.load,
  })
  const told: Record<string, unknown> = {}
  const count = (method: string) => calls.filter((each) => each === method).length
  const calls: string[] = []
  const phone: CarLine = new CarLine(system, (text) => app.receive(text))
  const app: CarLine = new CarLine(system, (text) => phone.receive(text))
  phone.answer((method, details) => {
    calls.push(method)
    told[method] = details
    // As both systems do.
    if (method === 'refreshNews') void ask()
  })
  const profile = carProfiles[system]
  const ask = () => phone.call(profile.newsMethod) as Promise<{ id: number; audioUrl: string }[]>
  const connect = (details = {}) =>
    phone.call(system === 'carplay' ? 'onCarPlayConnected' : 'onAndroidAutoConnected', details)
  const heard = openPlayer()
  const { reporter, notebook } = testReporter()
  const crashlytics = new VehicleCrashlytics(new ErrorReportingService(reporter), system)
  let now = 0
  const clock = () => now
  const news = new CarNews({
    sources: { home: source('home'), threeMin: source('threeMin'), playlist: source('playlist') },
    memory: { read: () => kept.text, write: (text) => (kept.text = text) },
    owner: () => reader,
    kept: profile.kept,
    crashlytics,
    clock,
  })
  const recordEvent = vi.fn()
  const service = new CarService({
    car: app,
    profile,
    news,
    player: heard.player,
    session: { isSignedIn: false, onChange: () => () => {} },
    config: { getClampedInt: (key: string, lowest: number) => settings[key] ?? lowest },
    crashlytics,
    tags: { markVehicleAvailable: async () => {} },
    recordEvent,
    clock,
  })
  const pass = (minutes: number) => (now += minutes * 60_000)
  return { ...heard, ask, connect, network, notebook, phone, told, count, recordEvent, service, pass }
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
  await vi.waitFor(() => expect(told).toHaveProperty('setSourceLoadStates'))
  const loads = network.load.mock.calls.length
  pass(30)
  await ask()
  expect(network.load).toHaveBeenCalledTimes(loads)
  await phone.call('pauseAudio')
  await ask()
  await vi.waitFor(() => expect(network.load).toHaveBeenCalledTimes(2 * loads))
})

test('what a driver picks is heard with its whole list behind it, also with the phone in a pocket', async () => {
  const { ask, connect, phone, player, hears, lifecycle, told, recordEvent } = drive('android_auto')
  lifecycle.isInForeground = false
  await connect()
  expect((await Promise.all([ask(), ask()])).map(({ length }) => length)).toEqual([4, 4])
  const answer = await phone.call('playAudio', { newsId: 2, category: 'audios-3-min' })
  expect(answer).toMatchObject({ success: true, resumed: false })
  expect(player.queue.map(({ url }) => url)).toEqual(['/summary_2.mp3', '/summary_3.mp3'])
  expect(told.syncSharedPlayerState).toMatchObject({ id: 2, category: 'audios-3-min' })
  hears('ready', true, 7)
  expect(told.updatePlaybackState).toEqual({ isPlaying: true, position: 7000, duration: 60_000 })
  expect(recordEvent).toHaveBeenCalledWith(
    'car_content_played',
    expect.objectContaining({ content_source: 'three_minutes', news_id: 2 }),
  )
  // It has left its list while the car still showed it.
  const gone = { newsId: 9, category: 'home' }
  expect(await phone.call('playAudio', gone)).toMatchObject({ success: false })
  const stray = { ...gone, title: 'Nine', audioUrl: '/9.wav' }
  expect(await phone.call('playAudio', stray)).toMatchObject({ success: true })
  expect(player.current).toMatchObject({ title: 'Nine', url: '/9.wav' })
})

test('a summary that was never recorded gives way to the whole article', async () => {
  const { ask, phone, player, hears, fails } = drive('carplay')
  await ask()
  await phone.call('playAudio', { newsId: 2, category: 'threeMin' })
  hears('loading', true)
  await fails()
  expect(player.current?.url).toBe('/2.wav')
  expect(player.isPlaying).toBe(true)
})

test('the other version begins at once where one is heard, and waits where it is silent', async () => {
  const { ask, phone, player, hears } = drive('android_auto')
  await ask()
  await phone.call('playAudio', { newsId: 2, category: 'audios-3-min' })
  hears('ready', true, 20)
  await phone.call('setPreferSummary', { preferSummary: false })
  expect(player.current?.url).toBe('/2.wav')
  hears('ready', false, 20)
  expect(await phone.call('setPreferSummary', { preferSummary: true })).toBe(true)
  expect((await ask())[0]!.audioUrl).toBe('/summary_1.mp3')
  expect(player.current?.url).toBe('/2.wav')
  expect(await phone.call('playAudio', { newsId: 2, category: 'audios-3-min' })).toMatchObject({
    resumed: false,
  })
})

test('between two recordings Android Auto rings, and a driver who pauses meanwhile hears no other one', async () => {
  vi.useFakeTimers()
  const { ask, phone, player, hears, count } = drive('android_auto')
  const begin = async () => {
    await phone.call('playAudio', { newsId: 2, category: 'audios-3-min' })
    hears('ready', true, 59)
    hears('ended', false, 60)
    await vi.advanceTimersByTimeAsync(1000)
    expect(player.current?.newsId).toBe(2)
  }
  await ask()
  await begin()
  expect(count('playCompletionBeep')).toBe(1)
  await vi.advanceTimersByTimeAsync(1000)
  expect(player.current?.newsId).toBe(3)

  await begin()
  await phone.call('pauseAudio')
  await vi.advanceTimersByTimeAsync(5000)
  expect(player.current?.newsId).toBe(2)
  expect(player.isPlaying).toBe(false)
  vi.useRealTimers()
})

test('whoever takes the phone along finds the recording paused where it was, and the next drive shows it', async () => {
  const { ask, connect, phone, player, hears, told, count } = drive('carplay')
  await connect()
  await ask()
  await phone.call('playAudio', { newsId: 2, category: 'threeMin' })
  hears('ready', true, 20)
  await phone.call('onCarPlayDisconnected')
  hears('ready', false, 20)
  expect(player).toMatchObject({ isPlaying: false, sound: { position: 20 } })
  const shown = count('syncSharedPlayerState')
  player.seek(30)
  hears('ready', false, 30)
  expect(count('syncSharedPlayerState')).toBe(shown)
  await connect()
  expect(told.syncSharedPlayerState).toMatchObject({ newsId: 2, isPlaying: false, currentTime: 30 })
})

test.each([
  ['android_auto' as const, [2, 3, 4]],
  ['carplay' as const, [1, 2, 3, 4]],
])(
  'without a network %s shows what the last drive has left to the same reader, and asks once',
  async (system, ids) => {
    const kept = { text: '' }
    await drive(system, { kept }).ask()
    await vi.waitFor(() => expect(kept.text).not.toBe(''))
    const { ask, network, told, pass } = drive(system, { kept, isOnline: false })
    pass(10 * 60)
    expect((await ask()).map(({ id }) => id)).toEqual(ids)
    await vi.waitFor(() => expect(told).toHaveProperty('setSourceLoadStates'))
    await ask()
    expect(network.load).toHaveBeenCalledTimes(3)

    expect(await drive(system, { kept, reader: 'luis', isOnline: false }).ask()).toEqual([])
    const { service, count } = drive(system, { kept, isOnline: false })
    service.forget()
    expect(kept.text).toBe('')
    expect(count('clearCachedNews')).toBe(1)
  },
)

test('a car never waits longer for a slow newsroom than its maker allows', async () => {
  vi.useFakeTimers()
  const { ask, network, notebook } = drive('carplay', { isOnline: false })
  network.load.mockReturnValue(new Promise(() => {}))
  const answer = ask()
  await vi.advanceTimersByTimeAsync(3000)
  expect(await answer).toEqual([])
  expect(JSON.stringify(notebook)).toContain('get_news_refresh_budget_exceeded')
  vi.useRealTimers()
})

test('CarPlay gets newer lists by itself, until nobody has asked for some for ten minutes', async () => {
  vi.useFakeTimers()
  const { ask, network, pass } = drive('carplay')
  await ask()
  for (const loads of [6, 9, 9, 9]) {
    pass(5)
    await vi.advanceTimersByTimeAsync(5 * 60_000)
    expect(network.load).toHaveBeenCalledTimes(loads)
  }
  vi.useRealTimers()
})
