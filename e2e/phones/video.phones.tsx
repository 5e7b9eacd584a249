import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { AppState, Platform } from 'react-native'
import { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

jest.mock('@/features/video/player/useInSight', () => ({ useInSight: () => true }))

const storyWithFilm = '/home/article-detail/3500105'
const isApple = Platform.OS === 'ios'

/** What the films were told since the last look. */
const orders = () =>
  nativeSide.webOrders
    .splice(0)
    .flatMap(
      ({ given }) => `${given[0]}`.match(/playVideo|pauseVideo|unMute|mute|exitFullscreen|float/g) ?? [],
    )

async function openFilm() {
  const page = await webView(/\/embed\/kv_/)
  await page.load()
  await page.say({ event: 'onReady', info: null })
  return page
}

const stateListeners: ((state: string) => void)[] = []
/** The reader leaves the app, comes back, or is called. */
const become = (state: 'active' | 'inactive' | 'background') =>
  act(async () => {
    for (const listener of stateListeners) listener(state)
  })

beforeEach(() => {
  stateListeners.length = 0
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    stateListeners.push(listener as (state: string) => void)
    return { remove: () => void stateListeners.splice(stateListeners.indexOf(listener as never), 1) }
  })
})

const offerShortVideos = () =>
  jest.spyOn(RemoteConfigService.prototype, 'isHomeExpressVideoEnabled', 'get').mockReturnValue(true)

test('a short video begins silently, waits while the phone is locked, and goes on', async () => {
  offerShortVideos()
  const { getString } = RemoteConfigService.prototype
  jest.spyOn(RemoteConfigService.prototype, 'getString').mockImplementation(function (
    this: RemoteConfigService,
    key,
  ) {
    const isPreload = key === 'vertical_youtube_window_preload_config'
    return isPreload ? '{"autoplay_with_sound":false}' : getString.call(this, key)
  })
  const phone = await Phone.open()
  await phone.press('En Vídeo')
  await phone.see('Videos cortos')
  const film = await openFilm()
  expect(orders()).toEqual(['mute', 'playVideo'])
  await film.say({ event: 'onStateChange', info: 1 })
  await phone.press('Activar el sonido')
  expect(orders()).toEqual(['unMute'])

  if (isApple) await become('inactive')
  await become('background')
  expect(orders()).toEqual(['pauseVideo'])
  await film.say({ event: 'onStateChange', info: 2 })
  await become('active')
  expect(orders()).toEqual(['playVideo'])
})

test("the pages of short videos are the finger's: the phone is told but once where they begin", async () => {
  offerShortVideos()
  const phone = await Phone.open()
  await phone.press('En Vídeo')
  const place = async () => (await phone.see('Videos cortos')).props.contentOffset
  const title = () => phone.all(/./).find(({ props }) => props.role === 'heading')?.children[0]
  const [start, first] = [await place(), title()]
  const nativeEvent = { contentOffset: { x: 0, y: start.y * 1.001 } }
  await fireEvent.scroll(await phone.see('Videos cortos'), { nativeEvent })
  await waitFor(() => expect(title()).not.toBe(first))
  expect(await place()).toEqual(start)
})

test('a film in an article fills the turned screen, gives it back, and stays paused after a call', async () => {
  const phone = await Phone.open()
  await phone.jump(storyWithFilm)
  await phone.press(/^Reproducir video/)
  const film = await openFilm()
  expect(orders()).toEqual(['unMute', 'playVideo'])
  await film.say({ event: 'onStateChange', info: 1 })

  const upright = nativeSide.orientationLock
  await film.say({ event: 'fullScreen', info: true })
  expect(nativeSide.orientationLock).not.toBe(upright)
  if (!isApple) {
    await film.fillScreen(true)
    await phone.goBack()
    expect(orders()).toContain('exitFullscreen')
  }
  await film.say({ event: 'fullScreen', info: false })
  expect(nativeSide.orientationLock).toBe(upright)
  await phone.isAt('home', 'article-detail')

  orders()
  await become('background')
  expect(orders()).toEqual(['pauseVideo'])
  await film.say({ event: 'onStateChange', info: 2 })
  await become('active')
  expect(orders()).toEqual([])

  await film.say({ event: 'onError', info: 150 })
  await phone.see('Este video solo se puede ver en YouTube.')
  await phone.press('Abrir en YouTube')
  expect(nativeSide.opened.at(-1)).toContain('/watch?v=kv_')
})

