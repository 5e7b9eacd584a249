import type { Locator } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create({ pixels: 1.25 })
})
afterAll(() => world.close())

/** Which page is in sight, if a finger in its middle would meet it. */
const inSight = (pager: Locator) =>
  pager.evaluate((room) => {
    const { left, top, width, height } = room.getBoundingClientRect()
    const met = document.elementFromPoint(left + width / 2, top + height / 2)
    return room.contains(met) && !met?.closest('[inert]') ? Math.round(room.scrollTop / height) - 1000 : NaN
  })

test.each(['En Vídeo', 'En 3 minutos'])(
  '“%s” stands on a page that hears its reader, and turns one at a time',
  async (section) => {
    const page = await world.open('/home')
    expect(await page.evaluate(() => document.body.getBoundingClientRect().height % 1)).not.toBe(0)
    await page.getByRole('tab', { name: section, exact: true }).click()
    if (section === 'En 3 minutos')
      await page.getByRole('button', { name: 'Empezar a ver las noticias' }).click()
    const pager = page.getByRole('region', { name: /^(Videos cortos|En 3 minutos\.)/ })
    await expect.poll(() => inSight(pager)).toBe(0)
    await pager.hover()
    for (const [turn, place] of [
      [1, 1],
      [1, 2],
      [-1, 1],
    ] as const) {
      await page.mouse.wheel(0, turn * 120)
      await expect.poll(() => inSight(pager)).toBe(place)
      await page.waitForTimeout(1000)
      expect(await inSight(pager)).toBe(place)
    }
  },
)
