import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const placeOf = () =>
  Math.max(
    ...[...document.querySelectorAll('[role="region"][tabindex="0"]')].map(({ scrollTop }) => scrollTop),
  )

test('the front page and an article scroll by keyboard alone', async () => {
  const page = await world.open('/home')
  const list = page.getByRole('region', { name: 'Portada', exact: true })
  await list.getByRole('link').first().waitFor()
  await page.keyboard.press('PageDown')
  await expect.poll(() => page.evaluate(placeOf)).toBeGreaterThan(200)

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

test('what takes the place of a pressed button takes the keyboard as well', async () => {
  const page = await world.open('/home?section=en-3-minutos')
  await page.getByRole('button', { name: 'Empezar a ver las noticias' }).focus()
  await page.keyboard.press('Enter')
  await expect.poll(() => page.evaluate(() => document.activeElement !== document.body)).toBe(true)
})
