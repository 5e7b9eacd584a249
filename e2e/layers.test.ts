import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

test('an enlarged picture comes to rest, also on a phone that lies on its side', async () => {
  const page = await world.open('/home/article-detail/3500412')
  await page.setViewportSize({ width: 844, height: 390 })
  await page
    .getByRole('button', { name: /^Ampliar imagen/ })
    .first()
    .click()
  const picture = page.getByRole('dialog', { name: 'Imagen' }).locator('img')
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.complete)).toBe(true)
  await page.waitForTimeout(300)
  const changes = await picture.evaluate(async (image) => {
    let count = 0
    new MutationObserver(() => count++).observe(image, { attributes: true })
    await new Promise((resolve) => setTimeout(resolve, 300))
    return count
  })
  expect(changes).toBe(0)
})

test('the browser’s back button takes away what lies over the page before it leaves the page', async () => {
  const page = await world.open('/home?diagnostics')
  await page.getByRole('link', { name: /^Última hora/ }).click()
  const address = page.url()
  const picture = page.getByRole('button', { name: /^Ampliar imagen/ }).first()
  await picture.click()
  await page.getByRole('dialog', { name: 'Imagen' }).waitFor()
  await page.goBack()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await expect.poll(() => picture.evaluate((element) => element === document.activeElement)).toBe(true)

  await page.getByRole('button', { name: 'Más opciones' }).click()
  await page.getByText('Reportar error').click()
  await page.getByRole('textbox', { name: 'Mensaje' }).fill('Falta un acento')
  // The menu leaves in its own time.
  await page.getByRole('dialog', { name: 'Más opciones' }).waitFor({ state: 'hidden' })

  // A notification opens its page over the sheet, which is there again afterwards.
  await page.evaluate(() =>
    (window as unknown as { kovarelo: { router: { push(location: string): void } } }).kovarelo.router.push(
      '/home/article-detail/3500206',
    ),
  )
  await page.getByRole('heading', { name: /^Arrendar en/ }).waitFor()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  const focused = () => page.evaluate(() => document.activeElement?.closest('[role=main]')?.ariaLabel)
  await expect.poll(focused).toMatch(/^Arrendar en/)
  await page.goBack()
  const message = page.getByRole('textbox', { name: 'Mensaje' })
  await message.waitFor()
  expect(await message.inputValue()).toBe('Falta un acento')
  await page.getByRole('button', { name: 'Cancelar' }).click()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  expect(page.url()).toBe(address)

  // Loaded anew, the page has nothing over it, and one step back leaves it.
  await page.getByRole('button', { name: 'Ajustar tamaño de letra' }).click()
  await page.getByRole('dialog').waitFor()
  await page.reload()
  await page.getByRole('heading', { level: 1 }).waitFor()
  await expect.poll(() => page.evaluate(() => window.history.state.covers)).toBeUndefined()
  await page.goBack()
  await page.waitForURL('**/home?diagnostics')
})

test('a page that comes over an article closes its summary, and the voice with it', async () => {
  const page = await world.open('about:blank')
  await page.addInitScript(() => {
    const heard = new Set<HTMLMediaElement>()
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = function () {
      heard.add(this)
      return play.call(this)
    }
    Object.assign(window, { isHeard: () => [...heard].some(({ paused }) => !paused) })
  })
  const isHeard = () => page.evaluate('isHeard()')
  await page.goto(`${world.origin}/home/article-detail/3500001?diagnostics`)
  await page.getByRole('button', { name: 'Resumen' }).click()
  const summary = page.getByRole('dialog', { name: 'Resumen' })
  await summary.getByRole('button', { name: 'Reproducir audio' }).click()
  await expect.poll(isHeard).toBe(true)
  await page.evaluate(() =>
    (window as unknown as { kovarelo: { router: { push(location: string): void } } }).kovarelo.router.push(
      '/home/article-detail/3500206',
    ),
  )
  await page.getByRole('heading', { name: /^Arrendar en/ }).waitFor()
  await summary.waitFor({ state: 'hidden' })
  await expect.poll(isHeard).toBe(false)
  await page.goBack()
  await page.waitForURL('**/3500001?diagnostics')
  await page.getByRole('button', { name: 'Resumen' }).click()
  await summary.waitFor()
})

test('a sheet rises to its place, and not above it first: the focus that it takes scrolls nothing', async () => {
  const page = await world.open('/home/article-detail/3500001')
  await page.evaluate(() => {
    const hasScrolled = ({ target }: Event) =>
      Object.assign(window, { isOff: target instanceof HTMLDialogElement })
    document.addEventListener('scroll', hasScrolled, { capture: true, once: true })
  })
  await page.getByRole('button', { name: 'Resumen' }).click()
  const summary = page.getByRole('dialog', { name: 'Resumen' })
  await summary.locator(':focus').waitFor()
  await page.waitForTimeout(300)
  expect(await page.evaluate('window.isOff')).toBeFalsy()
})

