import { act, screen, waitFor } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { nativeSide } from './native/state'
import { tablet, tabletSideways, turnTo } from './native/window'
import { Phone } from './Phone'

test('on a tablet: the welcome, the front page, and a story that is turned while its text gets larger', async () => {
  turnTo(tablet)
  const device = await Phone.open({ at: '/' })
  await device.press('Continuar como invitado')
  for (let page = 1; page < 4; page++) await device.press('Siguiente')
  await device.press('Ingresar')
  await device.press(/^Última hora/)
  const related = await device.readTo(/^Arrendar en/)
  await device.press('Ajustar tamaño de letra')
  const slider = await device.see('Tamaño de letra')
  const before = slider.props.accessibilityValue.now
  await device.tell(slider.props.onAccessibilityAction, { actionName: 'increment' })
  await act(async () => turnTo(tabletSideways))
  expect((await device.see('Tamaño de letra')).props.accessibilityValue.now).toBe(before + 1)
  await device.press('Aplicar')
  await device.miss('Aplicar')
  expect((await device.see(/^Arrendar en/)) === related).toBe(true)
  await device.goBack()
  await device.isAt('home')
})

test.each([
  ['upright', tablet],
  ['sideways', tabletSideways],
])('every kind of page has its place on a tablet that is held %s', async (_, size) => {
  turnTo(size)
  const device = await Phone.open()
  for (const [tab, story] of [
    ['En 3 minutos', 'Empezar a ver las noticias'],
    ['Opinión', /Autor:/],
    ['Economía', /Autor:/],
  ] as const) {
    await device.press(tab)
    await device.press(story)
    if (device.pages.length > 1) await device.goBack()
    await device.isAt('home')
  }
  const pages = {
    '/menu-sections': 'Secciones',
    '/subsection-news?section=economia': /Autor:/,
    '/opinion': /Autor:/,
    '/home-express': 'Videos cortos',
    '/playlist-onboarding': 'Siguiente',
    '/anonymous-user': 'Regístrate gratis',
    '/login': 'Continuar con email',
    '/register': 'Crear una cuenta',
  }
  for (const [location, sight] of Object.entries(pages)) {
    await device.jump(location)
    await device.see(sight)
    await device.goBack()
    await device.isAt('home')
  }
})

test('the buttons of an iPad window lie above the header, not on it', async () => {
  if (Platform.OS !== 'ios') return
  jest.spyOn(Platform, 'isPad', 'get').mockReturnValue(true)
  turnTo(tablet)
  await Phone.open()
  const below = (top: number) =>
    screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.paddingTop === top)
  expect(below(72).length).toBeGreaterThan(0)
  expect(below(47)).toHaveLength(0)
})

test('videos of a board hold a tablet upright for as long as they are there', async () => {
  turnTo(tablet)
  const device = await Phone.open()
  await waitFor(() => expect(nativeSide.orientationLock).toBeDefined())
  const free = nativeSide.orientationLock
  const video = articleFromJson({ type: 'video_detail', title: 'Agua', url: 'https://youtu.be/kv_3502101D' })
  await device.jump('/board-videos-player', { videos: [video] })
  await device.see('Agua')
  await waitFor(() => expect(nativeSide.orientationLock).not.toBe(free))
  await device.goBack()
  await device.isAt('home')
  await waitFor(() => expect(nativeSide.orientationLock).toBe(free))
})
