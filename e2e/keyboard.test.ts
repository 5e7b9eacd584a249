import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { signIn } from './openRoute'
import { beginAt } from './stops'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** Goes on from stop to stop until it is there, as long as anybody would. */
const goBy = (page: Page) => async (name: string | RegExp) => {
  for (let stops = 0; stops < 25; stops++) {
    const place = await page.evaluate(() => {
      const at = document.activeElement
      return at?.getAttribute('aria-label') || at?.getAttribute('placeholder') || at?.textContent || ''
    })
    if (typeof name === 'string' ? place === name : name.test(place)) return
    await page.keyboard.press('Tab')
  }
  throw new Error(`Nobody comes to ${name} by keyboard`)
}

const placeOf = () =>
  Math.max(
    ...[...document.querySelectorAll('[role="region"][tabindex="0"]')].map(({ scrollTop }) => scrollTop),
  )

test('the front page and an article scroll by keyboard alone', async () => {
  const page = await world.open('/home')
  const list = page.getByRole('region', { name: 'Portada', exact: true })
  await list.getByRole('link').first().waitFor()
  // The keyboard belongs to the list a moment after its first stories are there.
  await expect
    .poll(async () => {
      await page.keyboard.press('PageDown')
      return page.evaluate(placeOf)
    })
    .toBeGreaterThan(200)

  await list.getByRole('link').nth(4).focus()
  await page.keyboard.press('Enter')
  await page.waitForURL('**/article-detail/*')
  await page.getByRole('toolbar').waitFor()
  await page.waitForTimeout(800)
  for (const key of ['PageDown', 'ArrowDown', ' ']) await page.keyboard.press(key)
  await expect
    .poll(() =>
      page.evaluate(
        () =>
          document.querySelector('[role="main"]:not([aria-hidden="true"]) [role="region"][tabindex="0"]')
            ?.scrollTop,
      ),
    )
    .toBeGreaterThan(200)
})

test('who pressed something in a bar reads on by keyboard, also in a page of the site', async () => {
  const page = await world.open('/home', { viewport: { width: 1280, height: 800 } })
  await page.getByRole('tab', { name: 'Economía' }).click()
  const list = page.getByRole('region', { name: 'Economía', exact: true })
  await list.getByRole('link').first().waitFor()
  const top = () => list.evaluate((element) => element.scrollTop)
  await page.keyboard.press('PageDown')
  await expect.poll(top).toBeGreaterThan(200)

  await page.getByRole('tab', { name: 'Portada' }).click()
  await page.keyboard.press(' ')
  await expect
    .poll(() => page.getByRole('region', { name: 'Portada', exact: true }).evaluate((it) => it.scrollTop))
    .toBeGreaterThan(200)

  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await page.getByRole('link', { name: 'Versión Impresa' }).click()
  await page.waitForURL('**/print-version')
  const site = page.frameLocator('iframe').last()
  await site.getByRole('heading').first().waitFor()
  await page.waitForTimeout(800)
  await page.keyboard.press('PageDown')
  await expect.poll(() => site.locator('html').evaluate((html) => html.scrollTop)).toBeGreaterThan(200)
})

test('who has only a keyboard turns the pages of the bulletin, reads one in short, hears it and opens it', async () => {
  const page = await world.open('/home?section=en-3-minutos')
  const go = goBy(page)
  const news = page.getByRole('region', { name: /^En 3 minutos/ })
  const title = () =>
    news
      .getByRole('heading')
      .evaluateAll((all) => all.find((each) => !each.closest('[inert]'))?.textContent ?? '')
  await page.getByRole('button', { name: 'Empezar a ver las noticias' }).waitFor()
  await go('Empezar a ver las noticias')
  await page.keyboard.press('Enter')
  // What takes the place of a pressed button takes the keyboard as well.
  await expect.poll(() => page.evaluate(() => document.activeElement !== document.body)).toBe(true)

  await go('RESUMEN')
  await page.keyboard.press('Enter')
  await page.getByText('Construido con ayuda de IA').waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  // Back at the button, from where the arrows go on turning pages, and the keyboard with them.
  await go('RESUMEN')
  for (const _ of ['second', 'third']) {
    const before = await title()
    await page.keyboard.press('ArrowDown')
    await expect.poll(title).not.toBe(before)
    expect(await page.evaluate(() => document.activeElement !== document.body)).toBe(true)
    await page.waitForTimeout(600)
  }
  const heard = await title()
  await go('Escuchar')
  await page.keyboard.press('Enter')
  await page.waitForURL('**/express-media-player')
  await go('Pausar')
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: 'Reproducir', exact: true }).first().waitFor()
  await go('Minimizar el reproductor')
  await page.keyboard.press('Enter')
  await page.waitForURL(/home/)
  await go(heard)
  await page.keyboard.press('Enter')
  await page.waitForURL('**/article-detail/*')
})

