import { act, render, screen } from '@testing-library/react-native'
import { AppState, BackHandler, Platform } from 'react-native'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { VideoPlayback } from '@/features/video/player/VideoPlayback'
import { VideoPlayer } from '@/features/video/player/VideoPlayer'
import { SmallWindow } from '@/features/video/smallWindow/SmallWindow'
import { VideoScope } from '@/features/video/VideoScope'
import type { Entry } from '@/navigation/Router'
import { PageScope } from '@/navigation/RouterScope'
import { nativeSide } from './native/state'
import { webView } from './native/webView'

jest.mock('@/features/video/player/useInSight', () => ({ useInSight: () => true }))

const home = 'https://www.kovarelo.example'
const orders = () =>
  nativeSide.webOrders
    .splice(0)
    .map(({ given }) => given[0])
    .join('\n')

test('a film plays, stops when the reader leaves the app, and gives the back button its full screen', async () => {
  const listeners: ((state: string) => void)[] = []
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (state: string) => void)
    return { remove() {} }
  })
  const back: Parameters<typeof BackHandler.addEventListener>[1][] = []
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    back.push(listener)
    return { remove() {} }
  })
  const pressBack = () => back.at(-1)!({} as never)
  const floor = new SoundFloor()
  const playback = new VideoPlayback(floor, { autoplay: true })
  const services = { floor, smallWindow: new SmallWindow(), playerOrigin: 'https://player.example', home }
  await render(
    <VideoScope services={{ ...services, openOutside() {} }}>
      <PageScope entry={{} as Entry} isActive>
        <VideoPlayer film="abc" playback={playback} title="Film" />
      </PageScope>
    </VideoScope>,
  )
  const { source, load, say } = webView()
  expect(source).toMatchObject({ baseUrl: `${home}/`, html: expect.stringContaining('/embed/abc?') })

  await load()
  await say({ event: 'onReady', info: null })
  expect(orders()).toContain('playVideo')
  await say({ event: 'onStateChange', info: 1 })

  await say({ handler: 'fullScreen', id: '1', args: [true] })
  expect(pressBack()).toBe(true)
  expect(orders()).toContain('leaveFullScreen')
  await say({ handler: 'fullScreen', id: '2', args: [false] })
  expect(pressBack()).toBe(false)
  orders()

  await act(async () => {
    for (const listener of listeners) listener('background')
  })
  expect(orders().includes('pauseVideo')).toBe(Platform.OS === 'android')

  await say({ event: 'onError', info: 150 })
  screen.getByText('Este video solo se puede ver en YouTube.')
})
