import { afterAll, beforeAll, expect, test } from 'vitest'
import { locationOf } from '../src/navigation/location'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const pageOf = (name: string) =>
  locationOf('pdf-viewer-view', { url: `${world.origin}/files/documentos/${name}` })

test('from the printed edition to its eighty pages, nearer, out of the app and back', async () => {
  const page = await world.open('/home')
  await page.goto('/print-version')
  const site = page.frameLocator('iframe')
  await site.getByRole('link', { name: /Edición dominical/ }).click()
  await page.getByText('1 de 80').waitFor()
  await page.locator('.sheet canvas').first().waitFor()

  const pages = page.getByRole('document', { name: 'edicion-dominical.pdf' })
  // Who has not begun to read stays at the top.
  await page.setViewportSize({ width: 844, height: 390 })
  await expect.poll(async () => (await pages.boundingBox())!.width).toBeGreaterThan(800)
  await page.waitForTimeout(300)
  expect(await pages.evaluate(({ scrollTop }) => scrollTop)).toBe(0)
  await page.setViewportSize({ width: 390, height: 844 })
  await pages.hover()
  while (!(await page.getByText('80 de 80').isVisible())) await page.mouse.wheel(0, 6000)
  await page.locator('.sheet:last-child canvas').waitFor()
  // The turned phone shows the same page.
  await page.setViewportSize({ width: 844, height: 390 })
  await page.getByText('80 de 80').waitFor()
  await page.waitForTimeout(500)
  expect(await page.getByText('80 de 80').isVisible()).toBe(true)
  await page.setViewportSize({ width: 390, height: 844 })
  const last = page.locator('.sheet:last-child')
  // The pages follow the window in its next picture.
  await expect.poll(async () => (await last.boundingBox())!.width).toBeLessThan(390)
  await last.locator('canvas').waitFor()
  // What is far away takes no memory.
  await expect.poll(() => page.locator('.sheet canvas').count()).toBeLessThan(8)
  const width = (await last.boundingBox())!.width
  await page.getByRole('button', { name: 'Acercar' }).click()
  expect((await last.boundingBox())!.width).toBeCloseTo(width * 1.5, 0)
  // Readers who listen, and those who copy, have the words.
  expect((await last.innerText()).length).toBeGreaterThan(200)

  const kept = page.waitForEvent('download')
  await page.getByRole('button', { name: 'Compartir documento' }).click()
  expect((await kept).suggestedFilename()).toBe('edicion-dominical.pdf')
  await page.getByRole('button', { name: 'Volver' }).last().click()
  await site.getByRole('link', { name: /Edición dominical/ }).waitFor()
})

test('a document that is damaged, gone, or never ends says so and leaves two ways on', async () => {
  const page = await world.open(pageOf('danado.pdf'))
  await page.getByText(/El archivo está dañado/).waitFor()
  await page.goto(pageOf('no-hay.pdf'))
  await page.getByText(/Ya no está donde estaba/).waitFor()

  await page.clock.install()
  await page.goto(pageOf('sin-fin.pdf'))
  await page.getByText('Cargando documento PDF...').waitFor()
  await page.clock.fastForward(9_000)
  await page.getByRole('button', { name: 'Abrir en otra app' }).waitFor()
  await page.clock.runFor(40_000)
  await page.getByText(/no termina de llegar/).waitFor()
  await page.getByRole('button', { name: 'Reintentar' }).click()
  await page.getByText('Cargando documento PDF...').waitFor()
  await page.getByRole('button', { name: 'Volver' }).click()
  await page.waitForURL('**/home')
})

test('without a network it waits, and comes by itself', async () => {
  const page = await world.open('/print-version')
  const site = page.frameLocator('iframe')
  await site.getByRole('link', { name: /Edición dominical/ }).click()
  await page.getByText('1 de 80').waitFor()
  await page.getByRole('button', { name: 'Volver' }).last().click()
  await page.context().setOffline(true)
  await site.getByRole('link', { name: 'Leer la edición de hoy' }).click()
  await page.getByText(/dentro de la app\. No hay conexión a internet/).waitFor()
  await page.context().setOffline(false)
  await page.getByText('1 de 16').waitFor()
  // A link has led this guest here: below lies nothing.
  await page.getByRole('button', { name: 'Volver' }).last().click()
  await site.getByRole('link', { name: 'Leer la edición de hoy' }).waitFor()
  await page.getByRole('button', { name: 'Volver' }).click()
  await page.waitForURL('**/home')
})
