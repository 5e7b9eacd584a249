import { render, screen } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
import { growLines } from '@/platform/textScale/growLines'
import { AppText } from '@/ui/text/AppText'
import { phone as inHand, turnTo } from './native/window'
import { Phone } from './Phone'

test('a heading whose longest word the system breaks shrinks until that is whole', async () => {
  const phone = await Phone.open({ at: '/notification-center-settings' })
  const heading = () => phone.see('Configurar notificaciones')
  const size = async () => StyleSheet.flatten((await heading()).props.style).fontSize
  const usual = await size()
  const breakLines = async (...lines: string[]) =>
    phone.tell((await heading()).props.onTextLayout, { lines: lines.map((text) => ({ text })) })
  await breakLines('Configurar ', 'notificacion', 'es')
  const smaller = await size()
  expect(smaller).toBeCloseTo((usual * 12) / 14, 5)
  await breakLines('Configurar ', 'notificaciones')
  expect(await size()).toBe(smaller)
  // Its words in another language have room.
  await breakLines('Notifications')
  expect(await size()).toBe(usual)
  // Android tells where it has cut a text off, and fills the rest with signs that nobody sees: `Layout.ellipsize`.
  await breakLines('Notific', 'ations of…\uFEFF\uFEFF')
  const cut = await size()
  expect(cut).toBeLessThan(usual!)
  await breakLines('Notifications ', 'of today')
  expect(await size()).toBe(cut)
})

test('a finger that goes on to words without room leaves the cover of the bulletin there', async () => {
  const phone = await Phone.open({ at: '/home?section=en-3-minutos' })
  const cover = await phone.see('Empezar a ver las noticias')
  const [words] = cover.queryAll(({ type }) => type === 'RCTScrollView')
  const swipe = async () => {
    await phone.tell(cover.props.onTouchStart, { touches: [{ pageY: 600 }] })
    await phone.tell(cover.props.onTouchEnd, { changedTouches: [{ pageY: 400 }] })
  }
  await phone.tell(cover.props.onLayout, { layout: { height: 500 } })
  words!.props.onContentSizeChange(390, 700)
  await swipe()
  await phone.see('Empezar a ver las noticias')
  await phone.tell(words!.props.onScroll, { contentOffset: { x: 0, y: 200 } })
  await swipe()
  await phone.miss('Empezar a ver las noticias')
})

/** What a phone is told of a view. */
const { create: payloadOf } = jest.requireActual<{
  create(props: object, known: object): Record<string, number>
}>('react-native/Libraries/ReactNative/ReactFabricPublicInstance/ReactNativeAttributePayload')
const { default: style } = jest.requireActual<{ default: object }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
)

test('lines grow as their letters do, and stop where those do', async () => {
  growLines()
  turnTo({ ...inHand, fontScale: 2 })
  await render(
    <>
      <AppText variant="caption">Bogotá</AppText>
      <AppText variant="caption" maxFontSizeMultiplier={1.4}>
        Cali
      </AppText>
      <AppText variant="caption" allowFontScaling={false}>
        Tunja
      </AppText>
    </>,
  )
  const [free, limited, fixed] = ['Bogotá', 'Cali', 'Tunja'].map(
    (name) => payloadOf(screen.getByText(name).props, { style }).lineHeight,
  )
  turnTo(inHand)
  const isAndroid = Platform.OS === 'android'
  expect(free).toBeCloseTo(isAndroid ? 16 * 1.25 : 16)
  // `lineHeight` in `TextAttributeProps.kt` knows no most: Android makes lines twice as high all the same.
  expect(limited).toBeCloseTo(isAndroid ? (16 * 1.25 * 1.4) / 2 : 16)
  expect(fixed).toBeCloseTo(16)
})
