import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { phone, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const address = (id: number) => `/home/article-detail/${id}`
const feed = '/servicios/feeds/articulo'
/** The reader goes to another app or tab, or comes back. */
const show = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((visibilityState) => {
    Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)

/** Pages below the one on top keep their headlines, out of reach. */
const headline = (page: Page) => page.getByRole('heading', { level: 1 })
const waiting = (page: Page) => page.getByRole('status', { name: 'Cargando el artículo' })
const press = (page: Page, name: string) => page.getByRole('button', { name }).click()
const placeIn = (list: Locator) => list.evaluate((element) => Math.round(element.scrollTop))

/** Where readers see something: what has grown above it since the last frame hasn't been put right yet. */
const seenPlace = (wanted: Locator) =>
  wanted.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const watcher = new IntersectionObserver(([seen]) => {
          watcher.disconnect()
          resolve(seen!.boundingClientRect.top)
        })
        watcher.observe(element)
      }),
  )

/** After a long day what is read lies deep in rows that browsers leave undrawn. */
function lastAllDay(coverage: { content: object[] }) {
  const [entry] = coverage.content
  coverage.content = Array.from({ length: 200 }, (_, age) => ({ ...entry, title: `Hace ${age} minutos` }))
}

/** From now on `jumped` says how much of the screen has moved by itself. */
const watchJumps = (page: Page) =>
  page.evaluate(() => {
    const reader = Object.assign(window, { jumped: 0 })
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries())
        reader.jumped += (entry as PerformanceEntry & { value: number }).value
    }).observe({ type: 'layout-shift' })
  })

test('while the newsroom is slow headline and picture are there, and stay in place when the text comes', async () => {
  const page = await world.open('/home')
  const story = page
    .getByRole('region', { name: 'Portada' })
    .getByRole('link', { name: /Autor:/ })
    .nth(8)
  await story.waitFor()
  await world.fault({ path: feed, delayMs: 3000 })
  await story.click()
  await waiting(page).waitFor()
  const head = [headline(page), page.getByRole('button', { name: /Ampliar imagen/ })]
  const places = () => Promise.all(head.map((part) => part.first().boundingBox()))
  const before = await places()
  expect(before).not.toContain(null)

  await watchJumps(page)
  await waiting(page).waitFor({ state: 'detached' })
  await page.getByText('THE TRUST PROJECT').waitFor()
  expect(await places()).toEqual(before)
  expect(await page.evaluate('jumped')).toBe(0)
})

test('an enlarged picture is there without a network, and shows its details with one', async () => {
  const page = await world.open(address(3500007))
  const picture = page.getByRole('button', { name: /^Ampliar imagen/ }).first()
  const loaded = (within: Locator) =>
    within
      .locator('img')
      .evaluateAll((images: HTMLImageElement[]) =>
        images.filter(({ naturalWidth }) => naturalWidth > 0).map(({ currentSrc }) => currentSrc),
      )
  await expect.poll(() => loaded(picture)).toHaveLength(1)
  const known = await loaded(picture)
  await page.context().setOffline(true)
  await picture.click()
  const viewer = page.getByRole('dialog', { name: 'Imagen' })
  await expect.poll(() => loaded(viewer)).toEqual(known)
  await page.context().setOffline(false)
  await page.mouse.move(phone.width / 2, phone.height / 2)
  const goCloser = async () => {
    await page.mouse.wheel(0, -50)
    return loaded(viewer)
  }
  await expect.poll(goCloser).toEqual([...known, expect.stringContaining('/image_2048_')])
})

test.each([
  ['lies on its side', 3599999],
  ['stands upright', 3502101],
])('who begins a film that %s goes on seeing its still until the film has come', async (_, article) => {
  const page = await world.open(address(article))
  const play = page.getByRole('button', { name: /^Reproducir video/ }).first()
  await headline(page).first().waitFor()
  await page.mouse.move(phone.width / 2, phone.height / 2)
  while ((await play.count()) === 0) await page.mouse.wheel(0, 300)
  await play.scrollIntoViewIfNeeded()
  const { x, y } = (await restingPlace(play))!
  const clip = { x, y: Math.max(y, 100), width: 100, height: 60 }
  const seen = async () => (await page.screenshot({ clip, animations: 'disabled' })).toString('base64')
  await page.waitForLoadState('networkidle')
  const before = await seen()
  await world.fault({ path: '/files/image_', delayMs: 5000 })
  await world.fault({ path: '/embed', delayMs: 5000 })
  await play.click()
  await page.waitForTimeout(500)
  expect(await seen()).toBe(before)
})

