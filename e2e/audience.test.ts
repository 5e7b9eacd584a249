import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { World } from './world'

// A recording is made on the way.
vi.setConfig({ testTimeout: 240_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

interface Noted {
  service: string
  name: string
  parameters: Record<string, unknown>
}

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()
const write = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text)
const events = (page: Page) => page.evaluate<Noted[]>('kovarelo.diagnostics.events')

/** What a service has heard, in its order; for screens, articles and buttons also which one. */
async function heardBy(service: string, page: Page) {
  const noted = (await events(page)).filter((event) => event.service === service)
  return (
    noted
      // Comments are told of whenever their frame has come.
      .filter(({ name }) => !['user_property', 'user_id', 'app_open', 'comment_news'].includes(name))
      .map(({ name, parameters }) => {
        const { screen_name, select_menu, article_action_component, screen_url } = parameters
        const about = article_action_component ?? select_menu ?? screen_url ?? screen_name
        return about === undefined ? name : `${name} ${about}`
      })
  )
}

declare global {
  interface Window {
    shown: Notification[]
  }
}

/** No browser under test lets anybody touch a notification. */
async function openAllowed() {
  const page = await world.open('/plain.html', { permissions: ['notifications'] })
  await page.addInitScript(() => {
    window.shown = []
    window.Notification = class extends Notification {
      constructor(title: string, options?: NotificationOptions) {
        super(title, options)
        window.shown.push(this)
      }
    }
  })
  await page.goto('/home?diagnostics')
  return page
}

const comesAnew = (page: Page, event: string, times: number) =>
  expect
    .poll(async () => (await heardBy('Firebase', page)).filter((each) => each === event).length, {
      timeout: 60_000,
    })
    .toBe(times)
const comes = (page: Page, service: string, event: string) =>
  expect.poll(() => heardBy(service, page), { timeout: 60_000 }).toContain(event)

test('a long visit is told in its order, each thing once, and nobody is named', async () => {
  const page = await openAllowed()
  await comes(page, 'Firebase', 'screen_view Home')
  await page.getByRole('tab', { name: 'Economía' }).click()
  await comes(page, 'Firebase', 'screen_view Section_Economia')
  const economy = page.getByRole('region', { name: 'Economía', exact: true })
  await economy.locator('a[href^="/economia/"]').first().click()
  await comes(page, 'Firebase', 'screen_view Detail_Article')
  await press(page, 'Escuchar artículo')
  await comes(page, 'Firebase', 'interaction_news Escuchar Artículo')
  await press(page, 'Pausar')
  await comes(page, 'Firebase', 'interaction_news Detener Audio')
  await page.goBack()
  await page.goBack()
  await page.getByRole('tab', { name: 'Opinión' }).click()
  await comes(page, 'Firebase', 'screen_view Opinion')
  await page
    .getByRole('region', { name: /^Opinión/ })
    .getByRole('link')
    .first()
    .click()
  await comesAnew(page, 'screen_view Detail_Article', 2)
  await page.goBack()
  await press(page, 'Buscar')
  await page.frameLocator('iframe').getByRole('searchbox').fill('agua')
  await page.keyboard.press('Enter')
  await comes(page, 'CleverTap', 'search_performed')
  await page.frameLocator('iframe').last().locator('.c-article--lateral').first().click()
  await comesAnew(page, 'screen_view Detail_Article', 3)
  await world.control('POST', 'notifications', { article: 3500101 })
  await expect.poll(() => page.evaluate(() => window.shown?.length)).toBe(1)
  await page.evaluate(() => window.shown?.[0]?.onclick?.(new Event('click')))
  await page.waitForURL(/article-detail\/3500101/)
  await page.getByRole('heading', { level: 1 }).filter({ visible: true }).waitFor()
  await press(page, 'Volver')
  await page.getByRole('tab', { name: 'En Vídeo' }).click()
  await comes(page, 'Firebase', 'screen_view Detail_On_Video')
  await page.getByRole('tab', { name: 'Iniciar Sesión' }).click()
  await press(page, 'Ingresar')
  await write(page, 'Email', 'carmen@example.test')
  await press(page, 'Continuar con email')
  await write(page, 'Contraseña', 'sancocho trifasico')
  await press(page, 'Continuar')
  await comes(page, 'CleverTap', 'screen_view Preferences')

  expect(await heardBy('Firebase', page)).toEqual([
    'menu Hoy',
    'screen_view Home',
    'menu Economía',
    'screen_view Section_Economia',
    'select_content Portada',
    'screen_view Detail_Article',
    'screen_view Play/Stop_Article',
    'interaction_news Escuchar Artículo',
    'interaction_news Detener Audio',
    'menu Opinión',
    'screen_view Opinion',
    'select_content Portada',
    'screen_view Detail_Article',
    'screen_view Search',
    'screen_view Detail_Article',
    // An article that a notification has opened is counted with that.
    'campaign_details',
    'menu En Vídeo',
    'screen_view Detail_On_Video',
    'menu Iniciar Sesión',
    'screen_view Preferences_Registration',
    'screen_view Login',
    'pre_login Iniciar_Sesion',
    'screen_view Login_Password',
    'login Iniciar_Sesion_Contraseña',
    'screen_view Preferences',
  ])
  expect((await heardBy('CleverTap', page)).filter((event) => !event.startsWith('screen_view'))).toEqual([
    'app_launched',
    'home_opened Home',
    'section_viewed Section_Economia',
    'article_viewed',
    'article_audio_started',
    'opinion_opened Opinion',
    'article_viewed',
    'search_opened Search',
    'search_performed',
    'article_viewed',
    'login_success Iniciar_Sesion_Contraseña',
  ])
  const pages = (await heardBy('Marfeel', page)).filter((event) => event.startsWith('trackUrl'))
  expect(pages).toEqual([
    `trackUrl ${world.origin}/`,
    `trackUrl ${world.origin}/economia`,
    expect.stringMatching(/\/economia\/[a-z0-9-]+-\d+$/),
    `trackUrl ${world.origin}/opinion`,
    expect.stringMatching(/\/opinion\/[a-z0-9/-]+-\d+$/),
    expect.stringMatching(/-\d+$/),
    expect.stringContaining('/shorts/'),
  ])

  const noted = await events(page)
  const read = noted.find(({ parameters }) => parameters.screen_name === 'Detail_Article')
  expect(read?.parameters).toEqual({
    screen_name: 'Detail_Article',
    screen_class: 'DetailArticleView',
    Articulo_Alcance_SEO: 'False',
    Articulo_Bloqueo: 'Abierto',
    Articulo_Clase_Contenido: 'Noticia',
    Articulo_Fecha_Publicacion: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    Articulo_Fecha_Ultima_Modificacion: expect.any(String),
    Articulo_Follow_SEO: 'False',
    Articulo_ID: expect.stringMatching(/^\d+$/),
    Articulo_Redactor: expect.stringMatching(/^[A-Z][a-z ]+$/),
    Articulo_Seccion: 'Economia',
    Articulo_Subseccion: expect.any(String),
    Articulo_Tags_SEO: expect.any(String),
    Articulo_Tipo_Contenido: 'Articulo',
    Articulo_Titulo: expect.stringMatching(/^[A-Z0-9][a-z0-9 ]+$/),
    Articulo_Trust_Project_Type: expect.any(String),
  })
  for (const secret of ['carmen', 'Ejemplo', '52000111', '3011112233', 'sancocho', 'eyJ'])
    expect(JSON.stringify(noted)).not.toContain(secret)

  // Campaigns know who reads, and nothing that they weren't meant to.
  const known = () => page.evaluate<string[]>('Object.keys(kovarelo.diagnostics.profile).sort()')
  await expect
    .poll(known, { timeout: 10_000 })
    .toEqual([
      'Apellido',
      'Cantidad_Articulos_Guardados',
      'Cantidad_Audios_Guardados',
      'Correo',
      'Email',
      'Id_Piano',
      'Id_Usuario_Interno',
      'Identity',
      'Name',
      'Nombre',
      'Permiso_Notificaciones',
      'Permiso_Ubicacion',
      'Phone',
      'Telefono',
      'Tiene_Articulos_Guardados',
      'Tiene_Audios_Guardados',
      'Tipo_Plan_Digital',
      'Tipo_Segmento',
      'Tipo_Usuario',
      'Tipo_Usuario_Club',
      'notifications_preference',
    ])

  // The front page and the club as a reader, then a guest on the same device.
  const soFar = (await heardBy('Firebase', page)).length
  await page.getByRole('tab', { name: 'Portada' }).click()
  await comesAnew(page, 'screen_view Home', 2)
  await page.getByRole('tab', { name: /Brisala/ }).click()
  await comes(page, 'CleverTap', 'club_opened Club_Home')
  await page.goBack()
  await page.getByRole('tab', { name: 'Preferencias' }).click()
  await comesAnew(page, 'screen_view Preferences', 2)
  const profile = () => page.evaluate('kovarelo.diagnostics.profile')
  const ofReader = await profile()
  await press(page, 'Cerrar sesión')
  await press(page, 'Continuar como invitado')
  for (let step = 0; step < 4; step++) await press(page, /^(Siguiente|Ingresar)$/)
  await comesAnew(page, 'screen_view Home', 3)
  expect((await heardBy('Firebase', page)).slice(soFar)).toEqual([
    'menu Portada',
    'screen_view Home',
    'menu Kovarelo Brisala',
    'screen_view Club_Home',
    'menu Preferencias',
    'screen_view Preferences',
    'menu Cerrar sesion',
    'screen_view Onboarding',
    'onboarding Onboarding',
    'screen_view Walkthrough',
    'screen_view Home',
  ])
  const guest = (await events(page)).filter(({ name }) => name === 'user_property' || name === 'user_id')
  expect(Object.assign({}, ...guest.map(({ parameters }) => parameters))).toMatchObject({
    id: null,
    tipo_Usuario: 'Anonimo',
    tipo_Usuario_Club: 'no_existe',
    tipo_Segmento_Club: 'no_existe',
  })
  // What campaigns know of the reader is theirs, on other devices too.
  expect(await profile()).toEqual(ofReader)
})

const slots = (page: Page) => page.getByRole('group', { name: 'Publicidad' })
/** Through the whole page, as somebody who reads it to its end. */
async function readToTheEnd(page: Page, list: Locator) {
  await list.waitFor()
  for (let rest = 0, before = -1; rest < 5; ) {
    const place = await list.evaluate((element) => {
      element.scrollBy(0, 600)
      return element.scrollTop
    })
    rest = place === before ? rest + 1 : 0
    before = place
    await page.waitForTimeout(100)
  }
}

test('a failed advertisement leaves a line of the newspaper, and is tried again when the reader comes back', async () => {
  await world.fault({ path: '/anuncios', status: 503 })
  const page = await world.open('/home/article-detail/3500101')
  const slot = slots(page).first()
  await slot.scrollIntoViewIfNeeded()
  await slot.getByRole('link').waitFor()
  expect(await slot.getByRole('link').getAttribute('href')).not.toContain('/empresas/')
  await world.heal()
  const text = page.getByRole('region').filter({ has: slot })
  await text.evaluate((element) => element.scrollTo(0, 0))
  await page.waitForTimeout(500)
  await slot.scrollIntoViewIfNeeded()
  await slot.locator('a[href*="/empresas/"]').waitFor()
})

test('the editorial and the pages about betting are without advertising', async () => {
  const feed: { data: { content: { editorial?: { id: number } }[] }[] } = await (
    await fetch(`${world.origin}/servicios/feeds/home`)
  ).json()
  const editorial = feed.data.flatMap(({ content }) => content).find((item) => item.editorial)?.editorial
  for (const [address, hasSlots] of [
    ['/home/article-detail/3500101', true],
    [`/home/article-detail/${editorial?.id}`, false],
    ['/subsection-news?section=deportes', true],
    ['/subsection-news?section=apuestas-deportivas', false],
  ] as const) {
    const page = await world.open(address)
    const list = page.locator('[role=region][aria-label]').filter({ visible: true }).first()
    await list.getByRole('heading').first().waitFor()
    await readToTheEnd(page, list)
    expect([address, (await list.getByRole('group', { name: 'Publicidad' }).count()) > 0]).toEqual([
      address,
      hasSlots,
    ])
    await page.context().close()
  }
})
