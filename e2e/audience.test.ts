import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type Counted, inWords, type Steps, visit } from './countedVisit'
import { World } from './world'

// A recording is made on the way.
vi.setConfig({ testTimeout: 240_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

type Noted = Omit<Counted, 'of'>

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()
const write = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text)
const openTab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true }).click()
const events = (page: Page) => page.evaluate<Noted[]>('kovarelo.diagnostics.events')
const profileOf = (page: Page) => page.evaluate<Record<string, unknown>>('kovarelo.diagnostics.profile')

/** What a service has counted, in the words of the table. */
async function heardBy(service: string, page: Page) {
  let of = ''
  return (await events(page)).flatMap((event) => {
    const { name, parameters } = event
    if (event.service !== service) return []
    if (name === 'user_id') of = `${parameters.id ?? ''}`
    // Comments are told of whenever their frame has come.
    const isOther = /^(user_|app_open$|comment_news$|set)/.test(name)
    return isOther ? [] : [inWords({ ...event, of: service === 'Marfeel' ? '' : of })]
  })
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

async function search(page: Page, query: string) {
  await press(page, 'Buscar')
  await page.frameLocator('iframe').getByRole('searchbox').fill(query)
  await page.keyboard.press('Enter')
  await page.waitForURL(/buscar=/)
}

/** The end of an article is made when somebody comes near it. */
async function readOnTo(page: Page, link: Locator) {
  await page.mouse.move(200, 500)
  while ((await link.count()) === 0) {
    await page.mouse.wheel(0, 700)
    await page.waitForTimeout(40)
  }
  await link.first().click()
}

test('a long visit is told in its order, each thing once, of whoever did it, and nobody is named', async () => {
  const page = await openAllowed()
  const news = (name: string) => page.getByRole('region', { name, exact: true }).locator('a[href^="/"]')
  const steps: Steps = {
    'opens the paper': () => page.getByRole('heading').first().waitFor(),
    'goes to a section': () => openTab(page, 'Economía'),
    'reads an article there': () => news('Economía').and(page.locator('[href*="3500102"]')).first().click(),
    async 'listens to it'() {
      await press(page, 'Escuchar artículo')
      const latest = async () => (await heardBy('Firebase', page)).at(-1)
      await expect.poll(latest, { timeout: 60_000 }).toMatch(/^interaction_news/)
      await press(page, 'Pausar')
    },
    async 'goes on to what the article recommends'() {
      await page.goBack()
      await readOnTo(page, page.getByRole('link', { name: /^El primer tren del metro/ }))
    },
    async 'looks at the opinion'() {
      await page.goBack()
      await page.goBack()
      await openTab(page, 'Opinión')
    },
    'goes back to the news': () => openTab(page, 'Hoy'),
    'searches for something': () => search(page, 'agua'),
    async 'watches a film'() {
      await page.goBack()
      await page.goBack()
      await openTab(page, 'En Vídeo')
    },
    async 'opens what a notification was about'() {
      await openTab(page, 'Portada')
      await world.control('POST', 'notifications', { article: 3500101 })
      await press(page, /^Notificaciones, 1/)
      await page.getByRole('link', { name: /^Sin leer/ }).click()
    },
    async 'touches a notification'() {
      await press(page, 'Volver')
      await world.control('POST', 'notifications', { article: 3500012 })
      await expect.poll(() => page.evaluate(() => window.shown.length)).toBe(2)
      await page.evaluate(() => window.shown[1]?.onclick?.(new Event('click')))
      await page.waitForURL(/article-detail\/3500012/)
    },
    async 'follows the election'() {
      await press(page, 'Volver')
      await openTab(page, /Mapa/)
    },
    async 'signs in'() {
      await openTab(page, 'Iniciar Sesión')
      await press(page, 'Ingresar')
      await write(page, 'Email', 'carmen@example.test')
      await press(page, 'Continuar con email')
      await write(page, 'Contraseña', 'sancocho trifasico')
      await press(page, 'Continuar')
    },
    async 'comes to the club'() {
      await openTab(page, 'Portada')
      await openTab(page, /Brisala/)
    },
    'looks at a benefit': () =>
      page.locator('a[href="/detail-benefit-view/101"]').filter({ visible: true }).first().click(),
    'goes back to the benefits': () => press(page, 'Volver'),
    async 'signs out'() {
      await openTab(page, 'Preferencias')
      await press(page, 'Cerrar sesión')
    },
    async 'comes back as a guest'() {
      await press(page, 'Continuar como invitado')
      for (let step = 0; step < 4; step++) await press(page, /^(Siguiente|Ingresar)$/)
    },
    'searches as a guest': () => search(page, 'empleo'),
    async 'reads as a guest'() {
      await page.goBack()
      await page.goBack()
      await page.getByRole('link', { name: /^Última hora/ }).click()
    },
  }
  const before = { Firebase: 0, CleverTap: 0, Marfeel: 0 }
  let ofCarmen = {}
  for (const [step, expected] of Object.entries(visit)) {
    if (step === 'signs out') ofCarmen = await profileOf(page)
    await steps[step as keyof Steps]()
    const learned = async () => {
      const told: Record<string, unknown> = { step }
      for (const service of ['Firebase', 'CleverTap', 'Marfeel'] as const)
        told[service] = (await heardBy(service, page)).slice(before[service])
      return told
    }
    await expect.poll(learned, { timeout: 60_000 }).toEqual({ step, Marfeel: [], ...expected })
    for (const service of ['Firebase', 'CleverTap', 'Marfeel'] as const)
      before[service] = (await heardBy(service, page)).length
  }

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
  const ofGuest = noted.filter(({ name }) => name === 'user_property')
  expect(Object.assign({}, ...ofGuest.map(({ parameters }) => parameters))).toMatchObject({
    tipo_Usuario: 'Anonimo',
    tipo_Usuario_Club: 'no_existe',
    tipo_Segmento_Club: 'no_existe',
  })

  // Campaigns know who reads, and nothing that they weren't meant to. It stays theirs, on other devices too.
  expect(await profileOf(page)).toEqual(ofCarmen)
  expect(Object.keys(ofCarmen).sort()).toEqual([
    'Ahorro_12_Meses',
    'Aliado_Mas_Usado_12_Meses',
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