test('the pictures of articles that were left don’t stay in the browser’s memory', async () => {
  const page = await world.open('/home?diagnostics')
  const browser = await page.context().newCDPSession(page)
  const left = async () => {
    await browser.send('HeapProfiler.collectGarbage')
    const { result } = await browser.send('Runtime.evaluate', { expression: 'HTMLImageElement.prototype' })
    const { objects } = await browser.send('Runtime.queryObjects', { prototypeObjectId: result.objectId! })
    const { result: count } = await browser.send('Runtime.callFunctionOn', {
      objectId: objects.objectId,
      functionDeclaration: 'function () { return this.filter((image) => !image.isConnected).length }',
      returnByValue: true,
    })
    await browser.send('Runtime.releaseObject', { objectId: objects.objectId! })
    return count.value as number
  }
  for (const id of [3500001, 3500002, 3500003, 3500004, 3500005]) {
    await page.evaluate(`kovarelo.router.push('${address(id)}')`)
    await page.getByRole('heading', { level: 1 }).first().waitFor()
    await page.waitForTimeout(400)
    await page.goBack()
  }
  // Some sixteen each.
  await expect.poll(left).toBeLessThan(16)
})

test('a related article and back: the first one stands where it was left', async () => {
  const page = await world.open(address(3500001))
  const title = (await headline(page).textContent()) ?? ''
  const article = page.getByRole('region', { name: title })
  const related = article.getByRole('list').last().getByRole('link').first()
  // What comes into sight on the way down gets its true height and moves it away again.
  await expect
    .poll(async () => {
      await related.evaluate((element) => element.scrollIntoView({ block: 'center' }))
      return (await restingPlace(related))?.y
    })
    .toBeLessThan(phone.height - 250)
  expect(await placeIn(article)).toBeGreaterThan(0)
  const place = await related.boundingBox()
  await related.click()
  await expect.poll(() => headline(page).textContent()).not.toBe(title)
  await press(page, 'Volver')
  await expect.poll(() => headline(page).textContent()).toBe(title)
  await expect.poll(() => related.boundingBox()).toEqual(place)
})

test('whoever turns the phone there and back reads on at the same line', async () => {
  const page = await world.open(address(3500001))
  const article = page.getByRole('region', { name: (await headline(page).textContent()) ?? '' })
  const line = article.getByText('En las barras, Aurelio Pinchao')
  const goThere = () => line.evaluate((element) => element.scrollIntoView({ block: 'start' }))
  await goThere()
  await restingPlace(line)
  // Rows above have found their height on the way.
  await goThere()
  // A low window has its bars at the side: the text begins higher there.
  const place = async () =>
    Math.round(((await line.boundingBox())?.y ?? 0) - ((await article.boundingBox())?.y ?? 0))
  await restingPlace(line)
  const before = await place()
  await page.setViewportSize({ width: 844, height: 390 })
  await expect.poll(async () => Math.abs((await place()) - before)).toBeLessThan(40)
  await page.setViewportSize(phone)
  await expect.poll(async () => Math.abs((await place()) - before)).toBeLessThan(40)
})