test('a game takes the letters that are typed, without a click', async () => {
  const page = await world.open('/juegos-mentales/palabra-oculta')
  const game = page.frameLocator('iframe').first()
  await game.getByRole('button', { name: 'Probar' }).waitFor()
  await page.waitForTimeout(800)
  for (const letter of 'agua') await page.keyboard.press(letter)
  await expect.poll(() => game.locator('#game').innerText()).toMatch(/^A\s*G\s*U\s*A/)
})

test('who has only a keyboard signs in, and hears an article while they read on', async () => {
  const page = await world.open('/login')
  const go = goBy(page)
  await page.getByRole('textbox', { name: 'Email' }).waitFor()
  await go('Email')
  await page.keyboard.type('ana@example')
  await page.keyboard.press('Enter')
  // After a mistake they write on where they are.
  await page.getByRole('textbox', { name: 'Email', description: /./ }).waitFor()
  await page.keyboard.type('.test')
  await page.keyboard.press('Enter')
  await page.getByRole('textbox', { name: 'Contraseña' }).waitFor()
  await go('Contraseña')
  await page.keyboard.type('cafe con pan')
  await page.keyboard.press('Enter')
  await page.waitForURL('**/walkthrough')

  await page.goto('/home/article-detail/3500001')
  await page.getByRole('button', { name: 'Escuchar artículo' }).waitFor()
  await go('Escuchar artículo')
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: 'Seguir escuchando mientras lees' }).waitFor()
  await go('Seguir escuchando mientras lees')
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: /^Abrir el reproductor/ }).waitFor()
})

test('held sideways, in high contrast and with large letters, keys choose, switch, open, close and lead back', async () => {
  const page = await world.open('/login', { viewport: { width: 844, height: 390 }, forcedColors: 'active' })
  await page.addInitScript(() =>
    addEventListener('load', () => document.documentElement.style.setProperty('font-size', '200%')),
  )
  const go = goBy(page)
  const press = (key: string) => page.keyboard.press(key)
  const focused = () => page.evaluate(() => document.activeElement?.getAttribute('aria-checked'))
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@example.test')
  await press('Enter')
  await page.getByRole('textbox', { name: 'Contraseña' }).fill('cafe con pan')
  await press('Enter')
  await page.waitForURL('**/walkthrough')

  // Tabs: arrows move, the blank opens.
  await page.goto('/home')
  await page.getByRole('tab', { name: 'Hoy' }).focus()
  for (const key of ['ArrowRight', 'ArrowRight', 'ArrowRight', ' ']) await press(key)
  await page.getByRole('region', { name: 'Economía', exact: true }).waitFor()
  await page.getByRole('button', { name: 'Abrir menú' }).focus()
  await press(' ')
  await page.waitForURL('**/menu-sections')
  await press('Escape')
  await page.waitForURL(/\/home/)

  // A box is ticked where it stands: the list doesn't move under it.
  await page.goto('/personalization-menu')
  const box = page.getByRole('checkbox', { name: 'Política' })
  await box.focus()
  const place = await box.boundingBox()
  const was = await focused()
  await press(' ')
  await expect.poll(focused).not.toBe(was)
  expect(await box.boundingBox()).toEqual(place)

  // Of the first two languages one is a stop, and of all others; only the blank chooses.
  await page.goto('/home-profile')
  await page.getByRole('link', { name: /^Idioma/ }).focus()
  await press('Enter')
  await page.getByRole('radio').first().waitFor()
  await go(/^Español/)
  await press('ArrowDown')
  expect(await focused()).toBe('false')
  await press(' ')
  expect(await focused()).toBe('true')
  await press('Tab')
  expect(await page.evaluate(() => document.activeElement?.textContent)).toMatch(/^Inglés/)
  await press('Tab')
  expect(await page.evaluate(() => document.activeElement?.textContent)).toBe('Aplicar')
  await press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await expect.poll(() => page.evaluate(() => document.activeElement?.textContent)).toMatch(/^Idioma/)
})

test('a page that is fetched ahead takes no key from the one that is read', async () => {
  await world.fault({ path: '/zona-usuario/mis-datos', delayMs: 60_000 })
  const page = await world.open('/login')
  await signIn(page)
  await page.goto('/home-profile')
  await page.locator('iframe[title=""]').waitFor({ state: 'attached' })
  await page.evaluate(beginAt, 'start')
  await page.keyboard.press('Tab')
  expect(await page.evaluate(() => document.activeElement?.role)).toBe('button')
})
