import type { Frame, Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { phone, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const openArticle = async (id: number) => {
  const page = await world.open(`/home/article-detail/${id}`)
  const title = await page.getByRole('heading', { level: 1 }).innerText()
  return { page, article: page.getByRole('region', { name: title }) }
}

/** As a reader scrolls: with the wheel, wherever the pointer is, from one screen to the next. */
async function readOn(page: Page, article: Locator, look?: () => Promise<void>) {
  await page.mouse.move(phone.width / 2, 500)
  for (let before = -1, now = 0; now !== before; ) {
    before = now
    await page.mouse.wheel(0, 600)
    await page.waitForTimeout(350)
    await look?.()
    now = await article.evaluate((element) => element.scrollTop)
  }
}

const frameOf = async (page: Page, text: string): Promise<Frame> => {
  for (;;) {
    for (const frame of page.frames().slice(1))
      if ((await frame.evaluate(() => document.body?.textContent).catch(() => ''))?.includes(text))
        return frame
    await page.waitForTimeout(100)
  }
}

test('posts, charts and tables stand in the article in full height; the text stays where it is', async () => {
  const { page, article } = await openArticle(3599999)
  await article.getByText('THE TRUST PROJECT').waitFor({ state: 'attached' })
  await page.evaluate(() => {
    const reader = Object.assign(window, { jumped: 0 })
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries())
        reader.jumped += (entry as PerformanceEntry & { value: number }).value
    }).observe({ type: 'layout-shift' })
  })
  const cut = new Map<string, number>()
  await readOn(page, article, async () => {
    for (const frame of page.frames().slice(1)) {
      const missing = await frame
        .evaluate(() => document.documentElement.scrollHeight - innerHeight)
        .catch(() => 0)
      cut.set(frame.url(), missing)
    }
  })
  expect(cut.size).toBeGreaterThan(8)
  expect([...cut].filter(([, missing]) => missing > 1)).toEqual([])
  expect(await page.evaluate('jumped')).toBeLessThan(0.02)
})

test('charts have their height at once when the page is loaded anew: what is read below them stays', async () => {
  const { page, article } = await openArticle(3599999)
  const below = article.getByRole('heading', { name: 'Tercera parada: la planta' })
  const goThere = () => below.evaluate((element) => element.scrollIntoView({ block: 'end' }))
  await goThere()
  await frameOf(page, 'embalses')
  await restingPlace(below)
  await goThere()
  const before = (await restingPlace(below))!
  await page.reload()
  await below.waitFor({ state: 'attached' })
  for (let quiet = 0; quiet < 20; quiet++) {
    expect(Math.abs((await below.boundingBox())!.y - before.y)).toBeLessThan(3)
    await page.waitForTimeout(100)
  }
})

test('a finger moves the article wherever it lies; a list inside a piece goes first', async () => {
  const { page, article } = await openArticle(3599996)
  const finger = await page.context().newCDPSession(page)
  const swipeUp = async (piece: Locator) => {
    await piece.scrollIntoViewIfNeeded()
    // Readers touch what has come to rest. A browser that was just told of a list doesn't know yet that it moves.
    const { y } = (await restingPlace(piece))!
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', up = 0) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchEnd' ? [] : [{ x: 195, y: Math.max(y, 140) + 50 - up }],
      })
    await touch('touchStart')
    for (let up = 10; up <= 120; up += 10) await touch('touchMove', up)
    await touch('touchEnd')
    return async () => y - ((await piece.boundingBox())?.y ?? 0)
  }
  const post = article.locator('iframe[title="Publicación en X"]').first()
  await article.getByRole('heading', { name: '1', exact: true }).scrollIntoViewIfNeeded()
  await frameOf(page, 'Marta')
  await expect.poll(await swipeUp(post)).toBeGreaterThan(60)

  await article.getByRole('heading', { name: '10', exact: true }).scrollIntoViewIfNeeded()
  await frameOf(page, 'uno a uno')
  const list = article
    .frameLocator('iframe[title="Contenido interactivo"][srcdoc]')
    .getByRole('list', { name: 'Embalses' })
  const inList = () => list.evaluate((element) => element.scrollTop)
  const moved = await swipeUp(list)
  await expect.poll(inList).toBeGreaterThan(60)
  expect(await moved()).toBeLessThan(60)
  await list.evaluate((element) => element.scrollTo(0, element.scrollHeight))
  // The browser may hear of the list's end a moment later than the finger comes.
  await expect.poll(async () => (await swipeUp(list))()).toBeGreaterThan(60)
})

