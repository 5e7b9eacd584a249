import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const frontPage = (page: Page) => page.getByRole('region', { name: 'Portada', exact: true })

test('a script that is lost on the way: the page itself says so and tries again', async () => {
  const page = await world.open('about:blank')
  await page.route(/index-\w+\.js/, (route) => route.abort(), { times: 1 })
  await page.goto('/home')
  await page.getByRole('button', { name: 'Reintentar' }).click()
  await frontPage(page).getByRole('link').first().waitFor()
})

test('a reload in the middle of an article: "Volver" lands where the reader was', async () => {
  const page = await world.open('/home')
  const card = frontPage(page)
    .getByRole('link', { name: /Autor:/ })
    .nth(8)
  await card.scrollIntoViewIfNeeded()
  const address = await card.getAttribute('href')
  const place = async () => (await page.locator(`a[href="${address}"]`).first().boundingBox())?.y
  const before = (await place())!
  await card.click()
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.reload()
  await page.getByRole('button', { name: 'Volver' }).click()
  await expect.poll(async () => Math.round((await place())! - before), { timeout: 10_000 }).toBe(0)
})

test('two sections later the back button leads to the front page, not out of the newspaper', async () => {
  const page = await world.open('/home')
  for (const name of ['Economía', 'Política']) {
    await page.getByRole('tab', { name, exact: true }).click()
    await page.getByRole('tab', { name, exact: true, selected: true }).waitFor()
  }
  await page.goBack()
  await page.getByRole('tab', { name: 'Hoy', selected: true }).waitFor()
})

test.each([100, 400])(
  'the strip of videos has no end, but the keyboard passes each film once and goes on, both ways: a key in %d ms',
  async (delay) => {
    const page = await world.open('/home')
    const strip = page.getByLabel(/^Lista horizontal de/).first()
    await strip.scrollIntoViewIfNeeded()
    const films = new Set(
      await strip.getByRole('link').evaluateAll((all) => all.map((film) => film.ariaLabel)),
    )
    const press = async (key: string) => {
      await page.keyboard.press(key)
      // The strip returns to its middle a moment after it was moved.
      await page.waitForTimeout(delay)
      return strip.locator(':focus').evaluateAll(([film]) => film?.ariaLabel)
    }
    const passFrom = async (key: string) => {
      const passed: unknown[] = []
      for (let film = await press(key); film && passed.length < 40; film = await press(key)) passed.push(film)
      return passed
    }
    await strip.locator('..').getByRole('button', { name: 'Siguiente' }).focus()
    const there = await passFrom('Tab')
    expect(new Set(there).size).toBe(there.length)
    expect(there).toEqual(expect.arrayContaining([...films]))
    expect(await passFrom('Shift+Tab')).toEqual(there.toReversed())
    await page.getByRole('button', { name: 'Siguiente' }).and(page.locator(':focus')).waitFor()
  },
)
