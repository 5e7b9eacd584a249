import { act, waitFor } from '@testing-library/react-native'
import { AppRegistry, Platform } from 'react-native'
import { runningServices } from '@/app/services/runningServices'
import { answerCars } from '@/app/start/answerCars'
import { CarLine } from '@/platform/car/CarLine'
import { lockScreen, NativeAudio } from './native/audio'
import { tasks } from './native/clocks'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

const isIos = Platform.OS === 'ios'
const system = isIos ? 'carplay' : 'android_auto'
const getNews = isIos ? 'getNewsForCarPlay' : 'getNewsForAndroidAuto'
const bulletin = isIos ? 'threeMin' : 'audios-3-min'

interface Item {
  id: number
  title: string
  source: string
  audioUrl: string
}

/** The screen of a car, which the phone's system draws. What it says is in `CarService.kt` and `CarSceneDelegate.swift`. */
class CarScreen {
  private isThere = false
  news: Item[] = []
  readonly told: Record<string, unknown> = {}
  private readonly line: CarLine

  constructor() {
    this.line = new CarLine(system, (text) => nativeSide.sayToApp(text))
    nativeSide.sayToCar = (text) => this.line.receive(text)
    this.line.answer((method, details) => {
      this.told[method] = details
      if (method === 'refreshNews') void this.line.call(getNews).then((news) => (this.news = news as Item[]))
    })
    answerCars()
    // `CarService.kt` keeps the app's clocks running.
    tasks.add(() => this.isThere)
    // A phone loads the app's code once, and every journey here once more.
    jest.spyOn(AppRegistry, 'registerHeadlessTask').mockReturnValue(undefined)
  }

  async connect() {
    this.isThere = true
    await this.call(isIos ? 'onCarPlayConnected' : 'onAndroidAutoConnected', { preferSummary: false })
    await this.load()
  }

  leave() {
    this.isThere = false
    return this.call(isIos ? 'onCarPlayDisconnected' : 'onAndroidAutoDisconnected')
  }

  async load() {
    this.news = (await this.call(getNews)) as Item[]
  }

  list = (source: string) => this.news.filter((item) => item.source === source)

  play({ id, ...item }: Item) {
    return this.call('playAudio', { ...item, newsId: id, category: item.source })
  }

  /** The buttons of a car are those of a locked phone. */
  press = (button: 'next' | 'previous' | 'play') => act(async () => lockScreen.press(button))

  async shows(what: object) {
    await waitFor(() => expect(this.told.syncSharedPlayerState).toMatchObject(what))
  }

  async call(method: string, details?: object) {
    let answer: { value: unknown } | undefined
    await act(async () => void this.line.call(method, details).then((value) => (answer = { value })))
    await waitFor(() => expect(answer).toBeDefined())
    return answer?.value
  }
}

test('a driver hears the bulletin though nobody has opened the app; who opens it finds it there', async () => {
  await Phone.switchOn()
  const car = new CarScreen()
  await car.connect()
  const [first, second] = car.list(bulletin) as [Item, Item]
  expect(await car.play(first)).toMatchObject({ success: true })
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
  await car.shows({ title: first.title, isPlaying: true })
  await car.press('next')
  await car.shows({ title: second.title, isPlaying: true })
  await car.press('previous')
  await car.shows({ title: first.title, isPlaying: true })
  // While developing the phone would show it on its screen.
  Object.assign(globalThis, { __DEV__: false })
  ErrorUtils.getGlobalHandler()(new Error('stray'), true)
  Object.assign(globalThis, { __DEV__: true })
  await waitFor(() =>
    expect(JSON.stringify(runningServices().notebook)).toContain('headless uncaught zone error'),
  )

  // The same article in a few sentences.
  const whole = NativeAudio.current.source
  await car.call('setPreferSummary', { preferSummary: true })
  await waitFor(() => expect(NativeAudio.current.source).not.toBe(whole))
  await car.shows({ title: first.title, isPlaying: true })

  const phone = await Phone.open()
  await phone.press('Pausar')
  await car.shows({ title: first.title, isPlaying: false })
})

