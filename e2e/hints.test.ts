import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { phone, tablet, tabletSideways, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const boxOf = async (what: Locator) => (await what.boundingBox())!
const hint = (page: Page) => page.getByRole('dialog')

/** What the dimmed screen leaves bright at the target's middle, and whether the card keeps off it. */
async function expectToPointAt(page: Page, target: Locator) {
  // In a turned window it may just be moving to another bar.
  await expect.poll(() => target.boundingBox()).not.toBeNull()
  let wanted = await boxOf(target)
  const isOver = (box: { x: number; y: number; width: number; height: number }) =>
    box.x < wanted.x + wanted.width &&
    box.x + box.width > wanted.x &&
    box.y < wanted.y + wanted.height &&
    box.y + box.height > wanted.y
  await expect
    .poll(async () => {
      wanted = await boxOf(target)
      const window = await hint(page).evaluate((dialog) => {
        const bright = [...dialog.querySelectorAll('div')].find((element) =>
          getComputedStyle(element).boxShadow.includes('6000px'),
        )!
        const { x, y, width, height } = bright.getBoundingClientRect()
        return { x, y, width, height }
      })
      return (
        Math.abs(window.x + window.width / 2 - wanted.x - wanted.width / 2) < 2 &&
        Math.abs(window.y + window.height / 2 - wanted.y - wanted.height / 2) < 2 &&
        window.width >= wanted.width &&
        window.height >= wanted.height
      )
    })
    .toBe(true)
  const size = page.viewportSize()!
  const onward = hint(page).getByRole('button', { name: /Siguiente|Entendido/ })
  const button = await boxOf(onward)
  const back = hint(page).getByRole('button', { name: 'Regresar' })
  if (await back.count()) {
    const { x, y, width, height } = await boxOf(back)
    expect(x + width <= button.x || y + height <= button.y).toBe(true)
  }
  expect(await onward.evaluate((element) => element.scrollWidth - element.clientWidth)).toBeLessThan(2)
  expect(isOver(button)).toBe(false)
  expect(button.x).toBeGreaterThanOrEqual(0)
  expect(button.y).toBeGreaterThanOrEqual(0)
  expect(button.x + button.width).toBeLessThanOrEqual(size.width)
  expect(button.y + button.height).toBeLessThanOrEqual(size.height)
  await onward.click()
}

test.each([
  ['a phone', phone],
  ['a phone held sideways', { width: 844, height: 390 }],
  ['a tablet', tablet],
  ['a tablet held sideways', tabletSideways],
  ['a small phone', { width: 300, height: 560 }],
  ['a phone with twice the letters', phone, 200],
])('hints show a new reader around the home on %s, and never again', async (_, viewport, letters = 100) => {
  const page = await world.open('/home', { newReader: true, viewport })
  await page.addStyleTag({ content: `html { font-size: ${letters}% !important }` })
  await page.getByText('1/4').waitFor()
  await expectToPointAt(page, page.locator('#bottom-tab-1'))
  await expectToPointAt(page, page.locator('#section-strip'))
  // The strip itself tells which of its sections is meant.
  const mine = page.getByRole('tab', { name: 'Mis Noticias', includeHidden: true })
  await expect.poll(() => mine.getAttribute('aria-selected')).toBe('true')
  await expectToPointAt(page, page.locator('#section-strip'))
  await expectToPointAt(page, page.locator('#bottom-tab-2'))
  await expect.poll(() => hint(page).count()).toBe(0)

  await page.reload()
  await page.getByRole('region', { name: 'Portada' }).getByRole('link').first().waitFor()
  await page.waitForTimeout(2500)
  expect(await hint(page).count()).toBe(0)
})

test('keys lead through the hints and out of them', async () => {
  const page = await world.open('/home', { newReader: true })
  for (const step of ['1/4', '2/4', '3/4', '4/4']) {
    await page.getByText(step).waitFor()
    await expect
      .poll(() => page.evaluate(() => document.activeElement?.textContent))
      .toMatch(/^(Siguiente|Entendido)$/)
    await page.keyboard.press('Enter')
  }
  await expect.poll(() => hint(page).count()).toBe(0)
})

test('a hint follows what it points at when the phone is turned; Escape ends the tour for good', async () => {
  const page = await world.open('/home', { newReader: true })
  await page.getByText('1/4').waitFor()
  await page.setViewportSize({ width: 844, height: 390 })
  await expectToPointAt(page, page.locator('#bottom-tab-1'))
  await page.keyboard.press('Escape')
  await expect.poll(() => hint(page).count()).toBe(0)
  expect(await page.getByRole('tab', { name: 'Hoy' }).getAttribute('aria-selected')).toBe('true')
})
