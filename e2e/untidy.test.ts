/*
 * Mixes damaged records into what the app receives and expects the sound ones to appear all the
 * same, without traces of the damage in the words. Each test sets its order before the page loads,
 * and the world is healed after each, so that no damage reaches the next.
 */
import type { Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterEach(() => world.heal())
afterAll(() => world.close())

/**
 * Runs of spaces and line breaks become one space, so the length measures words and not the
 * layout.
 */
const wordsOn = async (page: Page) => (await page.locator('body').innerText()).replace(/\s+/g, ' ')

/** Signs in code, tags, days that no calendar has, and what is no word. */
const slips = /&\w+;|<\/?\w+>|\b(?:1899|1969|undefined|null|false|NaN)\b|\[object/

/** About half of what each page has to read when all is well. */
test.each([
  ['/home', 800],
  ['/home?section=economia', 900],
  ['/subsection-news?section=economia/empresas', 600],
  ['/opinion', 150],
  ['/home/article-detail/3599999', 1000],
  ['/home/article-detail/3599998', 1200],
  ['/home-express', 150],
  ['/menu-sections', 150],
  ['/my-news-config', 300],
])('where each list has a damaged record, %s shows the sound ones', async (address, least) => {
  const page = await world.open('about:blank')
  // One page goes through all three orders, loaded anew for each; a failed wait names the order it
  // belongs to.
  for (const order of ['untidy 1', 'untidy 2', 'untidy 3']) {
    await world.fault({ path: '/', body: order })
    await page.goto(world.origin + address)
    await expect.poll(async () => (await wordsOn(page)).length, { message: order }).toBeGreaterThan(least)
    // Looked at only after enough text has come, since an empty page would have no slips either.
    expect(await wordsOn(page)).not.toMatch(slips)
  }
})

test('a member of the club finds benefits, savings and family around what is damaged', async () => {
  await world.fault({ path: '/', body: 'untidy 1' })
  const page = await world.open('/club-savings')
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await press('Inicia sesión')
  await page.getByLabel('Email').fill('carmen@example.test')
  await press('Continuar con email')
  await page.getByLabel('Contraseña', { exact: true }).fill('sancocho trifasico')
  await press('Continuar')
  // Lists fill by and by, so the count is polled until at least six are there.
  await expect.poll(() => page.getByText(/^\d+ veces$/).count()).toBeGreaterThan(5)

  await page.getByRole('link', { name: 'INICIO' }).click()
  await expect.poll(() => page.getByRole('link', { name: /Socio|Todos|%|2x1/ }).count()).toBeGreaterThan(5)
  await expect.poll(() => page.getByRole('link', { name: 'VER MISIÓN' }).count()).toBeGreaterThan(1)

  await page.goto('/club-profile')
  await page.getByText('Julia Ejemplo').waitFor()
})
