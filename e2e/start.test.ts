import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

test('a new reader passes the splash and the tour to the home; a reload stays there', async () => {
  const page = await world.open('/')
  await page.getByRole('button', { name: 'Continuar como invitado' }).click()
  for (let press = 0; press < 3; press++) await page.getByRole('button', { name: 'Siguiente' }).click()
  await page.getByRole('button', { name: 'Ingresar' }).click()
  await page.waitForURL('**/home')
  await page.reload()
  expect(new URL(page.url()).pathname).toBe('/home')
})

test('what others were shown is in the page itself for a new reader, before anything runs', async () => {
  const drawn = (window: string) => async () =>
    (await fetch(`${world.origin}/first-sight.json?height=844&${window}`)).status
  for (const window of [
    'width=390&dark=1',
    'width=360&dark=0&article=3500101',
    'width=430&dark=0&article=3500101',
  ])
    await expect.poll(drawn(window), { timeout: 30_000 }).toBe(200)

  const still = { javaScriptEnabled: false, viewport: { width: 390, height: 700 } } as const
  const home = await world.open('/home', { ...still, colorScheme: 'dark' })
  const headline = home.locator('#kept [data-row] a').filter({ hasText: /\S/ }).first()
  await headline.waitFor()
  expect((await headline.boundingBox())!.y).toBeLessThan(400)
  const article = await world.open('/economia/el-titular-3500101', still)
  await article.locator('#kept').getByText('La inflación baja').first().waitFor()
  expect(await article.locator('#kept path:not([d])').count(), 'buttons without an icon').toBe(0)
  // Nobody has seen the front page in this light yet: whoever can ask for it does.
  const light = await world.open('/home', still)
  expect(await light.locator('#kept').isVisible()).toBe(false)
})

test('front page and articles are there before the app: drawn by the newsroom, or kept from the last visit', async () => {
  const headline = (page: Page) => page.locator('#kept [data-row]').filter({ hasText: /\S/ }).first()
  const page = await world.open('about:blank')
  const holdScripts = () => page.route(/index-\w+\.js/, () => {}, { times: 1 })
  /** The app is made below the drawing, of parts with the same classes. */
  const changesOthers = () =>
    page.evaluate(() => {
      const part = document.body.appendChild(document.createElement('div'))
      part.className = document.querySelector('#kept div[class]')!.className
      return getComputedStyle(part).display !== 'block'
    })
  // The first reader of the hour may be too early for a drawing.
  await expect
    .poll(async () => (await fetch(`${world.origin}/first-sight.json?width=390&height=844&dark=0`)).status, {
      timeout: 30_000,
    })
    .toBe(200)
  await holdScripts()
  await page.goto('/home', { waitUntil: 'commit' })
  await headline(page).waitFor()
  expect(await changesOthers()).toBe(false)

  await holdScripts()
  await page.goto('/economia/el-titular-3500101', { waitUntil: 'commit' })
  await page.locator('#kept').getByText('La inflación baja').first().waitFor()

  await page.goto('about:blank')
  await page.goto('/home')
  await page.waitForFunction("localStorage['kovarelo-kept.first-sight']")
  await page.locator('#kept').waitFor({ state: 'detached' })
  const clip = (await page.getByRole('tab', { name: 'Portada' }).locator('svg').boundingBox())!
  const sign = await page.screenshot({ clip })
  await world.control('POST', 'faults', { path: '/first-sight.json', drop: true })
  let letThrough = () => {}
  const isTouched = new Promise<void>((resolve) => {
    letThrough = resolve
  })
  await page.route(/index-\w+\.js/, (script) => isTouched.then(() => script.continue()), { times: 1 })
  await page.goto('/home', { waitUntil: 'commit' })
  await headline(page).waitFor()
  expect(await changesOthers()).toBe(false)
  expect(sign.equals(await page.screenshot({ clip })), 'the sign of the front page as it was').toBe(true)
  // Whoever touches a story already gets it as soon as the app can open it.
  const story = (await page.locator('#kept a').nth(1).boundingBox())!
  await page.touchscreen.tap(story.x + 20, story.y + 20)
  letThrough()
  await page.waitForURL('**/article-detail/**')
})

