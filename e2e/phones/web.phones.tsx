import { act, screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform, StyleSheet } from 'react-native'
import { type Outcome, testLinks } from '@/features/web/rules/testLinks'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { openSiteCookies } from '@/platform/siteCookies/openSiteCookies'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

const site = 'https://www.kovarelo.test'
jest.mock('@/platform/newsroom/newsroomOrigin', () => ({
  newsroomOrigin: () => 'https://www.kovarelo.test',
}))

/** The page that the reader has before them, once the app has asked for it. */
async function openedPage(path: string) {
  const page = await webView(site + path)
  await page.load()
  return page
}

test('a section that is a page of the site lies in the home, and what it links to over it', async () => {
  const phone = await Phone.open()
  await phone.press('Horóscopo')
  const page = await openedPage('/horoscopo?webview')
  expect(await page.tap(`${site}/horoscopo?webview#leo`)).toBe(true)
  expect(await page.tap(`${site}/boletines?webview`)).toBe(false)
  await phone.isAt('home', 'render-web-view')
  await phone.goBack()
  await phone.isAt('home')
})

test('a form in a section that is a page of the site is sent, and answered there', async () => {
  const phone = await Phone.open()
  await phone.press('Horóscopo')
  const page = await openedPage('/horoscopo?webview')
  // Without the mark that the app gives to links.
  expect(await page.send(`${site}/horoscopo/signo`)).toBe(true)
  expect(await page.follow(`${site}/horoscopo/leo?webview`, 'formsubmit')).toBe(true)
  await page.load({ url: `${site}/horoscopo/leo?webview` })
  await phone.isAt('home')
  expect(await page.tap(`${site}/boletines?webview`)).toBe(false)
  await phone.isAt('home', 'render-web-view')
})

test('from the menu to a page of the site, to an article in it, and back to the very same view', async () => {
  const phone = await Phone.open()
  await phone.press('Abrir menú')
  await phone.press('Especiales')
  const page = await openedPage('/especiales?webview')
  const view = phone.page('render-web-view')

  expect(await page.tap(`${site}/economia/la-nota-3500206`)).toBe(false)
  await phone.isAt('home', 'menu-sections', 'render-web-view', 'article-detail')
  await phone.goBack()
  await phone.isAt('home', 'menu-sections', 'render-web-view')
  expect(phone.page('render-web-view') === view).toBe(true)

  // Deeper inside, the way back leads through the pages first.
  expect(await page.tap(`${site}/boletines?webview`)).toBe(true)
  await page.load({ url: `${site}/boletines?webview`, canGoBack: true })
  nativeSide.webOrders.length = 0
  await phone.goBack()
  await waitFor(() => expect(nativeSide.webOrders.map(({ command }) => command)).toContain('goBack'))
  await page.load({ url: `${site}/especiales?webview`, canGoBack: false })
  await phone.goBack()
  await phone.isAt('home', 'menu-sections')
})

test('where each link in a page leads', async () => {
  const phone = await Phone.open()
  await phone.jump(`/render-web-view/${encodeURIComponent(`${site}/ayuda?webview`)}`)
  const page = await openedPage('/ayuda?webview')
  const start = phone.router.location

  const screens: Record<string, Outcome> = {
    'article-detail': 'article',
    'pdf-viewer-view': 'document',
    login: 'signIn',
  }
  const seen = async (isAllowed: boolean): Promise<Outcome> =>
    waitFor(() => {
      if (isAllowed || wasLedOn()) return 'page'
      if (nativeSide.opened.length > 0) return 'outside'
      if (phone.router.location !== start) return screens[phone.router.current.route.name]!
      if (phone.all(refusal).length > 0) return 'refused'
      throw new Error('Nothing has happened')
    })

  const outcomes: [string, Outcome][] = []
  // Scripts in addresses run in the page: nobody is asked.
  const links = testLinks.filter(([written]) => !written.startsWith('javascript:'))
  for (const [written] of links) {
    const address = written.replaceAll('{site}', site).replaceAll('{host}', 'kovarelo.test')
    nativeSide.webOrders.length = 0
    nativeSide.opened.length = 0
    outcomes.push([written, await seen(await page.tap(address))])
    if (phone.router.location !== start) await act(async () => phone.router.back())
    if (phone.all(refusal).length > 0) await phone.press(refusal)
  }
  expect(outcomes).toEqual(links.map(([written, outcome]) => [written, outcome]))
})