test('of twenty pieces only those nearby are alive', async () => {
  const { page, article } = await openArticle(3599996)
  await article.getByText('THE TRUST PROJECT').waitFor({ state: 'attached' })
  let most = 0
  const seen = new Set<string>()
  await readOn(page, article, async () => {
    const frames = await article
      .locator('iframe')
      .evaluateAll((all) => all.map((each) => (each as HTMLIFrameElement).src))
    most = Math.max(most, frames.length)
    for (const address of frames) seen.add(address)
  })
  expect(seen.size).toBeGreaterThan(8)
  expect(most).toBeLessThanOrEqual(9)
})

test('what others write reaches neither the app nor what it keeps, and never grows over the text', async () => {
  const { page, article } = await openArticle(3599995)
  await article.getByRole('heading', { name: 'Marcos dentro de marcos' }).scrollIntoViewIfNeeded()
  const curious = await frameOf(page, 'galletas')
  expect(await curious.locator('#found').innerText()).toBe(
    'ventana: cerrada · memoria: cerrada · galletas: cerrada',
  )

  const layer = article.getByText('Has ganado un teléfono')
  await layer.waitFor()
  await expect.poll(() => page.getByText('Reclamar').getAttribute('href')).toBeNull()

  const below = article.getByRole('heading', { name: 'Una que nunca responde' })
  await below.scrollIntoViewIfNeeded()
  await page.waitForTimeout(6_000)
  const place = await below.boundingBox()
  await page.waitForTimeout(3_000)
  expect(await below.boundingBox()).toEqual(place)
})

test('of a picture that was lost in resizing the natural size is shown, of one that is gone the paper’s name', async () => {
  const { article } = await openArticle(3599995)
  // Browsers fetch a picture once it is in sight. What is jumped over gets its true height, and may push it out again.
  const picturesBelow = (name: string, source: string) =>
    expect.poll(async () => {
      await article.getByRole('heading', { name }).scrollIntoViewIfNeeded()
      return article.locator(`img${source}`).count()
    })
  await picturesBelow('Una foto perdida', '[src$="/uploads/perdida.jpg"]:not([src*="image_"])').toBe(1)
  await picturesBelow('Una foto borrada', '[src*="/uploads/borrada.jpg"]').toBe(0)
})

test('the editors’ figures close the front page, and their links open in the app', async () => {
  const page = await world.open('/home')
  const front = page.getByRole('region', { name: 'Portada' })
  await front.waitFor()
  const figures = page.frameLocator('iframe[title="Contenido interactivo"]').first()
  const more = figures.getByText('¿De dónde salen?')
  // What lies above finds its height on the way, and pushes the end away once more: far enough to end what stands there.
  await expect
    .poll(async () => {
      await front.evaluate((element) => element.scrollTo(0, element.scrollHeight))
      await page.waitForTimeout(500)
      const place = await more.boundingBox({ timeout: 1_000 }).catch(() => null)
      return place?.y ?? Number.POSITIVE_INFINITY
    })
    .toBeLessThan(phone.height)
  await figures.getByText('El país en cuatro cifras').waitFor()
  await restingPlace(more)
  await more.click()
  // What opens is below the frame's edge until the frame has its new height: nobody could touch it sooner.
  const all = figures.getByRole('link', { name: 'Todos los datos' })
  await expect
    .poll(() => all.evaluate((link) => link.getBoundingClientRect().bottom <= innerHeight))
    .toBe(true)
  await restingPlace(all)
  await all.click()
  await page.waitForURL(/datos/)
})