test('the words of a summary stay where they are when its voice comes late, or never', async () => {
  await world.fault({ path: '/summaryandheadlines', delayMs: 1_500 })
  const page = await world.open('/home/article-detail/3500001')
  await page.getByRole('button', { name: 'Resumen' }).click()
  const summary = page.getByRole('dialog', { name: 'Resumen' })
  const words = summary.getByText(/\w+ \w+ \w+ \w+ \w+/).nth(1)
  await words.waitFor()
  // The sheet has risen.
  await page.waitForTimeout(400)
  const voice = summary.getByRole('button', { name: 'Reproducir audio' })
  expect(await voice.count()).toBe(0)
  const { y } = (await words.boundingBox())!
  await voice.waitFor()
  expect((await words.boundingBox())!.y).toBeCloseTo(y, 0)

  // Nor do they fall when there turns out to be none.
  await page.getByRole('button', { name: 'Cerrar resumen' }).click()
  await world.fault({ path: '/summaryandheadlines', status: 404, delayMs: 1_500 })
  await page.goto('/home/article-detail/3500101')
  const isMissing = page.waitForResponse(/summaryandheadlines\/3500101/)
  await page.getByRole('button', { name: 'Resumen' }).click()
  await words.waitFor()
  await page.waitForTimeout(400)
  const before = (await words.boundingBox())!.y
  await isMissing
  await page.waitForTimeout(300)
  expect((await words.boundingBox())!.y).toBeCloseTo(before, 0)
  await world.heal()
})

test('a summary that a server did not give comes by itself once the server is back', async () => {
  await world.fault({ path: '/summary', status: 503 })
  const page = await world.open('/home/article-detail/3500001')
  await page.getByRole('button', { name: 'Resumen' }).click()
  const summary = page.getByRole('dialog', { name: 'Resumen' })
  await summary.getByRole('alert').getByText('No pudimos cargar el resumen').waitFor()
  await world.heal()
  await summary.getByRole('alert').waitFor({ state: 'detached' })
  await summary
    .getByText(/\w+ \w+ \w+ \w+ \w+/)
    .nth(1)
    .waitFor()
})

/** Browsers lay a phone's keyboard over the page: only what is seen of it becomes smaller. */
function coverByKeyboard(height: number) {
  const seen = visualViewport!
  Object.defineProperty(seen, 'height', { configurable: true, value: innerHeight - height })
  seen.dispatchEvent(new Event('resize'))
}

test('a keyboard moves nothing on the page, and a sheet keeps the field in sight that is written in', async () => {
  for (const [width, height, keyboard] of [
    [390, 664, 290],
    [844, 390, 209],
  ] as const) {
    const page = await world.open('/home/article-detail/3500001', { viewport: { width, height } })
    const title = page.getByRole('heading', { level: 1 }).first()
    await page.getByRole('button', { name: 'Más opciones' }).click()
    await page.getByText('Reportar error').click()
    const field = page.getByRole('textbox', { name: 'Mensaje' })
    await field.click()
    const place = await title.boundingBox()
    await page.evaluate(coverByKeyboard, keyboard)
    await expect.poll(async () => (await field.boundingBox())!.y).toBeLessThan(height - keyboard - 84)
    expect(await title.boundingBox()).toEqual(place)
  }
})

test('a keyboard leaves the form where it stands in which somebody writes', async () => {
  const page = await world.open('/login', { viewport: { width: 390, height: 664 } })
  const field = page.getByRole('textbox', { name: 'Email' })
  await field.click()
  const place = await field.boundingBox()
  await page.evaluate(coverByKeyboard, 290)
  await page.waitForTimeout(500)
  expect(await field.boundingBox()).toEqual(place)
})

test('a sheet that closes goes down from where it stands', async () => {
  const page = await world.open('/club-preferences')
  const sheet = page.getByRole('dialog').locator(':scope > :first-child')
  await sheet.getByRole('button', { name: 'Cerrar' }).click({ trial: true })
  const places = await sheet.evaluate(async (element) => {
    const seen = [element.getBoundingClientRect().top]
    element.querySelector<HTMLElement>('[aria-label="Cerrar"]')!.click()
    while (element.isConnected) {
      await new Promise(requestAnimationFrame)
      const { top, height } = element.getBoundingClientRect()
      if (height > 0) seen.push(top)
    }
    return seen
  })
  expect(places.length).toBeGreaterThan(2)
  expect(Math.min(...places)).toBe(places[0])
})