const refusal = 'Este enlace no se puede abrir'
const wasLedOn = () => nativeSide.webOrders.some(({ given }) => `${given[0]}`.startsWith('location.assign('))

test('a page may change its own address as often as it likes, until it comes to an article', async () => {
  const phone = await Phone.open()
  await phone.jump(`/render-web-view/${encodeURIComponent(`${site}/especiales?webview`)}`)
  const page = await openedPage('/especiales?webview')
  for (let minute = 0; minute < 30; minute++)
    await page.step({ url: `${site}/especiales?webview&minuto=${minute}` })
  await phone.isAt('home', 'render-web-view')
  expect(phone.all('Este enlace no llega a ninguna página')).toHaveLength(0)

  await page.step({ url: `${site}/economia/la-nota-3500206?webview`, canGoBack: true })
  await phone.isAt('home', 'render-web-view', 'article-detail')
  await waitFor(() => expect(nativeSide.webOrders.map(({ command }) => command)).toContain('goBack'))
})

test('pages know the signed-in reader, and forget them with the app', async () => {
  const phone = await Phone.open()
  // The site shows this one to nobody else.
  await phone.jump(`/render-web-view/${encodeURIComponent(`${site}/zona-usuario/boletines`)}`)
  const own = await webView(`${site}/zona-usuario/boletines?webview`)
  expect(await own.follow(`${site}/login`)).toBe(false)
  await phone.isAt('home', 'render-web-view', 'login')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
  await phone.isAt('home', 'render-web-view')
  await openedPage('/zona-usuario/boletines?webview')

  const named = (name: string) => [...nativeSide.cookies.keys()].some((key) => key.endsWith(` ${name}`))
  await phone.jump(`/render-web-view/${encodeURIComponent(`${site}/boletines`)}`)
  await webView('Página web')
  expect(named('sso_session')).toBe(true)
  expect(named('cookies-info')).toBe(true)

  await phone.jump('/home-profile')
  await phone.press('Cerrar sesión')
  await waitFor(() => expect(named('sso_session')).toBe(false))
})

test('a session for the whole domain reaches the site with and without "www."', async () => {
  const cookies = openSiteCookies()
  const session = { name: 'sso_session', value: 'of Ana', domain: 'kovarelo.test', isHidden: true }
  await cookies.set('https://kovarelo.test', session)
  expect([...nativeSide.cookies.keys()]).toEqual(['.kovarelo.test sso_session'])
})

test('what nobody has written leaves nothing behind when it is taken away', async () => {
  await openSiteCookies().remove('https://www.kovarelo.test', 'userId')
  expect(nativeSide.cookies.size).toBe(0)
})

test('a session for the whole domain is forgotten by old web views too', async () => {
  // iPhones have no old ones.
  if (Platform.OS === 'ios') return
  nativeSide.hasOldWebView = true
  const cookies = openSiteCookies()
  const session = { name: 'sso_session', value: 'of Ana', domain: 'kovarelo.test', isHidden: true }
  await cookies.set('https://www.kovarelo.test', session)
  await cookies.remove('https://www.kovarelo.test', 'sso_session')
  expect(await cookies.read('https://www.kovarelo.test')).toEqual([])
})

