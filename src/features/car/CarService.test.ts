import { observable, reaction, runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import { testReporter } from '@/core/diagnostics/reports/testReporter'
import { openPlayer } from '@/features/audio/player/testPlayer'
import type { Sound } from '@/platform/audio/AudioOutput'
import type { CarSystem } from '@/platform/car/Car'
import { CarLine } from '@/platform/car/CarLine'
import type { CarItem, CarList } from './CarItem'
import { CarNews } from './CarNews'
import { carProfiles } from './CarProfile'
import { CarService } from './CarService'
import { makers, VehicleCrashlytics } from './diagnostics/VehicleCrashlytics'

const item = (newsId: number): CarItem => ({
  newsId,
  url: `/${newsId}.wav`,
  title: `News ${newsId}`,
  album: 'Economía',
  section: 'economia',
  fullAudioUrl: `/${newsId}.wav`,
  summaryUrl: `/summary_${newsId}.mp3`,
})

interface Told {
  setSourceLoadStates?: { states: Record<string, { isLoading: boolean; showOfflinePlaceholder: boolean }> }
  setSourceAccessStates?: { states: { playlist: { message: string } } }
  setPlaylistLoginRequired?: { required: boolean }
  [method: string]: unknown
}

interface Circumstances {
  /** What earlier drives have left on the phone. */
  kept?: { text: string }
  /** Empty while nobody is signed in. */
  reader?: string
  isOnline?: boolean
  settings?: Record<string, number>
  playlist?: CarItem[]
}

/** The phone's own side of the line, as `modules/car` uses it. */
function drive(
  system: CarSystem,
  {
    kept = { text: '' },
    reader = 'ana',
    isOnline = true,
    settings = {},
    playlist = reader === 'ana' ? [item(4)] : [],
  }: Circumstances = {},
) {
  const world = observable(
    {
      reader,
      lists: { home: [item(1)], threeMin: [item(2), item(3)], playlist } as Record<CarList, CarItem[]>,
    },
    {},
    { deep: false },
  )
  const network = { isOnline, load: vi.fn(async () => (network.isOnline ? undefined : new Error('offline'))) }
  const known = observable.set<CarList>()
  const check = vi.fn(async () => {})
  const source = (list: CarList) => ({
    items: () => (known.has(list) ? world.lists[list] : []),
    isKnown: () => known.has(list),
    received: () => ({ received: world.lists[list].length, withAudio: world.lists[list].length }),
    async load() {
      const failure = await network.load()
      if (!failure) runInAction(() => known.add(list))
      return failure
    },
  })
  const told: Told = {}
  const count = (method: string) => calls.filter((each) => each === method).length
  const calls: string[] = []
  const phone: CarLine = new CarLine(system, (text) => app.receive(text))
  const app: CarLine = new CarLine(system, (text) => phone.receive(text))
  phone.answer((method, details) => {
    calls.push(method)
    told[method] = details
    if (method === 'refreshNews') void ask()
  })
  const profile = carProfiles[system]
  let rows: { id: number; audioUrl: string; source: string }[] = []
  const ask = async () => (rows = (await phone.call(profile.newsMethod)) as typeof rows)
  const connect = (details = {}) =>
    phone.call(system === 'carplay' ? 'onCarPlayConnected' : 'onAndroidAutoConnected', details)
  const heard = openPlayer()
  const play = (newsId: number, list: CarList, phase: Sound['phase'] = 'ready') => {
    const answer = phone.call('playAudio', { newsId, category: profile.names[list] })
    heard.hears(phase, true)
    return answer
  }
  const { reporter, notebook } = testReporter()
  const crashlytics = new VehicleCrashlytics(new ErrorReportingService(reporter), system)
  let now = 0
  const clock = () => now
  const news = new CarNews({
    sources: {
      home: { ...source('home'), check },
      threeMin: source('threeMin'),
      playlist: { ...source('playlist'), isLocked: () => !world.reader },
    },
    memory: { read: () => kept.text, write: (text) => (kept.text = text) },
    owner: () => world.reader,
    kept: profile.kept,
    crashlytics,
    clock,
  })
  const recordEvent = vi.fn()
  let tellNetwork!: (hasNetwork: boolean) => void
  const service = new CarService({
    car: app,
    profile,
    news,
    player: heard.player,
    session: {
      get isSignedIn() {
        return world.reader !== ''
      },
      onChange: (listener) =>
        reaction(
          () => world.reader,
          (next) => listener(next !== ''),
        ),
    },
    connectivity: {
      subscribe(listen) {
        tellNetwork = listen
        return () => {}
      },
    },
    config: { getClampedInt: (key: string, lowest: number) => settings[key] ?? lowest },
    crashlytics,
    tags: { markVehicleAvailable: async () => {} },
    recordEvent,
    clock,
  })
  const leaveGarage = () => {
    network.isOnline = true
    tellNetwork(true)
  }
  const pass = (minutes: number) => (now += minutes * 60_000)
  /** What a driver sees of a list: its entries, or why there are none, as `modules/car` words it. */
  const shows = (list: CarList) => {
    const name = profile.names[list]
    const ids = rows.filter((row) => row.source === name).map(({ id }) => id)
    if (ids.length > 0) return ids
    const { isLoading, showOfflinePlaceholder } = told.setSourceLoadStates!.states[name]!
    const isLocked =
      told.setPlaylistLoginRequired?.required ?? told.setSourceAccessStates?.states.playlist.message
    if (list === 'playlist' && isLocked) return 'sign in'
    return isLoading ? 'loading' : showOfflinePlaceholder ? 'offline' : 'empty'
  }
  const car = { ask, connect, play, shows, told, count, phone }
  return { ...heard, ...car, world, known, check, network, notebook, recordEvent, service, pass, leaveGarage }
}

const systems = ['android_auto', 'carplay'] as const

test.each(systems)('%s says whose lists it shows, and why one is empty', async (maker) => {
  vi.useFakeTimers()
  const kept = { text: '' }
  const car = drive(maker, { kept, reader: '', playlist: [] })
  const { world, shows } = car
  /** The car is told of changes within a second. */
  const soon = () => vi.advanceTimersByTimeAsync(1100)
  const change = (list: CarList, items: CarItem[]) =>
    runInAction(() => (world.lists = { ...world.lists, [list]: items }))
  const signIn = (reader: string) => runInAction(() => (world.reader = reader))
  await car.connect()
  await car.ask()
  expect(shows('threeMin')).toEqual([2, 3])
  expect(shows('playlist')).toBe('sign in')

  signIn('ana')
  await soon()
  expect(shows('playlist')).toBe('empty')
  // The app's own front page has renewed itself: some of it may have no recording.
  car.check.mockClear()
  change('home', [item(1), item(6)])
  await soon()
  expect(shows('home')).toEqual([1, 6])
  expect(car.check).toHaveBeenCalled()
  expect(shows('threeMin')).toEqual([2, 3])
  change('playlist', [item(4)])
  await soon()
  expect(shows('playlist')).toEqual([4])
  change('playlist', [])
  await soon()
  expect(shows('playlist')).toBe('empty')
  // Taken away again before a second has gone by, but the car has asked in between.
  change('playlist', [item(5)])
  await car.ask()
  change('playlist', [])
  await soon()
  expect(shows('playlist')).toBe('empty')
  const nextDrive = drive(maker, { kept, isOnline: false })
  await nextDrive.ask()
  await soon()
  expect(nextDrive.shows('threeMin')).toEqual([2, 3])
  expect(nextDrive.shows('playlist')).toBe('offline')
  nextDrive.leaveGarage()
  await soon()
  expect(nextDrive.shows('playlist')).toEqual([4])

  signIn('')
  car.service.forget()
  await soon()
  expect(shows('playlist')).toBe('sign in')
  // Another car knows nothing of what this one was told.
  for (const method of Object.keys(car.told)) delete car.told[method]
  await car.connect()
  await car.ask()
  expect(shows('playlist')).toBe('sign in')
  vi.useRealTimers()
})

test.each(systems)(
  '%s has its lists right after a sign-in, and where they set out in a garage',
  async (maker) => {
    vi.useFakeTimers()
    const car = drive(maker, { reader: '', playlist: [item(4)] })
    runInAction(() => {
      car.world.reader = 'ana'
    })
    await car.ask()
    await vi.advanceTimersByTimeAsync(1100)
    expect([car.shows('home'), car.shows('threeMin'), car.shows('playlist')]).toEqual([[1], [2, 3], [4]])

    const garage = drive(maker, { isOnline: false })
    garage.network.load.mockImplementation(async () => {
      const { isOnline } = garage.network
      await new Promise((resolve) => setTimeout(resolve, 1000))
      return isOnline ? undefined : new Error('offline')
    })
    void garage.ask()
    await vi.advanceTimersByTimeAsync(500)
    garage.leaveGarage()
    await vi.advanceTimersByTimeAsync(4000)
    expect(garage.shows('playlist')).toEqual([4])
    vi.useRealTimers()
  },
)

test('a front page that could not be renewed keeps no other list from the next drive', async () => {
  const kept = { text: '' }
  const car = drive('carplay', { kept })
  // The phone remembers it, and the newsroom doesn't answer for it.
  runInAction(() => car.known.add('home'))
  car.network.load.mockResolvedValueOnce(new Error('down'))
  await car.ask()
  await expect
    .poll(() => Object.keys(JSON.parse(kept.text || '{}').news ?? {}))
    .toEqual(['threeMin', 'playlist'])
})

test.each(systems)('%s hears whether what the driver has chosen can be had', async (maker) => {
  vi.useFakeTimers()
  const { ask, connect, play, fails, told, internet, notebook, recordEvent } = drive(maker)
  await connect()
  await ask()
  const missing = play(4, 'playlist', 'loading')
  await fails()
  // The summary, and then the whole article.
  await fails()
  expect(await missing).toEqual({ success: false, message: '' })
  expect(told.syncSharedPlayerState).toMatchObject({ newsId: 4, hasFailed: true })
  expect(recordEvent).not.toHaveBeenCalledWith('car_content_played', expect.anything())
  internet.isThere = false
  const inTunnel = play(2, 'threeMin', 'loading')
  await fails()
  expect(await inTunnel).toMatchObject({ success: true })
  expect(told.syncSharedPlayerState).toMatchObject({ newsId: 2, hasFailed: false, isWaiting: true })

  const slow = play(3, 'threeMin', 'loading')
  await vi.advanceTimersByTimeAsync(5000)
  expect(await slow).toMatchObject({ success: true })
  vi.useRealTimers()
  await expect.poll(() => notebook.reports).toMatchObject([{ reason: `${makers[maker]} play audio failed` }])
  expect(notebook.breadcrumbs.join()).toContain('"home":1,"three_min":2,"playlist":1')
})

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

test.each(systems)('%s finds at the next look what has come into an empty list', async (maker) => {
  const { ask, network, pass } = drive(maker, { playlist: [] })
  await ask()
  await vi.waitFor(() => expect(network.load).toHaveBeenCalledTimes(3))
  pass(1)
  await ask()
  expect(network.load).toHaveBeenCalledTimes(4)
})

test('what a driver picks is heard with its whole list behind it, also with the phone in a pocket', async () => {
  const { ask, connect, play, phone, player, hears, lifecycle, told, recordEvent } = drive('android_auto')
  lifecycle.isInForeground = false
  await connect()
  expect((await Promise.all([ask(), ask()])).map(({ length }) => length)).toEqual([4, 4])
  expect(await play(2, 'threeMin')).toMatchObject({ success: true, resumed: false })
  expect(player.queue.map(({ url }) => url)).toEqual(['/summary_2.mp3', '/summary_3.mp3'])
  expect(told.syncSharedPlayerState).toMatchObject({ id: 2, category: 'audios-3-min', section: 'economia' })
  expect(told.updatePlaybackState).toEqual({ isPlaying: true, position: 0, duration: 60_000 })
  expect(recordEvent).toHaveBeenCalledWith(
    'car_content_played',
    expect.objectContaining({ content_source: 'three_minutes', news_id: 2 }),
  )
  player.next()
  for (const isPlaying of [true, false, true]) hears('ready', isPlaying)
  expect(recordEvent.mock.calls.map(([, { news_id }]) => news_id)).toEqual([2, 3])
  // It has left its list while the car still showed it.
  const gone = { newsId: 9, category: 'home' }
  expect(await phone.call('playAudio', gone)).toMatchObject({ success: false })
  const moved = phone.call('playAudio', { newsId: 2, category: 'home' })
  hears('ready', true)
  expect(await moved).toMatchObject({ success: true })
  expect(player.owner).toBe('threeMin')
  const stray = {
    ...gone,
    title: 'Nine',
    audioUrl: '/summary_9.mp3',
    summaryUrl: '/summary_9.mp3',
    fullUrl: '/9.wav',
  }
  const answer = phone.call('playAudio', stray)
  hears('ready', true)
  expect(await answer).toMatchObject({ success: true })
  expect(player.current).toMatchObject({ title: 'Nine', url: '/summary_9.mp3', otherwise: '/9.wav' })
  // On the page of the playlist, which has a button for it.
  player.setVolume(0)
  await play(4, 'playlist')
  expect(player.volume).toBe(1)
})

test('a summary that was never recorded gives way to the whole article', async () => {
  const { ask, play, player, fails } = drive('carplay')
  await ask()
  void play(2, 'threeMin', 'loading')
  await fails()
  expect(player.current?.url).toBe('/2.wav')
  expect(player.isPlaying).toBe(true)
})

test('who hears the whole article for want of a summary, and asks for whole ones, gets the next one so too', async () => {
  const { ask, play, phone, player, hears, fails } = drive('android_auto')
  await ask()
  void play(2, 'threeMin', 'loading')
  await fails()
  hears('ready', true, 20)
  await phone.call('setPreferSummary', { preferSummary: false })
  expect(player.sound.position).toBe(20)
  expect(player.queue.map(({ url }) => url)).toEqual(['/2.wav', '/3.wav'])
})

test('the other version begins at once where one is heard, and where it is silent once it goes on', async () => {
  const { ask, play, phone, player, hears } = drive('android_auto')
  await ask()
  await play(2, 'threeMin')
  hears('ready', true, 20)
  await phone.call('setPreferSummary', { preferSummary: false })
  expect(player.current?.url).toBe('/2.wav')
  hears('ready', false, 20)
  expect(await phone.call('setPreferSummary')).toBe(true)
  expect((await ask())[0]!.audioUrl).toBe('/summary_1.mp3')
  expect(player.current?.url).toBe('/2.wav')
  hears('ready', true, 20)
  expect(player.current?.url).toBe('/summary_2.mp3')
  hears('ready', false, 5)
  await phone.call('setPreferSummary', { preferSummary: false })
  expect(await play(2, 'threeMin')).toMatchObject({ resumed: false })
  expect(player.current?.url).toBe('/2.wav')
})

test('whoever hears summaries on the way to a car that was last asked for whole articles goes on hearing them', async () => {
  const { ask, connect, player, hears } = drive('android_auto')
  await ask()
  const summary = { ...item(4), url: '/summary_4.mp3', source: 'playlist' } as const
  player.replaceSharedQueue([summary], { owner: 'playlist' })
  hears('ready', true, 20)
  await connect({ preferSummary: false })
  expect(player.current?.url).toBe('/summary_4.mp3')
  expect((await ask())[0]!.audioUrl).toBe('/1.wav')
})

test('between two recordings Android Auto rings, and a driver who pauses meanwhile hears no other one', async () => {
  vi.useFakeTimers()
  const { ask, play, phone, player, hears, count } = drive('android_auto')
  const begin = async () => {
    await play(2, 'threeMin')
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
  const { ask, connect, play, phone, player, hears, told, count, recordEvent } = drive('carplay')
  await connect()
  await ask()
  await play(2, 'threeMin')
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
  await ask()
  expect(recordEvent.mock.calls.filter(([name]) => name === 'car_session_started')).toHaveLength(2)
})

test.each([
  [{ command: 'seek', positionMs: 9_000 }, true],
  [{ command: 'setPlaybackRate', playbackRate: 1.2 }, true],
  [{ command: 'next' }, true],
  [{ command: 'seek' }, false],
  [{ command: 'setPlaybackRate', playbackRate: 0 }, false],
  [{ command: 'previous' }, false],
  [{ command: 'fastForward' }, false],
])('to %o CarPlay hears %s, and sees at once what it has changed', async (command, success) => {
  const { ask, connect, play, phone, count } = drive('carplay')
  await connect()
  await ask()
  await play(2, 'threeMin')
  const shown = count('syncSharedPlayerState')
  expect(await phone.call('handleCarPlaySharedPlayerCommand', command)).toMatchObject({ success })
  expect(count('syncSharedPlayerState') > shown).toBe(success)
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

test('a car that can’t be told of newer lists is reported', async () => {
  const { ask, phone, service, notebook } = drive('android_auto')
  await ask()
  phone.answer(() => {
    throw new Error('The car is busy')
  })
  service.forget()
  await expect
    .poll(() => notebook.reports)
    .toMatchObject([{ keys: { feature: 'home_vehicle_sync', failure_reason: 'vehicle_cache_sync_failed' } }])
  expect(JSON.stringify(notebook.breadcrumbs)).toContain('update_android_auto_cache')
})

test('CarPlay gets newer lists every five minutes, for as long as the phone is in the car', async () => {
  vi.useFakeTimers()
  const { ask, network, phone, pass } = drive('carplay')
  // The newsroom takes its time: that makes no list younger.
  network.load.mockImplementation(async () => void pass(0.1))
  await ask()
  const drives = async (minutes: number) => {
    pass(minutes)
    await vi.advanceTimersByTimeAsync(minutes * 60_000)
  }
  for (const loads of [6, 9, 12, 15]) {
    await drives(5)
    expect(network.load).toHaveBeenCalledTimes(loads)
  }
  await phone.call('onCarPlayDisconnected')
  await drives(20)
  expect(network.load).toHaveBeenCalledTimes(15)
  vi.useRealTimers()
})
