import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

test('a new reader passes the splash and the tour to the home; a reload stays there', async () => {
  const page = await world.open('/')
  await page.getByRole('button', { name: 'Continuar como invitado' }).click()
  for (let press = 0; press < 3; press++) await page.getByRole('button', { name: 'Siguiente' }).click()
  await page.getByRole('button', { name: 'Ingresar' }).click()
  await page.waitForURL('**/home')
  await page.reload()
  expect(new URL(page.url()).pathname).toBe('/home')
})