test('a page that fails or vanishes says so, and can be tried again', async () => {
  const phone = await Phone.open()
  await phone.jump(`/render-web-view/${encodeURIComponent(`${site}/horoscopo`)}`)
  const page = await openedPage('/horoscopo?webview')
  await page.answer(503)
  await phone.see('El sitio no pudo responder')
  await phone.press('Reintentar')
  const again = await openedPage('/horoscopo?webview')
  await again.answer(404)
  await phone.see('Esta página ya no existe')
  await phone.goBack()
  await phone.isAt('home')
})

test.each(['down', 'out of reach'])(
  'from a page that was %s the way back leads to the one with the link',
  async (state) => {
    const phone = await Phone.open()
    await phone.jump(`/render-web-view/${encodeURIComponent(`${site}/ayuda`)}`)
    const page = await openedPage('/ayuda?webview')
    const next = { url: `${site}/boletines?webview`, canGoBack: true }
    await page.tap(next.url)
    const refusal = { code: Platform.OS === 'ios' ? -1004 : -6, description: 'refused', url: next.url }
    if (state === 'down') {
      await page.answer(503)
      // What the site says in its place comes all the same.
      await page.load(next)
    } else await page.fail(refusal)
    await phone.see('Reintentar')
    nativeSide.webOrders.length = 0
    await phone.press('Reintentar')
    // An iPhone still has the page before: from there it goes on once more.
    const again = state !== 'down' && Platform.OS === 'ios' ? 'location.assign' : 'reload'
    expect(nativeSide.webOrders.map(({ command, given }) => `${command} ${given[0]}`).join()).toContain(again)
    await page.load(next)
    await phone.miss('Reintentar')
    nativeSide.webOrders.length = 0
    await phone.goBack()
    expect(nativeSide.webOrders.map(({ command }) => command)).toContain('goBack')
    await phone.isAt('home', 'render-web-view')
  },
)

test('what was linked without encryption is asked for with it, and left to a browser where there is none', async () => {
  const phone = await Phone.open()
  await phone.jump(`/render-web-view/${encodeURIComponent('http://juegos.kovarelo.test/ajedrez')}`)
  const page = await webView(/^https:..juegos/)
  await page.fail({ code: Platform.OS === 'ios' ? -1004 : -6, description: 'refused' })
  await phone.press('Abrir')
  await waitFor(() => expect(nativeSide.opened).toEqual([expect.stringMatching(/^http:..juegos/)]))
})

test('the back button of Android leaves a film that fills the screen, and then its page', async () => {
  if (Platform.OS !== 'android') return
  const phone = await Phone.open()
  await phone.jump(`/render-web-view/${encodeURIComponent(`${site}/ayuda`)}`)
  const page = await openedPage('/ayuda?webview')
  await page.fillScreen(true)
  await phone.goBack()
  await phone.isAt('home', 'render-web-view')
  expect(nativeSide.webOrders.at(-1)?.given).toEqual([expect.stringContaining('exitFullscreen')])
  await page.fillScreen(false)
  await phone.goBack()
  await phone.isAt('home')
})

test("a file of the site opens in a browser, not in the app that asks for the site's links", async () => {
  await Phone.open()
  process.env.EXPO_PUBLIC_SITE_DOMAIN = 'kovarelo.test'
  await act(() => outsideApps.open(`${site}/files/acta.xlsx`))
  delete process.env.EXPO_PUBLIC_SITE_DOMAIN
  expect(nativeSide.opened).toEqual([`${site}/files/acta.xlsx`])
})

test('on an old Android the keyboard leaves the fields of a page in sight', async () => {
  if (Platform.OS !== 'android') return
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(28)
  const phone = await Phone.open()
  await phone.jump(`/render-web-view/${encodeURIComponent(`${site}/ayuda`)}`)
  await openedPage('/ayuda?webview')
  const rooms = () =>
    screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom === 44)
  expect(rooms()).toHaveLength(0)
  await act(async () =>
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 200, height: 344 } }),
  )
  expect(rooms()).toHaveLength(1)
})
