import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { World } from './world'

// Recordings are made on the way.
vi.setConfig({ testTimeout: 240_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const shows = (page: Page, title: string) =>
  page.getByRole('heading', { level: 1, name: title, exact: true }).waitFor()
/** The car counts the seconds that were really heard. */
async function hears(page: Page, title: string) {
  await shows(page, title)
  await page.getByText(/^\d+:(0[1-9]|[1-5]\d) \/ [1-9\d]*\d:\d\d$/).waitFor()
}

test.each(['Android Auto', 'CarPlay'])('%s plays the news while the phone is in a pocket', async (maker) => {
  const page = await world.open('/_newsroom/car', { viewport: { width: 1460, height: 900 } })
  const phone = page.frameLocator('iframe')
  await press(page, maker)
  await page.getByRole('tab', { name: 'En 3 minutos' }).click()
  // From the second time on the app starts faster than the car.
  await page.locator('.item').first().waitFor()
  await page.reload()
  await page.getByRole('tab', { name: 'En 3 minutos' }).click()
  const items = page.locator('.item')
  // The news come after the list.
  await items.nth(2).waitFor()
  const titles = (await items.locator('b').allTextContents()) as [string, string, string]
  await items.first().click()
  await hears(page, titles[0])
  await press(page, 'Siguiente')
  await shows(page, titles[1])
  await press(page, 'Resúmenes')
  await hears(page, titles[1])

  // Into a tunnel and out again.
  await press(page, 'Túnel sin red')
  await page.getByRole('button', { name: 'Túnel sin red', pressed: true }).waitFor()
  await press(page, 'Siguiente')
  await page.getByText('Cargando…').waitFor()
  expect(await items.count()).toBe(titles.length)
  await press(page, 'Pausar')
  await press(page, 'Escuchar')
  await press(page, 'Túnel sin red')
  await hears(page, titles[2])

  await page.getByRole('tab', { name: 'Mi lista' }).click()
  await page.getByText(/^Inicia sesión en la app/).waitFor()
  await press(page, 'Teléfono en el bolsillo')
  await phone.getByRole('tab', { name: 'Iniciar Sesión' }).click()
  await phone.getByRole('button', { name: 'Ingresar', exact: true }).click()
  await phone.getByRole('textbox', { name: 'Email', exact: true }).fill('bruno@example.test')
  await phone.getByRole('button', { name: 'Continuar con email' }).click()
  await phone.getByRole('textbox', { name: 'Contraseña', exact: true }).fill('arepa de huevo')
  await phone.getByRole('button', { name: 'Continuar', exact: true }).click()
  await page.getByText('Tu lista está vacía').waitFor()

  // The rows are those of another reader now, and the reader's list goes with the phone.
  await page.getByRole('tab', { name: 'En 3 minutos' }).click()
  await items.first().click()
  await hears(page, titles[0])
  await phone.getByRole('button', { name: /^Abrir el reproductor/ }).click()
  await phone.getByRole('button', { name: 'Agregar a Lista de reproducción' }).click()
  await page.getByRole('tab', { name: 'Mi lista' }).click()
  await page.locator('.item', { hasText: titles[0] }).waitFor()
  await phone.getByRole('link', { name: /^Lista de Reproducción/ }).click()
  for (const _ of ['listen', 'keep', 'anywhere'])
    await phone.getByRole('button', { name: 'Siguiente', exact: true }).click()
  await phone.getByRole('button', { name: /^Eliminar de la lista/ }).click()
  await page.getByText('Tu lista está vacía').waitFor()

  await press(page, 'Sacar el teléfono')
  await page.getByText(/^Conecta el teléfono/).waitFor()
  await phone.getByRole('button', { name: 'Reproducir', exact: true }).waitFor()
})

test.each(['Android Auto', 'CarPlay'])('%s says what there is not', async (maker) => {
  const page = await world.open('/_newsroom/car', { viewport: { width: 1460, height: 900 } })
  await press(page, maker)
  const signIn = page.getByText(/^Inicia sesión en la app/)
  await page.getByRole('tab', { name: 'Mi lista' }).click()
  await signIn.waitFor()
  await press(page, 'Sacar el teléfono')
  await press(page, 'Conectar el teléfono')
  await signIn.waitFor()

  // Neither the whole article nor its summary.
  await world.fault({ path: '/audios/', status: 404 })
  await world.fault({ path: '/summaryandheadlines/', status: 404 })
  await page.getByRole('tab', { name: 'En 3 minutos' }).click()
  await page.locator('.item').first().click()
  await page.getByText('No pudimos reproducir este audio').waitFor()
  await world.heal()
  await page.locator('.item').first().click()
  await page.getByText(/^\d+:(0[1-9]|[1-5]\d) \/ [1-9\d]*\d:\d\d$/).waitFor()
})
