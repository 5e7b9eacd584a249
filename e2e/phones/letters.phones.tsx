import { render, screen } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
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

test('lines stop growing where their letters do', async () => {
  turnTo({ ...inHand, fontScale: 2 })
  await render(
    <AppText variant="caption" maxFontSizeMultiplier={1.4}>
      Bogotá
    </AppText>,
  )
  turnTo(inHand)
  const { lineHeight = 0 } = StyleSheet.flatten(screen.getByText('Bogotá').props.style)
  // `lineHeight` in `TextAttributeProps.kt` knows no most: Android makes lines twice as high all the same.
  expect(lineHeight * (Platform.OS === 'android' ? 2 : 1.4)).toBeCloseTo(16 * 1.4)
})
