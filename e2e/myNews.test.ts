import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { tablet, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const choice = '/my-news-config?isUpdateConfig=true'
const topic = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })
const isChosen = (page: Page, name: string) => topic(page, name).getAttribute('aria-checked')
const save = (page: Page) => page.getByRole('button', { name: 'Actualizar' }).click()
const myNews = (page: Page) => page.getByRole('region', { name: 'Mis Noticias' })

async function signIn(page: Page) {
  await page.getByLabel('Email').fill('bruno@example.test')
  await page.getByRole('button', { name: 'Continuar con email' }).click()
  await page.getByLabel('Contraseña', { exact: true }).fill('arepa de huevo')
  await page.getByRole('button', { name: 'Continuar', exact: true }).click()
}

test('a choice is found on another device; two devices that change it at once end with the same', async () => {
  const phone = await world.open('/home?section=misnoticias')
  await phone.getByRole('button', { name: 'Elegir temas' }).click()
  // Whoever isn't signed in does that first, and finds the topic chosen.
  await topic(phone, 'Economía').click()
  await signIn(phone)
  await expect.poll(() => isChosen(phone, 'Economía')).toBe('true')
  await save(phone)
  await myNews(phone).getByText('Economía').first().waitFor()

  const other = await world.open(choice, { viewport: tablet })
  await topic(other, 'Política').click()
  await signIn(other)
  await expect.poll(() => isChosen(other, 'Economía')).toBe('true')

  await phone.getByRole('button', { name: /^Personaliza y lee/ }).click()
  await topic(phone, 'Política').click()
  await topic(other, 'Finanzas Personales, Economía').click()
  await topic(other, 'Economía').click()
  await Promise.all([save(phone), save(other)])
  // Who has saved is led back.
  await myNews(phone).waitFor()
  await other.waitForURL('**/home')
  const names = ['Política', 'Finanzas Personales, Economía', 'Economía']
  for (const page of [phone, other]) {
    await page.goto(choice)
    await expect
      .poll(() => Promise.all(names.map((name) => isChosen(page, name))))
      .toEqual(['true', 'true', 'false'])
  }

  // Nothing of it is left for the next reader of the same device.
  await other.goto('/home-profile')
  await other.getByRole('button', { name: 'Cerrar sesión' }).click()
  await other.goto('/home?section=misnoticias')
  await other.getByRole('button', { name: 'Elegir temas' }).waitFor()
})

test('whoever leaves while their choice is on its way stays where they have gone', async () => {
  const page = await world.open('/home')
  await page.goto(choice)
  await topic(page, 'Salud').click()
  await signIn(page)
  await expect.poll(() => isChosen(page, 'Salud')).toBe('true')
  await world.fault({ path: '/profiling/v1/user-themes/set', delayMs: 2500 })
  const isSaved = page.waitForResponse(/user-themes\/set/)
  await save(page)
  await page.getByRole('button', { name: 'Volver' }).click()
  await page.getByRole('button', { name: 'Buscar' }).click()
  await page.waitForURL(/search-home-view/)
  await isSaved
  await page.waitForTimeout(500)
  expect(page.url()).toContain('search-home-view')
  await world.heal()
})

test('an article whose topics come late stays still under its reader; the offer opens once they have read on', async () => {
  await world.fault({ path: '/profiling/v1/sections/get-all', delayMs: 2500 })
  const page = await world.open('/home/article-detail/3500403')
  const topics = page.waitForResponse(/sections\/get-all/)
  const next = page.getByText(/^Ocho países enviaron equipos/)
  await next.scrollIntoViewIfNeeded()
  const before = await restingPlace(next)
  await topics
  await page.waitForTimeout(500)
  expect(await next.boundingBox()).toEqual(before)
  await page.getByText(/^Dos carreteras y la línea férrea/).evaluate((text) => text.scrollIntoView())
  await page.getByRole('button', { name: 'Agregar', exact: true }).waitFor()
})

test('who follows the topic of an article finds it among their news at once', async () => {
  // Whatever the menu does meanwhile.
  await world.fault({ path: '/servicios/feeds/menu-secciones', delayMs: 120_000 })
  const page = await world.open('/home/article-detail/3500403')
  const add = page.getByRole('button', { name: 'Agregar', exact: true })
  await add.click()
  await signIn(page)
  await page.getByRole('button', { name: 'Aplicar' }).click()
  // Closed without an answer, the question about notifications has changed nothing.
  await page.getByRole('button', { name: 'Guardar', exact: true }).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Guardar', exact: true }).waitFor({ state: 'detached' })
  expect(await page.getByText(/Tus ajustes se han guardado/).count()).toBe(0)
  await add.click()
  await page.getByRole('button', { name: 'Aplicar' }).click()
  // A device without room for the choice has not saved it.
  await page.evaluate(() => {
    const { setItem } = Storage.prototype
    Object.assign(window, { makeRoom: () => Object.assign(Storage.prototype, { setItem }) })
    Storage.prototype.setItem = function (name, text) {
      if (name.includes('subsections')) throw new DOMException('', 'QuotaExceededError')
      setItem.call(this, name, text)
    }
  })
  await page.getByRole('button', { name: 'Guardar', exact: true }).click()
  await page.getByText(/^No pudimos aplicar tus preferencias/).waitFor()
  expect(await page.getByText(/Tus ajustes se han guardado/).count()).toBe(0)
  await page.evaluate('makeRoom()')
  await page.getByRole('button', { name: 'Guardar', exact: true }).click()
  await page.getByText(/Tus ajustes se han guardado/).waitFor()
  await page.getByRole('button', { name: 'Agregado' }).waitFor()
  await world.heal()
  await page.getByRole('link', { name: 'Logo Kovarelo, ir a portada' }).click()
  await page.getByRole('tab', { name: 'Mis Noticias' }).click()
  await myNews(page).getByText('Latinoamérica').first().waitFor()
})