test('whoever reads on and comes back finds the film in an article where they left it', async () => {
  const phone = await Phone.open()
  await phone.jump(storyWithFilm)
  await phone.press(/^Reproducir video/)
  const film = await openFilm()
  await film.say({ event: 'onStateChange', info: 1 })
  await film.say({ event: 'infoDelivery', info: { currentTime: 100, duration: 300 } })
  await phone.scroll(3)
  await waitFor(() => expect(film.view).toThrow())
  await phone.scroll(0)
  nativeSide.webOrders.length = 0
  await openFilm()
  expect(JSON.stringify(nativeSide.webOrders)).toMatch(/seekTo.*100/)
})

test('a film whose page the phone has ended begins anew, not as an empty page', async () => {
  const phone = await Phone.open()
  await phone.jump(storyWithFilm)
  await phone.press(/^Reproducir video/)
  const film = await openFilm()
  const before = film.view()
  const now = Date.now
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000)
  await film.end()
  expect(film.view() === before).toBe(false)
  jest.mocked(Date.now).mockRestore()
})

test("a film goes along in a small window: the phone's own where it has one", async () => {
  const phone = await Phone.open()
  await phone.jump(storyWithFilm)
  await phone.press(/^Reproducir video/)
  const film = await openFilm()
  await film.say({ event: 'onStateChange', info: 1 })
  orders()
  film.replyTo('float', { event: 'presentation', info: 'picture-in-picture' })
  await phone.press('Seguir viendo en una ventana pequeña')
  if (isApple) {
    expect(orders()).toEqual(['float'])
    // Outside of the app it goes on.
    await become('background')
    expect(orders()).toEqual([])
    await become('active')
  } else {
    expect(nativeSide.shapeToTakeAlong).toBeCloseTo(16 / 9)
    await act(async () => nativeSide.shrinkWindow(true))
    await become('background')
    expect(orders()).not.toContain('pauseVideo')
    // There is room for nothing but the film.
    await phone.miss('Volver al video')
    await become('active')
    // Behind the lock screen it waits. Afterwards there is no button to go on with.
    let small = await openFilm()
    await small.say({ event: 'onStateChange', info: 1 })
    orders()
    await act(async () => nativeSide.shrinkWindow(false))
    await become('background')
    expect(orders()).toEqual(['pauseVideo'])
    await act(async () => nativeSide.shrinkWindow(true))
    await become('active')
    expect(orders()).toEqual(['playVideo'])
    await act(async () => nativeSide.shrinkWindow(false))
    await become('active')
    // Where its reader signs in it waits, also when they leave the app there for a moment.
    await phone.jump('/login')
    await waitFor(() => expect(nativeSide.shapeToTakeAlong).toBe(0))
    await phone.goBack()
    small = await openFilm()
    await small.say({ event: 'onStateChange', info: 1 })
    expect(nativeSide.shapeToTakeAlong).toBeCloseTo(16 / 9)
    // One that stands still is left behind.
    await phone.press('Pausar')
    await small.say({ event: 'onStateChange', info: 2 })
    expect(nativeSide.shapeToTakeAlong).toBe(0)
  }
  await phone.goBack('arrow')
  await phone.press('Volver al video')
  await phone.isAt('home', 'article-detail')
  await phone.miss('Volver al video')
  expect(nativeSide.shapeToTakeAlong).toBe(0)
})

/** It has no window of its own here: it lies above the app's pages on both phones. */
async function takeFilmAlong(phone: Phone) {
  await phone.jump(storyWithFilm)
  await phone.press(/^Reproducir video/)
  const film = await openFilm()
  await film.say({ event: 'onStateChange', info: 1 })
  await phone.press('Seguir viendo en una ventana pequeña')
  await phone.see('Volver al video')
}

test('a film that the reader took along stays with them when they come back to the short videos', async () => {
  offerShortVideos()
  const phone = await Phone.open()
  await takeFilmAlong(phone)
  await phone.jump('/home-express')
  await phone.see('Videos cortos')
  await become('background')
  await become('active')
  await phone.see('Volver al video')
})

test('an article that is open twice has its film back in one place, the one before the reader', async () => {
  const phone = await Phone.open()
  await takeFilmAlong(phone)
  await phone.jump('/home/article-detail/3500001')
  await phone.jump(storyWithFilm)
  await phone.press('Ver el video aquí')
  await phone.miss('Volver al video')
  const isPlayer = ({ newSource }: { newSource?: { html?: string } }) => newSource?.html?.includes('/embed/')
  expect(screen.container.queryAll(({ props }) => isPlayer(props) === true)).toHaveLength(1)
})
