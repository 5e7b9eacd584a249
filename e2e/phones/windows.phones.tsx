import { act, waitFor } from '@testing-library/react-native'
import { Platform, type ScrollViewProps } from 'react-native'
import { NativeAudio } from './native/audio'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

type Move = (this: { props: ScrollViewProps }, place: { x?: number }) => void
const { scrollTo } = jest.requireMock<{
  default: { prototype: { scrollTo: ReturnType<typeof jest.fn<Move>> } }
}>('react-native/Libraries/Components/ScrollView/ScrollView').default.prototype

test('the phone makes the window anew: the story is still there, one voice reads on, and links find their way', async () => {
  const phone = await Phone.open()
  await phone.press('Reproducir audio')
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
  const player = NativeAudio.current
  const listeners = nativeSide.linkListeners.length
  await phone.jump('/home/article-detail/3500206')
  await phone.see('THE TRUST PROJECT')

  await phone.remakeWindow()
  await phone.see('THE TRUST PROJECT')
  expect(phone.router.location).toBe('/home/article-detail/3500206')
  expect(NativeAudio.current === player && player.playing).toBe(true)
  expect(nativeSide.linkListeners).toHaveLength(listeners)

  // The phone had closed the window; the recording kept the app alive until a link asked for another one.
  await phone.remakeWindow('kovarelo://app/economia/el-titular-3500101')
  await waitFor(() => expect(phone.router.location).toContain('/article-detail/3500101'))
})

test('a new window begins with the section that is read', async () => {
  const phone = await Phone.open()
  await phone.jump('/home?section=economia')
  await phone.see(/^Economía/)
  scrollTo.mockClear()
  await phone.remakeWindow()
  const { calls, contexts } = scrollTo.mock
  const moves = () => calls.filter(([{ x }], index) => x && contexts[index]!.props.pagingEnabled)
  // Android moves before it has any pages, so they are moved once more.
  await waitFor(() => expect(moves()).toHaveLength(2))
  expect(moves()[0]).toEqual(moves()[1])
})

test('clock and battery stand out from the page on top, whatever the phone itself looks like', async () => {
  if (Platform.OS !== 'ios') return
  const phone = await Phone.open()
  const colour = () => phone.page(phone.pages.at(-1)!).props.statusBarStyle
  expect(colour()).toBe('dark')
  await phone.press('Reproducir audio')
  await phone.jump('/audio-player-article')
  await waitFor(() => expect(colour()).toBe('light'))
  await phone.goBack()
  await waitFor(() => expect(colour()).toBe('dark'))
  await phone.jump('/home-express')
  await waitFor(() => expect(colour()).toBe('light'))
  await phone.goBack()
  await act(async () => phone.services.theme.toggle())
  await waitFor(() => expect(colour()).toBe('light'))
})

test('the phone’s own buttons stand out from the page also in a new window', async () => {
  if (Platform.OS !== 'android') return
  const phone = await Phone.open()
  await act(async () => phone.services.theme.toggle())
  await waitFor(() => expect(nativeSide.navigationButtons).toBe('light'))
  await phone.remakeWindow()
  await waitFor(() => expect(nativeSide.navigationButtons).toBe('light'))
})
