import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { World } from './world'

vi.setConfig({ testTimeout: 240_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** How many browsers it reached. */
async function send(order: object): Promise<number> {
  const answer = await world.control('POST', 'notifications', order)
  return ((await answer.json()) as { readers: number }).readers
}

declare global {
  interface Window {
    shown: Notification[]
  }
}

/** A reader who has allowed notifications. No browser under test lets anybody touch one. */
async function openAllowed(path: string): Promise<Page> {
  const page = await world.open('/plain.html', { permissions: ['notifications'] })
  await page.addInitScript(() => {
    window.shown = []
    window.Notification = class extends Notification {
      constructor(title: string, options?: NotificationOptions) {
        super(title, options)
        window.shown.push(this)
      }
    }
  })
  const isListening = page.waitForResponse(/\/notificaciones\/[\w-]+$/)
  await page.goto(path)
  await isListening
  return page
}

const touchLatest = (page: Page) => page.evaluate(() => window.shown.at(-1)?.onclick?.(new Event('click')))
const seen = (page: Page) => page.evaluate(() => window.shown.length)
const bell = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

async function signIn(page: Page) {
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@example.test')
  await press(page, 'Continuar con email')
  await page.getByRole('textbox', { name: 'Contraseña' }).fill('cafe con pan')
  await press(page, 'Continuar')
}

test('one comes while the reader is in the app, raises the bell and leads to its article', async () => {
  const page = await openAllowed('/home')
  await send({ article: 3500012 })
  await bell(page, 'Notificaciones, 1 notificaciones pendientes').waitFor()
  await send({ id: 'twice', article: 3500101 })
  await send({ id: 'twice', article: 3500101 })
  await bell(page, 'Notificaciones, 2 notificaciones pendientes').waitFor()
  await touchLatest(page)
  await page.waitForURL(/article-detail\/3500101/)
  await page.getByRole('button', { name: 'Volver' }).first().click()
  await page.waitForURL(/\/home$/)
  await bell(page, 'Notificaciones, 1 notificaciones pendientes').click()
  await page.getByRole('tab', { name: 'Leídas', exact: true }).waitFor()
  await expect.poll(() => page.getByRole('link').count()).toBe(2)
})

test('over a sheet, and for an article that is gone, it leads somewhere all the same', async () => {
  const page = await openAllowed('/home/article-detail/3500012')
  await press(page, 'Ajustar tamaño de letra')
  await send({ article: 3500101 })
  await expect.poll(() => seen(page)).toBe(1)
  await touchLatest(page)
  await page.waitForURL(/article-detail\/3500101/)
  await send({ article: 9999999, title: 'Esta nota ya no existe', body: 'La retiramos' })
  await expect.poll(() => seen(page)).toBe(2)
  await touchLatest(page)
  await page.waitForURL(/9999999/)
  await page.getByText('El artículo no está disponible en este momento.').waitFor()
  await press(page, 'Ir a la portada')
  await page.waitForURL(/\/home$/)
})

test('whoever is about to sign in, or deep in another screen, comes to the article and back to the home', async () => {
  const page = await openAllowed('/login')
  for (const article of [3500012, 3500101]) {
    await send({ article })
    await expect.poll(() => seen(page)).toBeGreaterThan(0)
    await touchLatest(page)
    await page.waitForURL(new RegExp(`article-detail/${article}`))
    await page.getByRole('button', { name: 'Volver' }).first().click()
    await page.waitForURL(/\/home$/)
    await page
      .getByRole('tab', { name: 'Juegos' })
      .or(page.getByRole('tab', { name: 'Mapa' }))
      .click()
    await page.waitForURL((url) => url.pathname !== '/home')
    await page.evaluate(() => void window.shown.splice(0))
  }
})

test('two tabs show one notification between them; what comes while the device sleeps is there when it wakes', async () => {
  const page = await openAllowed('/home')
  const other = await page.context().newPage()
  await other.goto('/home')
  await bell(other, 'Notificaciones').waitFor()
  await send({ article: 3500012 })
  for (const tab of [page, other]) await bell(tab, 'Notificaciones, 1 notificaciones pendientes').waitFor()
  expect(await seen(page)).toBe(1)

  await page.context().setOffline(true)
  await send({ article: 3500101 })
  await page.context().setOffline(false)
  for (const tab of [page, other]) await bell(tab, 'Notificaciones, 2 notificaciones pendientes').waitFor()

  // The one that has listened for both is closed.
  const takesOver = other.waitForResponse(/\/notificaciones\/[\w-]+$/)
  await page.close()
  await takesOver
  await send({ article: 3500403 })
  await bell(other, 'Notificaciones, 3 notificaciones pendientes').waitFor()
})

test('a reader gets what is meant for them and the topics of their choice, until they leave', async () => {
  const page = await openAllowed('/home')
  await page.getByRole('tab', { name: 'Iniciar Sesión' }).click()
  await press(page, 'Ingresar')
  await signIn(page)
  await page.getByRole('tab', { name: 'Preferencias' }).waitFor()
  await expect.poll(() => send({ article: 3500012, reader: 'ana@example.test' })).toBe(1)
  expect(await send({ article: 3500012, reader: 'bruno@example.test' })).toBe(0)

  await page.goto('/notification-center-settings')
  await page.getByRole('switch', { name: 'Última hora' }).click()
  await press(page, 'Aplicar')
  await page
    .getByText('Tus ajustes se han guardado, consúltalos en cualquier momento en la campanita')
    .waitFor()
  await expect.poll(() => send({ article: 3500101, topic: 'ultima-hora' })).toBe(1)
  expect(await send({ article: 3500101, topic: 'movilidad' })).toBe(0)

  await page.goto('/home-profile')
  await press(page, 'Cerrar sesión')
  await expect.poll(() => send({ article: 3500012, reader: 'ana@example.test' })).toBe(0)
  expect(await send({ article: 3500101, topic: 'ultima-hora' })).toBe(0)
  await page.goto('/notification-center')
  await page.getByText('¡Por ahora no hay notificaciones!').waitFor()
})

test('topics that were chosen before notifications were allowed count from then on', async () => {
  const page = await world.open('/my-news-config?isUpdateConfig=true')
  const economy = page.getByRole('checkbox', { name: 'Economía', exact: true })
  await economy.click()
  await signIn(page)
  await expect.poll(() => economy.getAttribute('aria-checked')).toBe('true')
  await press(page, 'Actualizar')
  await page.waitForURL(/\/home/)
  // What could not be told at once is tried again for a moment, and then no more.
  await page.waitForTimeout(3000)
  await page.context().grantPermissions(['notifications'])
  await expect.poll(() => send({ article: 3500101, topic: 'economia' })).toBe(1)
  await page.goto('/notification-center-settings')
  const isOn = () => page.getByRole('switch', { name: 'Economía', exact: true }).getAttribute('aria-checked')
  await expect.poll(isOn).toBe('true')
  await page.waitForTimeout(1000)
  expect(await isOn()).toBe('true')
})

test('whoever has refused is told where to allow them, and is understood when they do', async () => {
  const page = await world.open('/notification-center')
  await page.getByText('¡Activa los permisos!').waitFor()
  await page.context().grantPermissions(['notifications'])
  await page.getByRole('tab', { name: 'Todas' }).waitFor()
})