test.each([
  ['running coverage gets newer entries', 3599998, 'listitem', 'page'],
  ['a corrected article gets new paragraphs at its top', 3500001, 'paragraph', 'page'],
  ['the same, for readers who were in another app', 3500001, 'paragraph', 'app'],
])('%s: the line that is being read stays where it is', async (_, id, kind, elsewhere) => {
  const story = await (await fetch(`${world.origin}${feed}/${id}`)).json()
  const { content } = story.data
  const text = (html: string) => html.replace(/<[^>]*>/g, '').slice(0, 40)
  const coverage = content.find(({ type }: { type: string }) => type === 'mam')
  const paragraphs = content.filter(({ type }: { type: string }) => type === 'paragraph')
  const entry = (title: string) => ({ ...coverage.content[0], title })
  if (coverage) lastAllDay(coverage)
  const publish = (delayMs = 0) =>
    world.fault({ path: `${feed}/${id}`, body: JSON.stringify(story), delayMs })
  await publish()
  const page = await world.open('about:blank')
  await page.clock.install()
  await page.goto(address(id))
  const list = page.getByRole('region', { name: (await headline(page).textContent()) ?? '' })
  const words = kind === 'listitem' ? 'Hace 110 minutos' : text(paragraphs[4].content)
  const read = list.getByText(words).first()
  await read.evaluate((element) => element.scrollIntoView({ block: 'start' }))
  await page.clock.runFor(1000)
  const before = await seenPlace(read)

  if (coverage) coverage.content.unshift(...Array.from({ length: 25 }, () => entry('Lo más nuevo')))
  else {
    // What was pasted is a page of its own, and finds its height late.
    const pasted = { type: 'html', content: `<ol>${'<li>Una lista larga'.repeat(40)}</ol>` }
    content.unshift({ ...paragraphs[0], content: '<p>Lo más nuevo</p>' }, pasted, paragraphs[1])
  }
  // The page stands again before they come.
  await publish(400)
  if (elsewhere === 'page') {
    await page.evaluate(() => history.pushState(null, '', '/home/search-home-view'))
    await page.evaluate(() => dispatchEvent(new PopStateEvent('popstate')))
  } else await show(page, 'hidden')
  await page.clock.fastForward('01:00:00')
  if (elsewhere === 'page') await page.goBack()
  else await show(page, 'visible')
  await list.getByText('Lo más nuevo').first().waitFor({ state: 'attached' })
  // The rows around find their heights one after the other.
  for (let quiet = 0; quiet < 10; quiet++) {
    await page.clock.runFor(300)
    expect(Math.abs((await seenPlace(read)) - before)).toBeLessThan(3)
  }
})

test('whoever comes back to a running coverage may leave it again at any moment: their entry is where it was', async () => {
  const path = `${feed}/3599998`
  const story = await (await fetch(`${world.origin}${path}`)).json()
  lastAllDay(story.data.content.find(({ type }: { type: string }) => type === 'mam'))
  await world.fault({ path, body: JSON.stringify(story) })
  const page = await world.open(address(3599998))
  const read = page.getByText('Hace 110 minutos').first()
  await read.evaluate((element) => element.scrollIntoView({ block: 'start' }))
  await restingPlace(read)
  await page.evaluate(() => history.pushState(null, '', '/home/search-home-view'))
  await page.evaluate(() => dispatchEvent(new PopStateEvent('popstate')))
  await read.waitFor({ state: 'detached' })
  await page.goBack()
  // Meanwhile the rows above find their heights, one after the other.
  const places = await read.evaluate(async (element) => {
    const tops: number[] = []
    for (const end = performance.now() + 2000; performance.now() < end; ) {
      tops.push(element.getBoundingClientRect().top)
      await new Promise((resolve) => setTimeout(resolve))
    }
    return tops
  })
  expect(Math.max(...places) - Math.min(...places)).toBeLessThan(3)
})

test('an article that does not exist says so; one that cannot be reached comes with "Reintentar"', async () => {
  const page = await world.open(address(3999999))
  await page.getByText('El artículo no está disponible en este momento.').waitFor()

  await world.fault({ path: feed, drop: true })
  await page.goto(address(3500001))
  await page.getByText(/No logramos conectarnos/).waitFor()
  await page.getByRole('button', { name: 'Reintentar' }).waitFor()
  await world.heal()
  // Whoever waits needn't press it.
  await headline(page).waitFor()
})

test('the chosen text size stays', async () => {
  const page = await world.open(address(3500001))
  const size = () => headline(page).evaluate((element) => getComputedStyle(element).fontSize)
  expect(await size()).toBe('24px')
  await press(page, 'Ajustar tamaño de letra')
  await page.getByRole('slider', { name: 'Tamaño de letra' }).fill('3')
  await press(page, 'Aplicar')
  await expect.poll(size).toBe('27px')
  await page.reload()
  await expect.poll(size).toBe('27px')
})

test('an article with every kind of block is read to its end without a fault', async () => {
  const page = await world.open('about:blank')
  const faults: string[] = []
  page.on('pageerror', (error) => faults.push(error.message))
  page.on('console', (message) => {
    // Some articles have no recording, and the browser notes each answer that says so.
    const isAboutRecording = message.location().url.includes('/audios/')
    // Safari notes each permission for a frame that it doesn't know.
    const isAboutFrame = message.text().includes('invalid sandbox flag')
    if (message.type() === 'error' && !isAboutRecording && !isAboutFrame)
      faults.push(`${message.text()} ${message.location().url}`)
  })
  await page.goto(address(3599999))
  await page.getByRole('heading', { name: 'Fuentes' }).scrollIntoViewIfNeeded()
  await page.getByText('THE TRUST PROJECT').scrollIntoViewIfNeeded()
  expect(faults).toEqual([])
})
