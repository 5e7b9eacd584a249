import { act, render, screen } from '@testing-library/react-native'
import { AppState, BackHandler, Platform } from 'react-native'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { VideoPlayback } from '@/features/video/player/VideoPlayback'
import { VideoPlayer } from '@/features/video/player/VideoPlayer'
import { SmallWindow } from '@/features/video/smallWindow/SmallWindow'
import { VideoScope } from '@/features/video/VideoScope'
import type { Entry } from '@/navigation/Router'
import { PageScope } from '@/navigation/RouterScope'

const injected: string[] = []
let view: Record<string, (event?: unknown) => unknown> & { source: { html: string; baseUrl: string } }
jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = require('react')
  return {
    WebView: (props: typeof view & { ref: never }) => {
      view = props
      useImperativeHandle(props.ref, () => ({ injectJavaScript: (script: string) => injected.push(script) }))
      return null
    },
  }
})
jest.mock('@/features/video/player/useInSight', () => ({ useInSight: () => true }))

const home = 'https://www.kovarelo.example'
const say = (message: object) =>
  act(async () => view.onMessage!({ nativeEvent: { url: home, data: JSON.stringify(message) } }))
const orders = () => injected.splice(0).join('\n')

test('a film plays, stops when the reader leaves the app, and gives the back button its full screen', async () => {
  const listeners: ((state: string) => void)[] = []
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (state: string) => void)
    return { remove() {} }
  })
  const back: (() => boolean | null | undefined)[] = []
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    back.push(listener)
    return { remove() {} }
  })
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
  expect(view.source).toMatchObject({ baseUrl: `${home}/`, html: expect.stringContaining('/embed/abc?') })

  await act(async () => view.onLoad!({ nativeEvent: { url: home, title: '', canGoBack: false } }))
  await say({ event: 'onReady', info: null })
  expect(orders()).toContain('playVideo')
  await say({ event: 'onStateChange', info: 1 })

  await say({ handler: 'fullScreen', id: '1', args: [true] })
  expect(back.at(-1)!()).toBe(true)
  expect(orders()).toContain('leaveFullScreen')
  await say({ handler: 'fullScreen', id: '2', args: [false] })
  expect(back.at(-1)!()).toBe(false)
  orders()

  await act(async () => {
    for (const listener of listeners) listener('background')
  })
  expect(orders().includes('pauseVideo')).toBe(Platform.OS === 'android')

  await say({ event: 'onError', info: 150 })
  screen.getByText('Este video solo se puede ver en YouTube.')
})
