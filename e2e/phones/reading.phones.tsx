import { act, screen, waitFor } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
import { darkTheme } from '@/ui/theme'
import { pictureView } from './native/pictureView'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

test('a reader looks closely at a story, and passes it on', async () => {
  const phone = await Phone.open()
  await phone.press(/^Última hora/)
  await phone.press(/^Ampliar imagen/)
  // The phone's clock lies over the picture, not over the way out.
  let bar = await phone.see('Cerrar imagen')
  const topOf = ({ props }: typeof bar) => StyleSheet.flatten(props.style)?.top
  while (topOf(bar) === undefined) bar = bar.parent!
  expect(topOf(bar)).toBeGreaterThan(47)
  const clock = () => phone.page('article-detail').props.statusBarStyle
  if (Platform.OS === 'ios') expect(clock()).toBe('light')
  await phone.press('Cerrar imagen')
  await phone.miss('Cerrar imagen')
  if (Platform.OS === 'ios') await waitFor(() => expect(clock()).toBe('dark'))

  await phone.press('Ajustar tamaño de letra')
  const slider = await phone.see('Tamaño de letra')
  const before = slider.props.accessibilityValue.now
  await phone.tell(slider.props.onAccessibilityAction, { actionName: 'increment' })
  await phone.press('Aplicar')
  await phone.miss('Aplicar')
  await phone.press('Ajustar tamaño de letra')
  expect((await phone.see('Tamaño de letra')).props.accessibilityValue.now).toBe(before + 1)
  await phone.press('Cerrar ajustes de letra')
  await phone.miss('Aplicar')

  await phone.press('Compartir artículo')
  expect(nativeSide.shared).toHaveLength(1)
  await phone.goBack()
  await phone.isAt('home')
})

test('where the site sends its grey stand-in for a picture, the one that was uploaded comes', async () => {
  await Phone.open()
  const lead = await waitFor(() => pictureView('uploads/3500412.jpg'))
  await lead.arrive({ width: 1500, height: 1000 })
  expect(pictureView('uploads/3500412.jpg').url).toMatch(/^http:..[^/]+.uploads/)
})

test('an entry of running coverage is passed on in the app whose sign it bears', async () => {
  const phone = await Phone.open()
  await phone.jump('/home/article-detail/3599998')
  await phone.readTo(/^Compartir por WhatsApp/)
  await phone.press(/^Compartir por WhatsApp/)
  await waitFor(() => expect(nativeSide.opened).toEqual([expect.stringMatching(/^https:..wa\.me.\?text=/)]))
  expect(nativeSide.shared).toEqual([])
})

test('a reader goes through sections, the menu and the opinion of another day', async () => {
  const phone = await Phone.open()
  await phone.press('Economía')
  await phone.press(/^Noticia/)
  await phone.isAt('home', 'article-detail')
  await phone.goBack()
  await phone.isAt('home')

  await phone.press('Abrir menú')
  await phone.press('Opinión')
  await phone.isAt('home', 'menu-sections', 'opinion-view')
  const days = /^(Lunes|Martes|Miércoles|Jueves|Viernes|Sábado|Domingo)$/
  await phone.press(days)
  const [today, yesterday] = phone.names(days)
  await phone.press(yesterday!)
  await phone.see(`Opinión, ${yesterday}`)
  await phone.press(days)
  await phone.press('Otras Fechas')
  // Leaving the calendar leads back to the list below it.
  await phone.press('Cancelar')
  await phone.press(today!)
  await phone.see(`Opinión, ${today}`)
  await phone.press(days)
  await phone.press('Otras Fechas')
  await phone.press('Mes anterior')
  await phone.press(/, 14 de /)
  await phone.see(/^Opinión, .*14/)
  await phone.goBack()
  await phone.isAt('home', 'menu-sections')
  await phone.goBack('arrow')
  await phone.isAt('home')
})

test('a reader searches, and a result opens as an article of the app', async () => {
  const phone = await Phone.open()
  await phone.press('Buscar')
  await phone.isAt('home', 'search-home-view')
  const page = await webView('Buscar')
  await page.load()
  expect(await page.tap(`${phone.newsroom.origin}/bogota/el-primer-tren-3500201`)).toBe(false)
  await phone.isAt('home', 'search-home-view', 'article-detail')
  await phone.see(/^El primer tren del metro/)
  await phone.goBack()
  await phone.goBack('arrow')
  await phone.isAt('home')
})

test('whoever folds boards loses no story of the others', async () => {
  const phone = await Phone.open()
  const stories = () => phone.names(/^Noticia/)
  const readUntil = async (end: number) => {
    const seen = new Set<string>()
    for (let windows = 0; windows < end; windows += 0.5) {
      await phone.scroll(windows)
      for (const name of stories()) seen.add(name)
    }
    return seen
  }
  const before = await readUntil(18)
  const folded = new Set<string>()
  for (let boards = 0; boards < 2; boards++) {
    await phone.readTo('Ver menos')
    const around = stories()
    await phone.press('Ver menos')
    for (const name of around) if (!stories().includes(name)) folded.add(name)
  }
  // The faster somebody scrolls, the further ahead the list makes rows: only who goes further now meets all of them again.
  const after = await readUntil(20)
  await phone.scroll(0)
  expect(folded.size).toBeGreaterThan(0)
  expect([...before].filter((name) => !folded.has(name) && !after.has(name))).toEqual([])
})

test('the app turns dark with its phone, and light again', async () => {
  const phone = await Phone.open()
  const hasDarkGround = () =>
    screen.container.queryAll(
      ({ props }) => StyleSheet.flatten(props.style)?.backgroundColor === darkTheme.roles.background,
    ).length > 1
  for (const isDark of [true, false]) {
    await act(async () => phone.services.theme.setSystemIsDark(isDark))
    await waitFor(() => expect(hasDarkGround()).toBe(isDark))
  }
})
