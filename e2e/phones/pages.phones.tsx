import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { PixelRatio, Platform, Text } from 'react-native'
import { Pager } from '@/ui/pager/Pager'
import { AndroidPages } from './native/pages'
import { phone, tablet, turnTo } from './native/window'
import { Phone } from './Phone'

function Pages({ share }: { share?: number }) {
  const [index, setIndex] = useState(0)
  return (
    <>
      <Text>{`Página ${index + 1}`}</Text>
      <Text onPress={() => setIndex(index + 1)}>Siguiente</Text>
      <Pager count={61} index={index} onIndexChange={setIndex} share={share} renderPage={() => null} />
    </>
  )
}
afterEach(() => void jest.restoreAllMocks())

/** Others move pages themselves, and do nothing of this. */
const onAndroid = Platform.OS === 'android' ? test : test.skip

const findPages = () => screen.container.queryAll(({ props }) => props.horizontal)[0]!

onAndroid.each([
  [1080, 2.625],
  [1440, 3.5],
  [720, 1.75],
])('a finger chooses each page beside others on Android: %i pixels, %f a point', async (width, scale) => {
  turnTo({ ...phone, width: Math.fround(width / scale), scale })
  await render(<Pages share={0.85} />)
  const pages = new AndroidPages(findPages)
  for (let page = 1; page < 61; page++) {
    await pages.swipeTo(page)
    screen.getByText(`Página ${page + 1}`)
  }
})

onAndroid.each([
  ['begins', 0],
  ['is on its way', 0.3],
  ['is nearly there', 0.8],
  ['has just ended', 1],
])('a second tap counts while the glide of the first one %s', async (_, share) => {
  await render(<Pages />)
  const pages = new AndroidPages(findPages)
  await fireEvent.press(screen.getByText('Siguiente'))
  pages.glideOn(share)
  // The app hears at once that they move, and too late that they rest.
  if (share < 1) await pages.tell()
  await fireEvent.press(screen.getByText('Siguiente'))
  await pages.comeToRest()
  screen.getByText('Página 3')
  expect(pages.x).toBe(2 * phone.width * PixelRatio.get())
})

onAndroid(
  'on the club’s first page the same card is in front, whole, once the phone is unfolded',
  async () => {
    const reader = await Phone.open()
    await reader.jump('/home-club')
    await reader.press('Cerrar')
    await reader.see('Carrusel de beneficios')
    const find = () =>
      screen.container.queryAll(({ props }) => props.horizontal && props.pagingEnabled).at(-1)!
    const last = find().props.children.length - 1
    const cards = new AndroidPages(find)
    // They look at it first.
    const now = Date.now() + 1000
    jest.spyOn(Date, 'now').mockImplementation(() => now)
    await cards.swipeTo(last)

    const unfold = find().parent!.props.onLayout
    // The window is wider at once, and its cards are when the app has made them so.
    cards.last = (last + 1) * phone.width * 3 - tablet.width * 3
    cards.scrollTo(cards.x, false)
    await act(async () => {
      unfold({ nativeEvent: { layout: { width: tablet.width } } })
      await cards.tell()
    })
    await cards.tell()
    cards.last = last * tablet.width * 3
    await waitFor(() => expect(cards.x).toBe(cards.last), { timeout: 3000 })
  },
)