test('a mark in a pasted text leads to its place further down in the article', async () => {
  const { page, article } = await openArticle(3599996)
  await article.getByRole('heading', { name: '10', exact: true }).scrollIntoViewIfNeeded()
  const text = await frameOf(page, 'uno a uno')
  await text.evaluate(() => {
    document.body.innerHTML =
      '<a href="#nota">Ver la nota</a><div style="height:1500px"></div><p id="nota">La nota</p>'
  })
  const note = text.getByText('La nota', { exact: true })
  const placeOfNote = async () => (await note.boundingBox())!.y
  await expect.poll(placeOfNote).toBeGreaterThan(phone.height)
  await text.getByRole('link').click()
  await expect.poll(placeOfNote).toBeLessThan(phone.height)
  expect(page.url()).toContain('/article-detail/3599996')
})

test('a long piece that its reader has opened is still open when the phone was turned', async () => {
  const { page, article } = await openArticle(3599996)
  await article.getByRole('heading', { name: '10', exact: true }).scrollIntoViewIfNeeded()
  const text = await frameOf(page, 'uno a uno')
  await text.evaluate(() => {
    document.body.innerHTML = '<div style="height:2300px">Una lista larga</div>'
  })
  await article.getByRole('button', { name: 'Ver completo' }).click()
  await page.setViewportSize({ width: phone.height, height: phone.width })
  const frame = await text.frameElement()
  await page.waitForTimeout(1_000)
  expect((await frame.boundingBox())!.height).toBeGreaterThan(2_250)
})

test('a page of the editors that does not come leaves no gap in the front page', async () => {
  const page = await world.open('about:blank')
  // Alone in its board.
  await page.route('**/servicios/feeds/home*', async (route) => {
    const answer = await route.fetch()
    const edition = await answer.json()
    const board = edition.data.at(-1)
    board.content = board.content.filter(({ type }: { type: string }) => type === 'article')
    await route.fulfill({ response: answer, json: edition })
  })
  await page.route('**/especiales/embalses.html*', (route) => route.fulfill({ status: 503 }))
  const asked = page.waitForResponse(/embalses\.html/)
  await page.goto(`${world.origin}/home`)
  const front = page.getByRole('region', { name: 'Portada' })
  const board = page.locator('[data-row^="free-html free"]')
  // What lies above finds its height on the way, and pushes the end away once more.
  const goToEnd = () => front.evaluate((element) => element.scrollTo(0, element.scrollHeight))
  await expect.poll(() => goToEnd().then(() => board.count())).toBe(1)
  await asked
  await expect.poll(() => goToEnd().then(() => board.evaluate((element) => element.clientHeight))).toBe(0)
})

test('without a network a piece is a link, and comes by itself when the network is back', async () => {
  const { page, article } = await openArticle(3599999)
  const above = article.getByRole('heading', { name: 'Cómo están los embalses hoy' })
  await above.waitFor({ state: 'attached' })
  await page.context().setOffline(true)
  await above.scrollIntoViewIfNeeded()
  const link = article.getByRole('link', { name: /^Contenido interactivo/ }).first()
  await link.waitFor()
  await page.context().setOffline(false)
  await frameOf(page, 'Laguna Grande')
  await link.waitFor({ state: 'detached' })
})

test('a piece of which one file never comes is shown nevertheless', async () => {
  await world.fault({ path: '/files/nunca.png', delayMs: 60_000 })
  const page = await world.open('about:blank')
  await page.route('**/especiales/embalses.html*', async (route) => {
    const answer = await route.fetch()
    const body = (await answer.text()).replace('</body>', '<img src="/files/nunca.png" alt=""></body>')
    await route.fulfill({ response: answer, body })
  })
  await page.goto(`${world.origin}/home/article-detail/3599999`)
  await page.getByRole('heading', { name: 'Cómo están los embalses hoy' }).scrollIntoViewIfNeeded()
  const piece = await (await frameOf(page, 'Laguna Grande')).frameElement()
  const isInSight = () =>
    piece.evaluate((element) => element.isConnected && !(element as Element).nextElementSibling)
  await expect.poll(isInSight).toBe(true)
})
