import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { Environment } from '../src/core/config/environment'
import { buildRemoteConfigDefaults } from '../src/core/config/remoteConfigDefaults'
import { askAnew, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const story = (page: Page) => page.getByRole('region', { name: 'Portada' }).getByRole('link').first()
const bell = (page: Page) => page.getByRole('button', { name: /notificaciones/i })

/** As a finger does it. */
async function pullDown(page: Page) {
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] })
  await touch('touchStart', 250)
  for (let y = 270; y <= 650; y += 20) await touch('touchMove', y)
  await touch('touchEnd')
}

test('a switch that the newsroom turns reaches a reader who pulls the front page down', async () => {
  const page = await world.open('/home')
  await bell(page).waitFor()
  await world.control('PUT', 'remote-config', { home_notification_center_enabled: 'false' })
  await pullDown(page)
  await bell(page).waitFor({ state: 'detached' })
  expect(await story(page).isVisible()).toBe(true)
})

const damaged = () =>
  Object.fromEntries(
    Object.keys(buildRemoteConfigDefaults(new Environment(world.origin))).map((key) => [key, '{"¿']),
  )

test.each([
  ['a document that is missing', () => world.fault({ path: '/remote-config.json', status: 404 })],
  ['a document that never comes', () => world.fault({ path: '/remote-config.json', delayMs: 60_000 })],
  ['a document that is cut off', () => world.fault({ path: '/remote-config.json', body: 'truncated' })],
  ['every value damaged', () => world.control('PUT', 'remote-config', damaged())],
])('the front page opens with %s', async (_name, spoil) => {
  await spoil()
  const page = await world.open('/home')
  await story(page).click()
  await page.waitForURL('**/article-detail/**')
  await page.getByRole('heading').first().waitFor()
})

test('the newsroom goes away and comes back: the reader is told, and keeps what was on the screen', async () => {
  const page = await world.open('about:blank', { reducedMotion: 'reduce' })
  await page.clock.install()
  await page.goto('/home')
  const headline = await story(page).innerText()
  // Right after the start a phone may still be looking for its network, so nothing is said yet.
  await page.clock.fastForward(13_000)

  // The device is online: all that is known is that the newsroom doesn't answer.
  await world.control('PUT', 'offline')
  await story(page).click()
  await page.getByText('No hay conexión con Kovarelo').waitFor({ timeout: 15_000 })
  await page.goBack()
  await page.context().setOffline(true)
  await page.getByText('No hay conexión a internet').waitFor({ timeout: 15_000 })
  await expect.poll(() => story(page).innerText()).toBe(headline)

  await world.control('DELETE', 'offline')
  await page.context().setOffline(false)
  const isBack = page.getByText('Recuperaste tu conexión a internet')
  await isBack.waitFor({ timeout: 6_000 })
  await page.clock.fastForward(10_000)
  await isBack.waitFor({ state: 'detached' })
  expect(await story(page).innerText()).toBe(headline)
})

test('the network is gone at each step of a journey: every page says so, and fills by itself when it returns', async () => {
  const page = await world.open('/home')
  await story(page).waitFor()
  // The board of results on the page before may say the same.
  const reason = page.getByText('No hay conexión a internet. Cuando vuelva, esto se cargará solo.').last()
  const without = async (step: () => Promise<unknown>, arrival: Locator) => {
    await page.context().setOffline(true)
    await step()
    await reason.waitFor()
    await page.context().setOffline(false)
    await arrival.waitFor()
    await reason.waitFor({ state: 'detached' })
  }
  const tab = (name: string) => page.getByRole('tab', { name }).click()
  const storyOf = (name: string) =>
    page
      .getByRole('region', { name })
      .getByRole('link', { name: /Autor:/ })
      .first()
  // The first section brings the code of its page along, the second only its news.
  await without(() => tab('Economía'), storyOf('Economía'))
  await without(() => tab('Política'), storyOf('Política'))
  await without(() => storyOf('Política').click(), page.getByText('THE TRUST PROJECT'))
})

test('a front page of another day says so, and a failed pull is told', async () => {
  const page = await world.open('/home')
  await story(page).waitFor()
  const placeOfNews = () => page.getByRole('region', { name: 'Portada' }).boundingBox()
  const place = await placeOfNews()
  await page.waitForFunction("localStorage.getItem('kovarelo-kept.front-page')")
  await page.evaluate(() => {
    const key = 'kovarelo-kept.front-page'
    const savedAt = new Date(new Date().getFullYear() - 1, 0, 2, 20, 10).getTime()
    localStorage.setItem(key, localStorage.getItem(key)!.replace(/"savedAt":\d+/, `"savedAt":${savedAt}`))
  })
  await askAnew(page)
  await world.fault({ path: '/servicios/feeds/home', status: 500 })
  await page.reload()
  const edition = page.getByText(/Edición del 2 de enero de \d+, 8:10/)
  await edition.waitFor()
  expect(await story(page).isVisible()).toBe(true)
  // It comes without moving what is read.
  expect(await placeOfNews()).toEqual(place)
  await pullDown(page)
  await page.getByText('No pudimos actualizar. Inténtalo de nuevo en un momento.').waitFor()
  await world.heal()
  await pullDown(page)
  await edition.waitFor({ state: 'detached' })
})

test('a report of an error stays in its form until a mail program has surely taken it', async () => {
  const page = await world.open('/home')
  await story(page).click()
  await page.getByRole('button', { name: 'Más opciones' }).click()
  await page.getByText('Reportar error').click()
  await page.getByLabel('Nombre y apellido').fill('Ana Ruiz')
  await page.getByLabel('Correo electrónico').fill('ana@correo.example')
  await page.getByRole('textbox', { name: 'Mensaje' }).fill('Sobra una coma')
  await page.getByRole('button', { name: 'Enviar' }).click()
  await page.getByText(/¿No se abrió\?/).waitFor()
  expect(await page.getByRole('textbox', { name: 'Mensaje' }).inputValue()).toBe('Sobra una coma')
})

