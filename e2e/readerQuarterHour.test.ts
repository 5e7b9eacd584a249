import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** The list of a page, by its name. Pages below the one on top keep theirs, out of reach. */
const list = (page: Page, name: string) => page.getByRole('region', { name, exact: true })
const placeIn = (shown: Locator) => shown.evaluate((element) => Math.round(element.scrollTop))
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click()

/** Opens what a link leads to, and waits until the address has changed. */
async function follow(page: Page, link: Locator) {
  const before = page.url()
  await link.click()
  await page.waitForURL((url) => url.href !== before)
}

/** Turns the wheel until the newsroom has been asked for this page of the list. */
async function readOnTo(page: Page, number: number, shown: Locator) {
  const answer = page.waitForResponse((response) => response.url().endsWith(`?page=${number}`))
  await shown.hover()
  const wheel = setInterval(() => void page.mouse.wheel(0, 1500).catch(() => {}), 100)
  await answer.finally(() => clearInterval(wheel))
}

/** The newspaper's day begins five hours after that of Greenwich. */
const daysAgo = (days: number) => new Date(Date.now() - (24 * days + 5) * 3_600_000)
const weekdays = ['Domingo', 'Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado']

test('a quarter of an hour with the newspaper', async () => {
  const page = await world.open('/')

  // The tour, and the front page.
  await press(page, 'Continuar como invitado')
  for (let step = 0; step < 3; step++) await press(page, 'Siguiente')
  await press(page, 'Ingresar')
  await page.waitForURL('**/home')
  const frontPage = list(page, 'Portada')
  const story = frontPage.getByRole('link', { name: /Autor:/ }).nth(8)
  await story.hover()
  const place = await placeIn(frontPage)
  expect(place).toBeGreaterThan(0)

  // A story, one that belongs to it, and back to where the first one stood.
  await follow(page, story)
  await follow(page, page.getByRole('list').last().getByRole('link').first())
  expect(page.url()).toContain('/article-detail/')
  await page.goBack()
  await page.goBack()
  await page.waitForURL('**/home')
  expect(await placeIn(frontPage)).toBe(place)

  // A part of a section, read on to its third page.
  await press(page, 'Abrir menú')
  await press(page, 'Mostrar subsecciones de Economía')
  await follow(page, page.getByRole('link', { name: 'Empresas' }))
  await readOnTo(page, 3, list(page, 'Empresas'))
  await press(page, 'Volver')

  // What was thought yesterday, and a cartoon.
  await follow(page, page.getByRole('link', { name: 'Opinión', exact: true }))
  const yesterday = weekdays[daysAgo(1).getUTCDay()]!
  await page.getByRole('button', { name: new RegExp(weekdays.join('|')) }).click()
  await press(page, yesterday)
  const opinion = list(page, `Opinión, ${yesterday}`)
  const cartoons = opinion.getByRole('region', { name: 'Carrusel de Caricaturas' })
  await follow(page, cartoons.getByRole('link').first())
  await page.goBack()
  await opinion.waitFor()

  // Home again, at the same place.
  await press(page, 'Volver')
  await press(page, 'Cerrar menú')
  await page.waitForURL('**/home')
  expect(await placeIn(frontPage)).toBe(place)
})
