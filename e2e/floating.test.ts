import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { covered } from './covered'
import { phone, tablet, tabletSideways, World } from './world'

// Many pages, in five windows each.
vi.setConfig({ testTimeout: 600_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** One of each kind: between bars, with buttons at an edge, with a player of its own, in the club, where readers sign in. */
const pages = [
  '/home',
  '/home?section=en-3-minutos',
  '/home/article-detail/3500012',
  '/home-express',
  '/home-interactive-map',
  '/home-profile',
  '/menu-sections',
  '/personalization-menu',
  '/home-club',
  '/club-savings',
  '/club-beneficiaries',
  '/detail-benefit-view/1',
  '/my-news-config',
  '/my-news-config?isUpdateConfig=true&isOpenProfile=true',
  '/notification-center',
  '/notification-center-settings',
  '/opinion',
  '/saved-articles',
  '/playlist-onboarding',
  '/playlist',
  '/audio-player-article',
  '/complete-register',
  '/tour',
]

const windows: [name: string, size: { width: number; height: number }, letters?: number][] = [
  ['phone', phone],
  ['large letters', phone, 1.75],
  ['phone on its side', { width: phone.height, height: phone.width }],
  ['tablet', tablet],
  ['tablet on its side', tabletSideways],
]

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()

/** As a notification would: whatever floats stays. */
const visit = (page: Page, path: string) =>
  page.evaluate(
    (to) =>
      (window as unknown as { kovarelo: { router: { push(to: string): void } } }).kovarelo.router.push(to),
    path,
  )

/** The film looks for its place once the page has found its own. */
async function atRest(page: Page) {
  for (let looks = 0; ; looks++) {
    await page.waitForTimeout(700)
    const found = await page.evaluate(covered)
    if (found.length === 0 || looks === 6) return found
  }
}

test('a small film and the small player float over every kind of page, and over nothing that is to be touched', async () => {
  const page = await world.open('/login', { permissions: ['notifications'] })
  await page.getByLabel('Email').fill('carmen@example.test')
  await press(page, 'Continuar con email')
  await page.getByLabel('Contraseña', { exact: true }).fill('sancocho trifasico')
  await press(page, 'Continuar')
  await page.waitForURL((address) => address.pathname !== '/login')
  // Browsers on phones have no small windows of their own.
  await page.addInitScript('delete window.documentPictureInPicture')
  await page.goto(`${world.origin}/home?diagnostics`)
  await press(page, 'Reproducir audio')
  await page.waitForURL('**/audio-player-article')
  await press(page, 'Minimizar el reproductor')
  const feed = await (await fetch(`${world.origin}/servicios/feeds/videos-verticales`)).json()
  await visit(page, `/home/article-detail/${feed.data.items[0].id}`)
  await press(page, /^Reproducir video/)
  await press(page, 'Seguir viendo en una ventana pequeña')
  const film = page.getByRole('button', { name: 'Cerrar el video' })
  await film.waitFor()

  const faults: Record<string, string[]> = {}
  for (const path of pages) {
    await visit(page, path)
    await page.waitForTimeout(800)
    for (const [name, size, letters = 1] of windows) {
      await page.setViewportSize(size)
      await page.evaluate((part) => {
        document.documentElement.style.fontSize = `${part * 100}%`
      }, letters)
      const found = await atRest(page)
      if (found.length > 0) faults[`${path}, ${name}`] = found
    }
    await page.goBack()
  }
  expect(faults).toEqual({})

  // It stays where the reader puts it, and goes when they start something else.
  await page.setViewportSize(phone)
  await atRest(page)
  const before = (await film.boundingBox())!
  await page.mouse.move(before.x - 40, before.y)
  await page.mouse.down()
  await page.mouse.move(before.x - 200, before.y - 150, { steps: 5 })
  await page.mouse.up()
  await expect.poll(async () => (await film.boundingBox())!.x).toBeLessThan(phone.width / 2)
  await page
    .getByRole('region', { name: 'Reproductor', exact: true })
    .getByRole('button', { name: 'Reproducir' })
    .click()
  await film.waitFor({ state: 'hidden' })
})
