import { Platform } from 'react-native'
import { Phone } from './Phone'

test('every page is left the way it was reached, and the pages below stay as they were', async () => {
  const phone = await Phone.open()
  const home = phone.page('home')
  await phone.press('Buscar')
  await phone.isAt('home', 'search-home-view')
  await phone.goBack()
  await phone.press('Abrir menú')
  await phone.isAt('home', 'menu-sections')
  await phone.goBack('arrow')
  await phone.isAt('home')

  await phone.press(/^Última hora/)
  const related = await phone.readTo(/^Arrendar en/)
  const article = phone.page('article-detail')
  await phone.press(/^Arrendar en/)
  await phone.isAt('home', 'article-detail', 'article-detail')
  await phone.goBack()
  expect((await phone.see(/^Arrendar en/)) === related).toBe(true)
  expect(phone.page('article-detail') === article).toBe(true)
  await phone.goBack('arrow')
  await phone.isAt('home')
  expect(phone.page('home') === home).toBe(true)
})

test('a page that leads elsewhere than to the page below does so by every way back', async () => {
  const phone = await Phone.open()
  for (const way of [undefined, 'arrow'] as const) {
    await phone.jump('/login')
    await phone.jump('/home/article-detail/3500206?returnSection=deportes')
    await phone.isAt('home', 'login', 'article-detail')
    await phone.goBack(way)
    await phone.isAt('home')
    expect(phone.router.location).toBe('/home?section=deportes')
  }
})

if (Platform.OS === 'ios')
  test('a page that the phone has closed is gone once, however often the phone says so', async () => {
    const phone = await Phone.open()
    await phone.jump('/home/search-home-view')
    await phone.jump('/home/article-detail/3500206')
    const { onDismissed } = phone.page('article-detail').props
    await phone.goBack()
    await phone.tell(onDismissed)
    await phone.isAt('home', 'search-home-view')
  })
