import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function enter(page: Page, email: string, password: string) {
  await button(page, 'Inicia sesión').click()
  await page.getByLabel('Email').fill(email)
  await button(page, 'Continuar con email').click()
  await page.getByLabel('Contraseña', { exact: true }).fill(password)
  await button(page, 'Continuar').click()
}

async function identify(page: Page, number: string) {
  await button(page, /^CC/).click()
  await page.getByLabel('Número de documento').fill(number)
  await button(page, 'Ingresar').click()
}

test('whoever joins is told when their benefits begin, and no key of the club is in the page', async () => {
  const page = await world.open('about:blank')
  const scripts: Promise<string>[] = []
  page.on('response', (answer) => {
    if (answer.request().resourceType() === 'script') scripts.push(answer.text().catch(() => ''))
  })
  await page.goto(`${world.origin}/home-club?showClubForm=true`)
  await enter(page, 'ana@example.test', 'cafe con pan')
  await page.getByText('Completa tus datos y').waitFor()
  await button(page, 'Enviar').click()
  await page.getByText('Por favor, completa los datos de tu documento.').waitFor()
  await button(page, /^CC/).click()
  await page.getByLabel('Número de documento').fill('1000000500')
  await button(page, 'Enviar').click()
  await page.getByText('Activación de beneficios en curso').waitFor()
  await button(page, 'Explorar beneficios').click()
  const code = (await Promise.all(scripts)).join()
  expect(code).toContain('Club Brisala')
  expect(code).not.toContain('sample-savings')
})

test('a reader gets into the club by their card only, and shows a code at a till without a network', async () => {
  const page = await world.open('/home-club')
  await enter(page, 'ana@example.test', 'cafe con pan')

  // Carmen's card, one that nobody in the club has, and hers while the club is away.
  await identify(page, '52000111')
  await page.getByText('Este documento ya está registrado en otra cuenta.').waitFor()
  await identify(page, '1000000404')
  await page.getByText('Este documento todavía no es de un socio del Club Brisala.').waitFor()
  await world.fault({ path: '/club/v1/Partner', status: 503 })
  await identify(page, '1000000001')
  await page.getByText(/^El club no responde/).waitFor()
  await world.heal()
  await button(page, 'Ingresar').click()
  await page.getByText('Socio Preferente').waitFor()

  await page.getByText('Buscar beneficios').click()
  await page.getByRole('textbox', { name: 'Buscar beneficios' }).fill('ramen')
  await page.getByRole('link', { name: /Casa Ramen Luna/ }).click()
  await button(page, 'Ver código de descuento').waitFor()
  expect(await page.getByText('LUNA20', { exact: true }).count()).toBe(0)
  await world.control('PUT', 'offline')
  await button(page, 'Ver código de descuento').click()
  await page.getByText('LUNA20', { exact: true }).waitFor()

  // Also later on, from what the device has kept.
  await button(page, 'Volver').click()
  await button(page, 'Volver').click()
  await page.getByRole('radio', { name: 'Turismo' }).click()
  await page.getByRole('link', { name: /Casa Ramen Luna/ }).click()
  await button(page, 'Ver código de descuento').click()
  await page.getByText('LUNA20', { exact: true }).waitFor()
  await world.control('DELETE', 'offline')
})

test('members see what they have saved, and choose what they like; the next reader finds none of it', async () => {
  const page = await world.open('/club-savings')
  await enter(page, 'bruno@example.test', 'arepa de huevo')
  await page.getByText('Bruno Muestra').waitFor()
  await page.getByText('Ahorros totales').waitFor()
  const total = async () => {
    await page.getByText('Ahorros totales').waitFor()
    return Number(
      (
        await page
          .getByText(/^\$ [\d.]+$/)
          .first()
          .innerText()
      ).replace(/\D/g, ''),
    )
  }
  const ofTheYear = await total()
  await page.getByRole('tab', { name: 'VER 6 MESES' }).click()
  await expect.poll(total).toBeLessThan(ofTheYear)

  await page.getByRole('link', { name: 'INICIO' }).click()
  await button(page, /^Tus preferencias/).click()
  await button(page, 'Teatro').click()
  await page.reload()
  await expect.poll(() => button(page, 'Teatro').getAttribute('aria-pressed')).toBe('true')

  // A benefit for higher members keeps its code.
  await page.goto('/detail-benefit-view/105')
  await page.getByText(/Exclusivo Preferente\. Tú eres Socio Clásico/).waitFor()
  expect(await button(page, 'Ver código de descuento').count()).toBe(0)

  await page.goto('/home-profile')
  await button(page, 'Cerrar sesión').click()
  await page.waitForURL(/tour/)
  await page.goto('/club-savings')
  await page.getByText('Obtén estos beneficios registrándote').waitFor()
  expect(await page.getByText('Bruno').count()).toBe(0)
})