test('a link opens its page though a car had started the app', async () => {
  await Phone.switchOn()
  const car = new CarScreen()
  await car.connect()
  nativeSide.startLink = 'kovarelo://app/economia/el-titular-3500101'
  const phone = await Phone.open({ at: '/' })
  await phone.isAt('home', 'article-detail')
})

test("the reader's list opens in the car with their sign-in, and leaves it with them", async () => {
  const phone = await Phone.open()
  const car = new CarScreen()
  await car.connect()
  const isLocked = (car: CarScreen) =>
    isIos
      ? (car.told.setSourceAccessStates as { states: { playlist: { locked: boolean } } }).states.playlist
          .locked
      : (car.told.setPlaylistLoginRequired as { required: boolean }).required
  expect(isLocked(car)).toBe(true)

  await phone.press('Reproducir audio')
  await phone.press('Agregar a Lista de reproducción')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
  await phone.see(/^Agregado a/)
  await waitFor(() => expect(isLocked(car)).toBe(false))
  await car.load()
  const [saved] = car.list('playlist') as [Item]
  await car.play(saved)
  await car.shows({ title: saved.title, isPlaying: true })

  // The next drive begins without the app.
  await phone.end()
  const nextCar = new CarScreen()
  await nextCar.connect()
  await waitFor(async () => {
    await nextCar.load()
    expect(nextCar.list('playlist')).toMatchObject([{ title: saved.title }])
  })
  await nextCar.play(saved)
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
  const { account } = await phone.services.late.load()
  await act(async () => account.session.logout())
  await waitFor(() => expect(nextCar.list('playlist')).toEqual([]))
  expect(isLocked(nextCar)).toBe(true)
  await waitFor(() => expect(NativeAudio.current.playing).toBe(false))

  await act(async () => void account.auth.loginWithPassword('bruno@example.test', 'arepa de huevo'))
  await waitFor(() => expect(isLocked(nextCar)).toBe(false))
  await nextCar.load()
  expect(nextCar.news).not.toEqual([])
  expect(nextCar.list('playlist')).toEqual([])
})

test('a sign-out that the end of the app has cut short holds in the car, too', async () => {
  const phone = await Phone.open()
  const { account } = await phone.services.late.load()
  await act(() => account.auth.loginWithPassword('ana@example.test', 'cafe con pan'))
  const { keptSession } = phone.services
  expect(keptSession.isSignedIn).toBe(true)
  await act(async () => keptSession.beginLeaving())
  await phone.end()
  await new CarScreen().connect()
  expect(runningServices().keptSession.isSignedIn).toBe(false)
})

test('a tunnel takes no list away, and whoever takes the phone out of the car finds the place again', async () => {
  const phone = await Phone.open()
  await phone.become('background')
  const car = new CarScreen()
  await car.connect()
  const [first] = car.list(bulletin) as [Item]
  await car.play(first)
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))

  nativeSide.hasNetwork = false
  await car.load()
  expect(car.list(bulletin)[0]).toMatchObject({ title: first.title })
  nativeSide.hasNetwork = true

  NativeAudio.current.currentTime = 21
  NativeAudio.current.tell()
  await car.shows({ currentTime: 21 })
  await car.leave()
  await waitFor(() => expect(NativeAudio.current.playing).toBe(false))
  await phone.become('active')
  expect(phone.services.late.value?.audio.player.sound.position).toBe(21)

  // On foot, with the phone locked, the list goes on by itself.
  await phone.become('background')
  await car.press('play')
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
  const { source } = NativeAudio.current
  await act(async () => NativeAudio.current.end())
  await waitFor(() => expect(NativeAudio.current.source).not.toBe(source))
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
})
