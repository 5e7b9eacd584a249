import type { Locator, Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { locationOf } from '../src/navigation/location'
import { World } from './world'

// Recordings are made on the way.
vi.setConfig({ testTimeout: 240_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterEach(() => world.heal())
afterAll(() => world.close())

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first()

async function placeOf(control: Locator) {
  // Waits until it stands still, and nothing lies over it.
  await control.click({ trial: true })
  const { x, y, width, height } = (await control.boundingBox())!
  return [x + width / 2, y + height / 2] as const
}

/** As fast as a finger that taps everything twice. */
const pause = 150

async function tapTwice(control: Locator) {
  const page = control.page()
  const place = await placeOf(control)
  // A finger doesn't wait until a busy machine has dealt with its first tap.
  await Promise.all([
    page.touchscreen.tap(...place),
    page.waitForTimeout(pause).then(() => page.touchscreen.tap(...place)),
  ])
  // Whatever the second one has done would be seen by now.
  await page.waitForTimeout(2 * pause)
}

async function signIn(page: Page, email: string, password: string) {
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill(email)
  await button(page, 'Continuar con email').click()
  await page.getByRole('textbox', { name: 'Contraseña', exact: true }).fill(password)
  await button(page, 'Continuar').click()
}

test('who taps everything twice opens and closes one thing at a time', async () => {
  const page = await world.open('/home')
  const at = (path: string | RegExp) => expect.poll(() => new URL(page.url()).pathname).toMatch(path)
  await tapTwice(button(page, 'Cerrar última hora'))
  await expect.poll(() => button(page, 'Cerrar última hora').count()).toBe(0)
  await at(/^\/home$/)

  await tapTwice(button(page, 'Abrir menú'))
  await button(page, 'Cerrar menú').waitFor()
  await tapTwice(button(page, 'Mostrar subsecciones de Economía'))
  await button(page, 'Ocultar subsecciones de Economía').waitFor()
  await tapTwice(button(page, 'Cerrar menú'))
  await button(page, 'Abrir menú').waitFor()

  const section = page.getByRole('tab', { name: 'Economía' })
  await tapTwice(section)
  await expect.poll(() => section.getAttribute('aria-selected')).toBe('true')
  await page.getByRole('tab', { name: 'Hoy' }).click()

  await tapTwice(page.locator('[data-row] a[href*="/economia/"]').filter({ visible: true }).first())
  await at(/article-detail\/\d+$/)
  for (const name of ['Más opciones', 'Ajustar tamaño de letra', 'Resumen']) {
    await tapTwice(button(page, name))
    await page.getByRole('dialog').waitFor()
    await page.keyboard.press('Escape')
    await page.getByRole('dialog').waitFor({ state: 'hidden' })
  }
  await tapTwice(button(page, 'Volver'))
  await at(/^\/home$/)

  await button(page, 'Reproducir audio').click()
  await tapTwice(button(page, 'Pausar'))
  await tapTwice(button(page, 'Reproducir'))
  await button(page, 'Pausar').waitFor()
  await button(page, 'Minimizar el reproductor').click()
  await tapTwice(button(page, 'Cerrar el reproductor'))
  await page.getByRole('region', { name: 'Reproductor', exact: true }).waitFor({ state: 'detached' })
  await at(/^\/home$/)

  await page.goto(`${world.origin}/home-interactive-map`)
  await tapTwice(button(page, 'Antioquia'))
  await page.getByRole('dialog', { name: 'Resultados en Antioquia' }).waitFor()
})

test('a strip of sections follows a finger that comes down where it has just chosen one', async () => {
  const page = await world.open('/home')
  // The first one: the strip has no reason to move by itself.
  const [x, y] = await placeOf(page.getByRole('tab', { name: 'Hoy' }))
  const other = page.getByRole('tab', { name: 'Economía' })
  const before = (await other.boundingBox())!.x
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })
  await page.touchscreen.tap(x, y)
  await touch('touchStart', { x, y })
  for (let moved = 10; moved <= 100; moved += 10) await touch('touchMove', { x: x - moved, y })
  await touch('touchEnd')
  await expect.poll(async () => before - (await other.boundingBox())!.x).toBeGreaterThan(50)
})

test('who taps an article twice in a page of the site opens nothing in it', async () => {
  const page = await world.open(locationOf('render-web-view', { url: `${world.origin}/ayuda` }))
  const help = page.frameLocator('iframe')
  await help.locator('main').evaluate((main) => {
    main.innerHTML = '<a href="/economia/una-nota-3500101" style="display:block;height:900px">Una nota</a>'
  })
  // The story is known already: its page comes between the two taps.
  await tapTwice(help.getByText('Una nota'))
  await page.waitForURL('**/article-detail/3500101')
  await page.waitForTimeout(1000)
  expect(await page.getByRole('dialog').count()).toBe(0)
  expect(page.url()).toContain('/article-detail/3500101')
})

test('who taps an article twice in a pasted text opens nothing in it', async () => {
  const page = await world.open('/home/article-detail/3599996')
  // To the top: in Safari nothing inside the text brings it into sight.
  await page.getByRole('heading', { name: '10', exact: true }).evaluate((heading) => heading.scrollIntoView())
  const text = page.frameLocator('iframe[srcdoc]').first()
  await text.locator('body').evaluate((body) => {
    body.innerHTML = '<a href="/economia/una-nota-3500101" style="display:block;height:700px">Una nota</a>'
  })
  await tapTwice(text.getByText('Una nota'))
  await page.waitForURL('**/article-detail/3500101')
  await page.waitForTimeout(1000)
  expect(await page.getByRole('dialog').count()).toBe(0)
  expect(page.url()).toContain('/article-detail/3500101')
})

test('a second tap on a bin deletes nothing more, nor does one that was meant for the row that has moved away', async () => {
  const page = await world.open('about:blank')
  const questions = ['uno', 'dos', 'tres', 'cuatro', 'cinco'].map((query, age) => ({
    id: query,
    query,
    response: 'Respuesta',
    timestamp: Date.now() - age * 1000,
    isDeleted: false,
  }))
  await page.addInitScript((kept) => {
    if (window === top && origin !== 'null') localStorage.setItem('kovarelo.chatbot_history', kept)
  }, JSON.stringify(questions))
  await page.goto(`${world.origin}/chatbot-history`)
  const bins = page.getByRole('button', { name: /^Eliminar consulta/ })
  await expect.poll(() => bins.count()).toBe(5)
  await tapTwice(bins.first())
  await expect.poll(() => bins.count()).toBe(4)

  const [first, second] = [await placeOf(bins.first()), await placeOf(bins.nth(1))]
  await page.touchscreen.tap(...first)
  await page.waitForTimeout(pause)
  await page.touchscreen.tap(...second)
  await page.waitForTimeout(2 * pause)
  await expect.poll(() => bins.count()).toBe(3)
  // Who uses keys deletes as fast as they like.
  await bins.first().press('Enter')
  await bins.first().press('Enter')
  await expect.poll(() => bins.count()).toBe(1)
})

test('who taps a bin of the playlist twice, and then what takes it back, has lost nothing', async () => {
  const page = await world.open('/home')
  await button(page, 'Reproducir audio').click()
  await button(page, 'Agregar a Lista de reproducción').click()
  await signIn(page, 'bruno@example.test', 'arepa de huevo')
  await page.getByText('Agregado a').waitFor()
  for (const _ of ['second', 'third']) {
    await button(page, 'Audio siguiente').click()
    await button(page, 'Agregar a Lista de reproducción').click()
    await page.getByText('Agregado a').waitFor()
  }
  await page.getByRole('link', { name: /^Lista de Reproducción/ }).click()
  for (const _ of ['listen', 'keep', 'anywhere']) await button(page, 'Siguiente').click()
  const bins = page.getByRole('button', { name: /^Eliminar de la lista/ })
  await expect.poll(() => bins.count()).toBe(3)
  await tapTwice(bins.first())
  await expect.poll(() => bins.count()).toBe(2)
  await tapTwice(button(page, 'Deshacer'))
  await expect.poll(() => bins.count()).toBe(3)

  // For whoever uses keys, the list takes the focus of what is gone, and stays where it is.
  await page.setViewportSize({ width: 390, height: 320 })
  const list = page.getByRole('list', { name: 'Lista de reproducción' })
  await bins.first().focus()
  for (const key of ['Shift+Tab', 'Tab']) await page.keyboard.press(key)
  await page.waitForTimeout(2 * pause)
  const before = (await list.boundingBox())!
  await page.keyboard.press('Enter')
  await list.and(page.locator(':focus')).waitFor()
  await page.waitForTimeout(2 * pause)
  const after = (await list.boundingBox())!
  // Or the browser keeps the next row where it was, and the list begins lower by the one that is gone.
  expect([before.y, before.y + before.height - after.height]).toContain(after.y)
})

test('a beneficiary stays until the member has been asked, and has answered', async () => {
  const page = await world.open('/club-profile')
  await button(page, 'Inicia sesión').click()
  await signIn(page, 'carmen@example.test', 'sancocho trifasico')
  const bin = button(page, /^Eliminar a/)
  await tapTwice(bin)
  await page.getByRole('dialog').getByText('Los datos de tu invitado se perderán').waitFor()
  await tapTwice(button(page, 'No, volver a mi perfil'))
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await bin.waitFor()
})

test('what is saved stays saved, and what is shared is shared once, however often the finger comes down', async () => {
  const page = await world.open('about:blank')
  await page.addInitScript(() => {
    let isOpen = false
    const share = async () => {
      if (isOpen) throw new DOMException('', 'InvalidStateError')
      isOpen = true
      return new Promise(() => {})
    }
    Object.defineProperty(navigator, 'share', { value: share })
  })
  await page.goto(`${world.origin}/home/article-detail/3500001`)
  const share = button(page, 'Compartir artículo')
  await tapTwice(share)
  await share.press('Enter')
  expect(await page.getByText('Enlace copiado').count()).toBe(0)

  await button(page, 'Guardar artículo').click()
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.getByText('Agregado a').waitFor()
  await world.fault({ path: '/auth/v2/zizidedavivevevivorur', delayMs: 400 })
  await page.goto(`${world.origin}/home/article-detail/3500101`)
  await tapTwice(button(page, 'Guardar artículo'))
  await page.getByText('Agregado a').waitFor()
  await page.waitForTimeout(1000)
  expect(await page.getByText('Artículo eliminado').count()).toBe(0)
})

/** Fingers that stay down, by how far down the screen they are. */
async function fingersOn(page: Page) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: string, ...ys: number[]) =>
    session.send('Input.dispatchTouchEvent', {
      type: type as 'touchStart',
      touchPoints: ys.map((y, id) => ({ x: 195 + 60 * id, y, id })),
    })
  const drag = async (from: number, to: number) => {
    await touch('touchStart', from)
    for (let step = 1; step <= 10; step++) await touch('touchMove', from + ((to - from) * step) / 10)
  }
  return { touch, drag }
}

