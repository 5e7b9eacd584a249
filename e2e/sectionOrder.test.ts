import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { askAnew, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const menuFeed = '/servicios/feeds/menu-secciones/v2'
const handle = (page: Page, name: string) => page.getByRole('button', { name: `Cambiar de lugar: ${name}` })
const tabNames = (page: Page) => page.locator('#section-strip').last().getByRole('tab').allTextContents()
const rowNames = async (page: Page) =>
  (await page.getByRole('checkbox').all()).length &&
  page.getByRole('checkbox').evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-label')))

test('sections are moved with a finger, a mouse, keys and a menu, hidden and kept; later ones join them', async () => {
  const page = await world.open('/home')
  await page.getByRole('button', { name: 'Personalizar secciones' }).click()
  await page.waitForURL('**/personalization-menu')
  await handle(page, 'Política').waitFor()

  // The mouse: "Colombia" to the top.
  // It waits until the page has come to rest.
  await handle(page, 'Colombia').hover()
  const grip = (await handle(page, 'Colombia').boundingBox())!
  const top = (await handle(page, 'Economía').boundingBox())!
  await page.mouse.down()
  await page.mouse.move(grip.x + 20, top.y + 30, { steps: 8 })
  await page.mouse.move(grip.x + 20, top.y - 6, { steps: 4 })
  await page.mouse.up()
  await expect
    .poll(async () => ((await rowNames(page)) || []).slice(0, 3))
    .toEqual(['Colombia', 'Economía', 'Política'])

  // Keys: "Política" one up.
  await handle(page, 'Política').focus()
  await page.keyboard.press('ArrowUp')
  await expect
    .poll(async () => ((await rowNames(page)) || []).slice(0, 3))
    .toEqual(['Colombia', 'Política', 'Economía'])
  await expect
    .poll(() => page.evaluate(() => document.activeElement?.getAttribute('aria-label')))
    .toBe('Cambiar de lugar: Política')

  // Without any dragging: a press on the handle asks where to.
  for (const [press, entry, names] of [
    [() => handle(page, 'Política').tap(), 'Subir', ['Política', 'Colombia', 'Economía']],
    [() => page.keyboard.press('Enter'), 'Bajar', ['Colombia', 'Política', 'Economía']],
  ] as const) {
    await press()
    await page.getByRole('menuitem', { name: entry }).press('Enter')
    await expect.poll(async () => ((await rowNames(page)) || []).slice(0, 3)).toEqual(names)
    await page.getByRole('menu').waitFor({ state: 'detached' })
    await handle(page, 'Política').and(page.locator(':focus')).waitFor()
  }

  // A finger: "Economía" to the top.
  const finger = await page.context().newCDPSession(page)
  // Rows glide to their new places.
  await handle(page, 'Economía').hover()
  const from = (await handle(page, 'Economía').boundingBox())!
  const to = (await handle(page, 'Colombia').boundingBox())!
  const x = from.x + 20
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...y: number[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y.map((each) => ({ x, y: each })) })
  await touch('touchStart', from.y + 20)
  for (let y = from.y + 10; y > to.y - 8; y -= 10) await touch('touchMove', y)
  await touch('touchEnd')
  await expect
    .poll(async () => ((await rowNames(page)) || []).slice(0, 3))
    .toEqual(['Economía', 'Colombia', 'Política'])

  // A press on the last row in sight: the list doesn't run on under a finger that stays where it is.
  const order = await rowNames(page)
  const last = (await handle(page, 'Internacional').boundingBox())!
  await touch('touchStart', last.y + 20)
  await page.waitForTimeout(200)
  await touch('touchEnd')
  await page.getByRole('menu').waitFor()
  expect(await rowNames(page)).toEqual(order)
  await page.keyboard.press('Escape')

  await page.getByRole('checkbox', { name: 'Colombia' }).click()
  const own = ['Hoy', 'En 3 minutos', 'Mis Noticias']
  await expect.poll(async () => (await tabNames(page)).slice(0, 5)).toEqual([...own, 'Economía', 'Política'])
  const otherTab = await page.context().newPage()
  await otherTab.goto('/home')
  await otherTab.getByRole('tab', { name: 'Colombia' }).waitFor()
  await page.getByRole('button', { name: 'APLICAR' }).click()
  await page.waitForURL('**/home')
  for (const tab of [page, otherTab])
    await expect.poll(async () => (await tabNames(tab)).slice(0, 5)).toEqual([...own, 'Economía', 'Política'])
  await otherTab.close()

  // The newspaper drops one section and adds another while the app is closed.
  const answer = await fetch(world.origin + menuFeed)
  const menu = (await answer.json()) as { data: { name: string; alias: string; type: string }[] }
  const data = menu.data.filter(({ name }) => name !== 'Economía')
  data.push({ name: 'Clima', alias: 'clima', type: 'section' })
  await askAnew(page)
  await world.fault({ path: menuFeed, body: JSON.stringify({ data }) })
  await page.reload()
  await expect.poll(async () => (await tabNames(page)).includes('Clima')).toBe(true)
  const names = await tabNames(page)
  expect(names.slice(0, 4)).toEqual([...own, 'Política'])
  expect(names).not.toContain('Economía')
  expect(names).not.toContain('Colombia')

  // Everything as the newspaper has it.
  await page.getByRole('button', { name: 'Personalizar secciones' }).click()
  await page.getByRole('button', { name: 'RESTAURAR' }).click()
  await page.getByRole('button', { name: 'APLICAR' }).click()
  await page.waitForURL('**/home')
  await expect.poll(async () => (await tabNames(page)).includes('Colombia')).toBe(true)
})
