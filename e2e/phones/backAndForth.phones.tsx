import { type ChildProcess, spawn } from 'node:child_process'
import { request } from 'node:http'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform } from 'react-native'
import { App } from '@/app/App'
import { setLogWriter } from '@/core/diagnostics/log'
import type { Router } from '@/navigation/Router'
import { RouterScope } from '@/navigation/RouterScope'

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('expo-network', () => {
  throw new Error('This build comes without it')
})
// Node measures nothing: the lists get a phone's size.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (height: number) => () => ({ x: 0, y: 0, width: 390, height })
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(844),
    measureFirstChildLayout: size(844),
    measureItemLayout: size(100),
  }
})

const patience = { timeout: 30_000 }
let newsroom: ChildProcess
let port: string

beforeAll(async () => {
  newsroom = spawn('node', ['--import', 'tsx', 'backend/main.ts'], { env: { ...process.env, PORT: '0' } })
  port = await new Promise((resolve) =>
    newsroom.stdout!.on('data', (text) => resolve(/localhost:(\d+)/.exec(`${text}`)![1]!)),
  )
}, 30_000)
afterAll(() => void newsroom.kill())

/** React Native's own `fetch` does nothing under Node. */
function fetchFromNewsroom(url: string, { method, headers, body }: RequestInit = {}) {
  const { pathname, search } = new URL(url)
  return new Promise<Partial<Response>>((resolve, reject) => {
    const options = { port, path: pathname + search, method, headers: Object(headers) }
    const asked = request(options, async (answer) => {
      let text = ''
      for await (const part of answer.setEncoding('utf8')) text += part
      const { statusCode: status = 0 } = answer
      resolve({
        status,
        ok: status < 300,
        headers: new Headers(Object(answer.headers)),
        text: async () => text,
      })
    })
    asked.on('error', reject)
    asked.end(body as string | undefined)
  })
}

test('every page is left the way it was reached, and the pages below stay as they were', async () => {
  setLogWriter(undefined)
  const complaints: string[] = []
  const listen = (...words: unknown[]) => void complaints.push(words.map(String).join(' '))
  jest.spyOn(console, 'warn').mockImplementation(listen)
  jest.spyOn(console, 'error').mockImplementation(listen)
  globalThis.fetch = fetchFromNewsroom as typeof fetch

  await render(<App />)
  await fireEvent.press(await screen.findByText('Continuar como invitado', {}, patience))
  for (let page = 1; page < 4; page++)
    await fireEvent.press(await screen.findByText('Siguiente', {}, patience))
  await fireEvent.press(await screen.findByText('Ingresar', {}, patience))
  await screen.findByText(/^Portada/, {}, patience)

  const root = screen.UNSAFE_root
  const router: Router = screen.UNSAFE_getByType(RouterScope).props.router
  const natives = () => root.findAll(({ type }) => `${type}` === 'RNSScreen')
  const shown = () => natives().map(({ props }) => props.screenId.replace(/#\d+/, ''))
  const native = (key: string) => natives().find(({ props }) => props.screenId === key)!
  const boundary = ({ type }: { type: unknown }) => (type as { name?: string }).name === 'Boundary'
  const page = (key: string) => native(key).findAll(boundary)[0]!.instance
  const rest = () => act(() => new Promise<void>((done) => setTimeout(done, 300)))
  const tell = async (key: string, event: 'onDismissed' | 'onNativeDismissCancelled') => {
    const { props } = native(key)
    const send = () => act(async () => props[event]({ nativeEvent: { dismissCount: 1 } }))
    await send()
    await rest()
    return send
  }
  const back = async () => {
    if (Platform.OS === 'android') await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'))
    else await fireEvent.press(screen.getAllByLabelText(/^(Volver|Cerrar menú)$/).at(-1)!)
    await rest()
  }
  const open = async (location: string) => {
    await act(async () => router.push(location))
    await rest()
    return router.current.key
  }

  await waitFor(() => expect(shown()).toEqual(['frame', 'home']), patience)
  const home = page('home')
  await fireEvent.press(screen.getByLabelText('Buscar'))
  expect(shown()).toEqual(['frame', 'home', 'search-home-view'])
  await back()
  await fireEvent.press(screen.getByLabelText('Abrir menú'))
  expect(shown()).toEqual(['frame', 'home', 'menu-sections'])
  await back()
  expect(shown()).toEqual(['frame', 'home'])

  const pager = root.find(({ type, props }) => `${type}` === 'RCTScrollView' && props.pagingEnabled)
  fireEvent(pager, 'layout', { nativeEvent: { layout: { width: 390, height: 700 } } })
  await fireEvent.press(await screen.findByRole('link', { name: /^Última hora/ }, patience))
  await rest()
  const related = await screen.findByLabelText(/^Arrendar en/, {}, patience)
  const article = router.current.key
  const articlePage = page(article)
  await fireEvent.press(related)
  await rest()
  expect(shown()).toEqual(['frame', 'home', 'article-detail', 'article-detail'])
  await back()
  expect(page(article)).toBe(articlePage)
  await back()
  expect(page('home')).toBe(home)

  // The phone closes a page, and says so twice.
  await open('/home/search-home-view')
  const sayAgain = await tell(await open('/home/article-detail/3500206'), 'onDismissed')
  await sayAgain()
  expect(shown()).toEqual(['frame', 'home', 'search-home-view'])
  await back()

  // An article that leads elsewhere than to the page below, in a frame of its own.
  await open('/login')
  const held = await open('/home/article-detail/3500206?returnSection=deportes')
  expect(shown()).toEqual(['frame', 'home', 'login', 'frame article-detail', 'article-detail'])
  expect(native(`frame ${held}`).props.preventNativeDismiss).toBe(true)
  await tell(`frame ${held}`, 'onNativeDismissCancelled')
  expect(router.location).toBe('/home?section=deportes')
  expect(shown()).toEqual(['frame', 'home'])
  expect(complaints.filter((text) => !text.startsWith("Interpolation property 'easing'"))).toEqual([])
}, 120_000)