test('what lies over a drawn story, or beside it, does its own work when it is touched before the app is there', async () => {
  const page = await world.open('/home')
  await page.waitForFunction("localStorage['kovarelo-kept.first-sight']")
  const controls = [
    [page.getByRole('tab', { name: 'En Vídeo' }), '/home-express'],
    [page.getByRole('tab', { name: 'Economía', exact: true }), '/home?section=economia'],
    [page.getByRole('button', { name: 'Abrir menú' }), '/menu-sections'],
  ] as const
  const places = await Promise.all(controls.map(([control]) => control.boundingBox()))
  for (const [index, [, address]] of controls.entries()) {
    let letThrough = () => {}
    const isTouched = new Promise<void>((resolve) => {
      letThrough = resolve
    })
    await page.goto('about:blank')
    await page.route(/index-\w+\.js/, (script) => isTouched.then(() => script.continue()), { times: 1 })
    await page.goto('/home', { waitUntil: 'commit' })
    await page.locator('#kept [data-row]').first().waitFor()
    const { x, y, width, height } = places[index]!
    await page.touchscreen.tap(x + width / 2, y + height / 2)
    letThrough()
    await page.waitForURL(`**${address}`)
  }
})

test('while the newsroom is slow the drawn article stays, until its reader wants to do more than read', async () => {
  const zone = new Date().getTimezoneOffset()
  const drawing = `${world.origin}/first-sight.json?width=390&height=844&dark=0&zone=${zone}&article=3500101`
  await expect.poll(async () => (await fetch(drawing)).status, { timeout: 30_000 }).toBe(200)
  await world.fault({ path: '/servicios/feeds/articulo/3500101', delayMs: 9_000 })
  const page = await world.open('about:blank')
  const drawn = page.locator('#kept').getByText('La inflación baja').first()
  const open = async () => {
    await page.goto('/economia/el-titular-3500101')
    await drawn.waitFor()
    await page.getByRole('status', { name: 'Cargando el artículo' }).waitFor({ state: 'attached' })
  }
  await open()
  // A page that has just come takes no touch that was meant for the one before.
  await page.waitForTimeout(1_000)
  await page.getByRole('button', { name: 'Abrir menú' }).tap()
  await drawn.waitFor({ state: 'detached', timeout: 1_000 })
  await page.waitForURL('**/menu-sections')
  await open()
  // Touched beside, a sheet closes. That was not meant for the way back below it.
  await page.waitForTimeout(1_000)
  const back = (await page.getByRole('button', { name: 'Volver' }).boundingBox())!
  await page.getByRole('button', { name: 'Ajustar tamaño de letra' }).tap()
  await page.getByRole('button', { name: 'Cerrar ajustes de letra' }).tap({ trial: true })
  await page.touchscreen.tap(back.x + 10, back.y + 10)
  await drawn.waitFor({ state: 'detached' })
  await page.waitForTimeout(500)
  expect(page.url()).toMatch(/3500101$/)
  await open()
  await page.waitForTimeout(4_000)
  expect(await drawn.isVisible()).toBe(true)
  await page.mouse.wheel(0, 100)
  await drawn.waitFor({ state: 'detached', timeout: 1_000 })
  await world.heal()
})

test('a story that is touched on the drawn front page opens also when its news takes long to come', async () => {
  const zone = new Date().getTimezoneOffset()
  const drawing = `${world.origin}/first-sight.json?width=390&height=844&dark=0&zone=${zone}`
  await expect.poll(async () => (await fetch(drawing)).status, { timeout: 30_000 }).toBe(200)
  await world.fault({ path: '/servicios/feeds/', delayMs: 5_000 })
  const page = await world.open('about:blank')
  await page.goto('/home', { waitUntil: 'commit' })
  await page.getByRole('status', { name: 'Cargando noticias...' }).waitFor({ state: 'attached' })
  const { x, y } = (await page.locator('#kept a').nth(1).boundingBox())!
  await page.touchscreen.tap(x + 20, y + 20)
  await page.waitForURL('**/article-detail/**', { timeout: 15_000 })
  await world.heal()
})