test('a start that fails can be tried again', async () => {
  const page = await world.open('about:blank')
  await page.addInitScript(() => {
    const { replaceState } = History.prototype
    History.prototype.replaceState = () => {
      History.prototype.replaceState = replaceState
      throw new DOMException('Refused once', 'SecurityError')
    }
  })
  await page.goto('/home')
  await page.getByRole('button', { name: 'Reintentar' }).click()
  await story(page).waitFor()
})

test('a page whose code is lost leaves the rest of the app alone, and comes by itself when it can', async () => {
  const page = await world.open('about:blank')
  const code = '**/HomeGameView-*.js'
  await page.route(code, (request) => request.abort())
  await page.goto('/home-game-view')
  const message = page.getByText('No pudimos mostrar esta página')
  await message.waitFor()
  expect(await bell(page).isVisible()).toBe(true)
  await page.unroute(code)
  await message.waitFor({ state: 'detached' })
})

test.each([
  ['/home?section=en-3-minutos', '**/kv-express/**'],
  ['/my-news-config', '**/sections/get-all*'],
])('what %s needs and never gets is asked for less and less often', async (place, needed) => {
  const page = await world.open('about:blank')
  await page.clock.install()
  let asked = 0
  await page.route(needed, (request) => {
    asked++
    return request.fulfill({ status: 503 })
  })
  await page.goto(place)
  await page.getByRole('button', { name: 'Reintentar' }).waitFor()
  for (let seconds = 0; seconds < 60; seconds += 2) {
    await page.clock.runFor(2000)
    await page.waitForTimeout(100)
  }
  expect(asked).toBeGreaterThan(2)
  expect(asked).toBeLessThan(8)
})

test('an article stays when the code of its comments is lost, and they come by themselves when it can be had', async () => {
  const page = await world.open('about:blank')
  const code = '**/LogoraComments-*.js'
  await page.route(code, (request) => request.abort())
  await page.goto('/home/article-detail/3500001')
  const end = page.getByText('THE TRUST PROJECT')
  await end.evaluate((element) => element.scrollIntoView())
  const message = page.getByText('No pudimos traer los comentarios')
  await message.waitFor()
  expect(await page.getByRole('heading', { level: 1 }).textContent()).not.toContain('No pudimos')
  expect(await end.isVisible()).toBe(true)
  await page.unroute(code)
  await page.locator('iframe[title="Comentarios"]').waitFor()
})

test('a page without bars whose code is lost has a way back', async () => {
  const page = await world.open('/home')
  await story(page).waitFor()
  await page.route('**/OpinionView-*.js', (request) => request.abort())
  await page.goto('/opinion')
  await page.getByText('No pudimos mostrar esta página').waitFor()
  await page.getByRole('button', { name: 'Volver' }).click()
  await page.waitForURL(/\/home$/)
})

test('large letters on a phone held sideways: a failed page can be read down to its button', async () => {
  await world.fault({ path: '/servicios/feeds/category/opinion', status: 500 })
  const page = await world.open('/opinion', { viewport: { width: 844, height: 390 } })
  await page.addStyleTag({ content: 'html { font-size: 200% !important }' })
  const retry = page.getByRole('button', { name: 'Reintentar' })
  await retry.waitFor()
  await page.mouse.move(420, 250)
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 200)
      const box = await retry.boundingBox()
      return box!.y + box!.height
    })
    .toBeLessThan(390)
})

/** From now on the newspaper has a newer app, and this code of the one before is gone. */
async function replaceApp(page: Page, code: string) {
  let isNew = false
  // WebKit stands still when a script is still on its way while the first request is about to be caught.
  await page.waitForLoadState('networkidle')
  await page.route(`**/${code}-*.js`, (asked) => (isNew ? asked.continue() : asked.fulfill({ status: 404 })))
  await page.route(/:\d+\/home[\w/-]*$/, async (asked) => {
    isNew ||= asked.request().isNavigationRequest()
    if (isNew) return asked.continue()
    // Not all scripts change with the app.
    const today = await (await asked.fetch()).text()
    return asked.fulfill({ contentType: 'text/html', body: today.replace(/index-\w+\.js/g, 'index-new.js') })
  })
}

test('a page that has been open since before the last change of the app opens the new one, at the same place', async () => {
  const page = await world.open('/home')
  await replaceApp(page, 'SearchHomeView')
  await page.getByRole('button', { name: 'Buscar' }).click()
  await page.frameLocator('iframe').getByRole('searchbox').waitFor()
  expect(new URL(page.url()).pathname).toBe('/home/search-home-view')
})

test('so does a reader who then wants another language', async () => {
  const page = await world.open('/login')
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@example.test')
  await page.getByRole('button', { name: 'Continuar con email' }).click()
  await page.getByRole('textbox', { name: 'Contraseña' }).fill('cafe con pan')
  await page.getByRole('button', { name: 'Continuar', exact: true }).click()
  await page.waitForURL((url) => !url.pathname.startsWith('/login'))
  await page.goto('/home-profile')
  await page.getByText('Idioma', { exact: true }).waitFor()
  await replaceApp(page, 'openTranslation')
  const isAnew = page.waitForEvent('load')
  await page.getByText('Idioma', { exact: true }).click()
  await isAnew
  await page.getByText('Idioma', { exact: true }).click()
  await page
    .getByRole('radio', { name: /Inglés/ })
    .first()
    .waitFor()
})