test('no honest tap is lost: after the browser’s way back, beside the first one, or where a finger only scrolls', async () => {
  const page = await world.open('/home')
  const listen = button(page, 'Reproducir audio')
  const place = await placeOf(listen)
  for (const _ of ['once', 'again']) {
    await listen.waitFor()
    await page.touchscreen.tap(...place)
    await page.waitForURL('**/audio-player-article')
    await button(page, 'Minimizar el reproductor').waitFor()
    await page.goBack()
  }

  const stories = page.locator('[data-row] a[href*="/economia/"]').filter({ visible: true })
  const story = await placeOf(stories.first())
  await page.touchscreen.tap(...story)
  const back = await placeOf(button(page, 'Volver'))
  await page.touchscreen.tap(...back)
  await page.waitForURL('**/home')

  await page.waitForTimeout(1000)
  await page.touchscreen.tap(...story)
  const picture = button(page, /^Ampliar imagen/)
  const top = () => picture.evaluate((element) => element.getBoundingClientRect().top)
  const before = await top()
  const { drag, touch } = await fingersOn(page)
  await drag(story[1], story[1] - 250)
  await touch('touchEnd')
  await expect.poll(top).toBeLessThan(before - 100)
})

test('a second finger lets go of a list that is pulled down', async () => {
  const page = await world.open('/home')
  const story = page.locator('[data-row] a[href]').filter({ visible: true }).first()
  await placeOf(story)
  const top = async () => Math.round((await story.boundingBox())!.y)
  const before = await top()
  const { drag, touch } = await fingersOn(page)
  await drag(300, 400)
  expect(await top()).toBeGreaterThan(before + 20)
  await touch('touchStart', 400, 500)
  await touch('touchEnd')
  await expect.poll(top).toBe(before)
})

test('a turn of the phone in the middle of a swipe leaves out no film', async () => {
  const page = await world.open('/home-express')
  const pager = page.locator('.pager[tabindex="0"]').first()
  await pager.waitFor()
  const shown = () =>
    pager.evaluate(({ scrollTop, clientHeight }) => Math.round(scrollTop / clientHeight) - 1000)
  await expect.poll(shown).toBe(0)
  const { drag, touch } = await fingersOn(page)
  await drag(600, 400)
  await page.setViewportSize({ width: 844, height: 390 })
  await expect.poll(() => pager.evaluate(({ clientHeight }) => clientHeight)).toBeLessThanOrEqual(390)
  await touch('touchEnd')
  await page.waitForTimeout(1000)
  expect(await shown()).toBeLessThanOrEqual(1)
})
