import { act } from '@testing-library/react-native'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { locationOf } from '@/navigation/location'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

/** What the app does: where its timers were started, its requests, and each time that React draws. */
let done: string[] = []
const mockDraw = () => void done.push('draws')
jest.mock('@/app/App', () => {
  const { createElement, Profiler } = jest.requireActual<typeof import('react')>('react')
  const { App } = jest.requireActual<typeof import('@/app/App')>('@/app/App')
  return { App: () => createElement(Profiler, { id: 'app', onRender: mockDraw }, createElement(App)) }
})

/** Who only looks every few seconds whether there is something to do keeps no phone awake. */
const isSeldom = (delay = 0) => delay >= 3_000

const { setTimeout: later } = globalThis
beforeAll(() => {
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const start = globalThis[name] as typeof setTimeout
    const watched = (task: (...given: unknown[]) => void, delay?: number, ...given: unknown[]) => {
      const { stack = '' } = new Error()
      const run = () => {
        if (!isSeldom(delay))
          done.push(`${name} ${delay} ${stack.match(/\/src\/\S+:\d+/g)?.slice(0, 3) ?? stack}`)
        task(...given)
      }
      return start(run, delay)
    }
    Object.assign(globalThis, { [name]: Object.assign(watched, start) })
  }
})

const watchRequests = () => {
  const { fetch } = globalThis
  globalThis.fetch = (address, options) => {
    // In a tunnel the app looks every few seconds whether there is a way out.
    if (options?.method !== 'HEAD') done.push(`asks for ${address}`)
    return fetch(address, options)
  }
}

const pass = (time: number) => act(() => new Promise<void>((over) => void later(over, time)))
const aMoment = 5_000

/** Once all that was under way has ended, nothing happens any more. */
async function rest() {
  for (let look = 0; look < 12; look++) {
    done = []
    await pass(aMoment)
    if (done.length === 0) return
  }
  expect([...new Set(done)]).toEqual([])
}

test('ten pages rest when nobody touches them, also after a tunnel and after another app', async () => {
  const { origin } = (await Phone.switchOn()).newsroom
  const feed = await (await fetch(`${origin}/servicios/feeds/videos-verticales`)).json()
  const videos = feed.data.items.map(articleFromJson)
  const phone = await Phone.open()
  watchRequests()
  await phone.jump('/subsection-news?section=economia')
  await phone.see(/Autor:/)
  await phone.jump('/home/article-detail/3500206')
  await phone.see('THE TRUST PROJECT')
  await phone.jump('/board-videos-player', { videos, startIndex: 1 })
  await phone.jump('/home-interactive-map')
  await phone.jump('/home-club')
  await phone.jump('/chatbot')
  await phone.jump(locationOf('render-web-view', { url: `${origin}/especiales` }))
  await phone.jump('/notification-center')
  await phone.jump('/home/article-detail/3500101')
  await phone.see('THE TRUST PROJECT')
  expect(phone.pages).toHaveLength(10)
  await rest()

  const drawnLate: number[] = []
  // A busy machine may need longer once or twice. What never ends needs longer each time.
  while (drawnLate.at(-1) !== 0 && drawnLate.length < 3) {
    nativeSide.hasNetwork = false
    await phone.jump(`/home/article-detail/${3500103 + drawnLate.length}`)
    await phone.see('No pudimos cargar el artículo')
    // The page below gives its advertisements back after eight seconds, however quiet it was before.
    await pass(aMoment)
    await rest()
    nativeSide.hasNetwork = true
    await phone.miss('No pudimos cargar el artículo')
    await pass(2_000)
    done = []
    // Shorter than the app says that the network is back.
    await pass(aMoment)
    drawnLate.push(done.filter((what) => what === 'draws').length)
  }
  expect(drawnLate.at(-1)).toBe(0)
  await rest()

  await phone.become('background')
  await phone.become('active')
  await rest()
})
