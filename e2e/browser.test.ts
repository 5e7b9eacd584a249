import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const frontPage = (page: Page) => page.getByRole('region', { name: 'Portada', exact: true })

test('a script that is lost on the way: the page itself says so and tries again', async () => {
  const page = await world.open('about:blank')
  await page.route(/index-\w+\.js/, (route) => route.abort(), { times: 1 })
  await page.goto('/home')
  await page.getByRole('button', { name: 'Reintentar' }).click()
  await frontPage(page).getByRole('link').first().waitFor()
})

test('an older browser gets the site’s own pages, whatever address of the app it opens', async () => {
  const page = await world.open('about:blank')
  await page.addInitScript('delete Object.hasOwn')
  for (const [address, path] of [
    ['/home/article-detail/3500012', '/noticia-3500012'],
    ['/subsection-news?section=economia%2Fempresas', '/economia/empresas'],
    ['/home?section=misnoticias', '/'],
    ['/saved-articles', '/'],
    ['/detail-benefit-view/105', '/'],
  ] as const) {
    await page.goto(address)
    await page.waitForURL((url) => url.searchParams.has('webview'))
    await page.getByRole('heading', { level: 1 }).waitFor()
    expect([address, new URL(page.url()).pathname]).toEqual([address, path])
  }
})

test('a reload in the middle of an article: "Volver" lands where the reader was', async () => {
  const page = await world.open('/home')
  const card = frontPage(page)
    .getByRole('link', { name: /Autor:/ })
    .nth(8)
  await card.scrollIntoViewIfNeeded()
  const address = await card.getAttribute('href')
  const place = async () => (await page.locator(`a[href="${address}"]`).first().boundingBox())?.y
  const before = (await place())!
  await card.click()
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.reload()
  await page.getByRole('button', { name: 'Volver' }).click()
  await expect.poll(async () => Math.round((await place())! - before), { timeout: 10_000 }).toBe(0)
})

// Phones load a page anew by themselves. What lies above is made for the first time then, and finds its height late.
test.each(['/home', '/home/article-detail/3599999'])(
  'after a reload far down in %s nothing jumps under whoever scrolls up again',
  async (path) => {
    const page = await world.open(path)
    const list = page
      .getByRole('region')
      .filter({ has: page.locator(':scope > [data-row]') })
      .last()
    // The page grows meanwhile.
    const goDown = () =>
      list.evaluate((element) => {
        element.scrollTop = 9000
        return element.scrollTop
      })
    await expect.poll(goDown).toBe(9000)
    await page.reload()
    const place = () => list.evaluate(({ scrollTop, scrollHeight }) => [scrollTop, scrollHeight])
    await expect.poll(async () => (await place())[0]).toBeGreaterThan(7000)
    // What is in sight finds its own height first.
    for (let before = ''; before !== `${await place()}`; await page.waitForTimeout(1500))
      before = `${await place()}`
    const jumps = await list.evaluate(async (element) => {
      const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))
      const found: number[] = []
      // In steps that count as reading on a busy machine too: what flies by isn't held.
      for (let step = 0; step < 40; step++) {
        const { left, top, width } = element.getBoundingClientRect()
        const row = document.elementFromPoint(left + width / 2, top + 200)!.closest('[data-row]')!
        const expected = row.getBoundingClientRect().top + 150
        const jump = () => Math.round(row.getBoundingClientRect().top - expected)
        element.scrollBy(0, -150)
        await pause(400)
        // What has only just changed is put right with the next frame.
        for (let tries = 0; Math.abs(jump()) > 3 && tries < 5; tries++) await pause(50)
        if (Math.abs(jump()) > 3) found.push(jump())
      }
      return found
    })
    expect(jumps).toEqual([])
  },
)

test('two sections later the back button leads to the front page, not out of the newspaper', async () => {
  const page = await world.open('/home')
  for (const name of ['Economía', 'Política']) {
    await page.getByRole('tab', { name, exact: true }).click()
    await page.getByRole('tab', { name, exact: true, selected: true }).waitFor()
  }
  await page.goBack()
  await page.getByRole('tab', { name: 'Hoy', selected: true }).waitFor()
})

test.each([100, 400])(
  'the strip of videos has no end, but the keyboard passes each film once and goes on, both ways: a key in %d ms',
  async (delay) => {
    const page = await world.open('/home')
    const strip = page.getByLabel(/^Lista horizontal de/).first()
    await strip.scrollIntoViewIfNeeded()
    const films = new Set(
      await strip.getByRole('link').evaluateAll((all) => all.map((film) => film.ariaLabel)),
    )
    const press = async (key: string) => {
      await page.keyboard.press(key)
      // The strip returns to its middle a moment after it was moved.
      await page.waitForTimeout(delay)
      return strip.locator(':focus').evaluateAll(([film]) => film?.ariaLabel)
    }
    const passFrom = async (key: string) => {
      const passed: unknown[] = []
      for (let film = await press(key); film && passed.length < 40; film = await press(key)) passed.push(film)
      return passed
    }
    await strip.locator('..').getByRole('button', { name: 'Siguiente' }).focus()
    const there = await passFrom('Tab')
    expect(new Set(there).size).toBe(there.length)
    expect(there).toEqual(expect.arrayContaining([...films]))
    expect(await passFrom('Shift+Tab')).toEqual(there.toReversed())
    await page.getByRole('button', { name: 'Siguiente' }).and(page.locator(':focus')).waitFor()
  },
)

test('a button that is an icon tells its name to a mouse, and screen readers say it once', async () => {
  const page = await world.open('/home')
  const search = page.getByRole('button', { name: 'Buscar' })
  const leave = () => page.mouse.move(0, 400)
  const rest = async () => {
    await leave()
    await search.hover()
    return search.getAttribute('title')
  }
  await expect.poll(rest).toBe('Buscar')
  const browser = await page.context().newCDPSession(page)
  const { nodes } = await browser.send('Accessibility.getFullAXTree')
  const said = nodes
    .filter(({ name }) => name?.value === 'Buscar')
    .map(({ description }) => description?.value)
  expect(said).toEqual([undefined])
  await leave()
  expect(await search.getAttribute('title')).toBeNull()
})
