import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { locationOf } from '../src/navigation/location'
import { restingPlace } from './restingPlace'
import { World } from './world'

// Recordings are made on the way.
vi.setConfig({ testTimeout: 240_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** Not on a page that has been swiped away and is still to be seen. */
const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: true })
    .and(page.locator(':not([inert] *)'))
    .filter({ visible: true })
    .first()
    .click()
/** The player counts the seconds that were really heard. */
const isHeard = (page: Page) =>
  page.waitForFunction(() => Number(document.querySelector<HTMLInputElement>('input[type=range]')?.value) > 0)
const smallPlayer = (page: Page) => page.getByRole('region', { name: 'Reproductor', exact: true })

test('what is heard goes on while the reader reads something else, and waits where it was after a reload', async () => {
  const page = await world.open('/home')
  await press(page, 'Reproducir audio')
  await page.waitForURL('**/audio-player-article')
  const title = (await page.getByRole('heading', { level: 1 }).textContent()) ?? ''
  await isHeard(page)
  await press(page, 'Velocidad 1,0')
  await press(page, 'Minimizar el reproductor')

  await smallPlayer(page).getByText(title).waitFor()
  await page.getByRole('tab', { name: 'Economía' }).click()
  await page
    .getByRole('region', { name: 'Economía', exact: true })
    .locator('a[href^="/economia/"]')
    .first()
    .click()
  await page.waitForURL('**/article-detail/**')
  await smallPlayer(page).getByRole('button', { name: 'Pausar' }).click()
  // What follows joins once the newsroom has said which stories can be heard.
  await smallPlayer(page).getByRole('button', { name: 'Audio siguiente' }).waitFor()

  await page.reload()
  await smallPlayer(page).getByText(title).waitFor()
  await smallPlayer(page).getByRole('button', { name: 'Reproducir' }).click()
  await smallPlayer(page).getByRole('button', { name: 'Audio siguiente' }).click()
  await press(page, /^Abrir el reproductor/)
  await isHeard(page)
  await page.getByRole('button', { name: 'Velocidad 1,2' }).waitFor()
  expect(await page.getByRole('heading', { level: 1 }).textContent()).not.toBe(title)
})

test('the front page asks only for the recordings of cards that were in sight', async () => {
  const asked: string[] = []
  const page = await world.open('about:blank')
  page.on('request', (request) => {
    const [, id] = /\/audios\/(\d+)/.exec(request.url()) ?? []
    if (id) asked.push(id)
  })
  await page.goto('/home')
  await page.getByRole('button', { name: 'Reproducir audio' }).first().waitFor()
  // The page is made to its end, and all other code has come.
  await page.waitForLoadState('networkidle')
  const inSight = await page.locator('[data-row] a[href]').evaluateAll((links) =>
    links.flatMap((link) => {
      const { top, bottom } = link.getBoundingClientRect()
      return top < innerHeight && bottom > 0 ? [/(\d+)$/.exec(link.getAttribute('href')!)?.[1]] : []
    }),
  )
  expect(inSight).toEqual(expect.arrayContaining(asked))
  const before = asked.length

  await page.getByRole('region', { name: 'Portada' }).hover()
  await page.mouse.wheel(0, 1500)
  await expect.poll(() => asked.length).toBeGreaterThan(before)
})

test('a guest who keeps what they hear goes on hearing it, until another tab begins to speak', async () => {
  const page = await world.open('/home/article-detail/3500001')
  await press(page, 'Escuchar artículo')
  await isHeard(page)
  await press(page, 'Agregar a Lista de reproducción')
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill('bruno@example.test')
  await press(page, 'Continuar con email')
  await page.getByRole('textbox', { name: 'Contraseña', exact: true }).fill('arepa de huevo')
  await press(page, 'Continuar')
  await page.getByText('Agregado a').waitFor()
  await isHeard(page)
  await page.getByRole('button', { name: 'Pausar' }).waitFor()

  const other = await page.context().newPage()
  await other.goto('/home/article-detail/3500101')
  await press(other, 'Escuchar artículo')
  await isHeard(other)
  await page.getByRole('button', { name: 'Reproducir', exact: true }).waitFor()
  await other.getByRole('button', { name: 'Pausar' }).waitFor()
})

test('the bulletin is swiped, read in short and heard on', async () => {
  const page = await world.open('/home?section=en-3-minutos')
  // The cover shows a finger that swipes: who does the same begins.
  const cover = page.getByRole('button', { name: 'Empezar a ver las noticias' })
  await cover.waitFor()
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map((y) => ({ x: 195, y })) })
  const swipe = async (from: number) => {
    await touch('touchStart', from)
    for (const way of [30, 60, 120, 180]) await touch('touchMove', from - way)
    await touch('touchEnd')
  }
  const news = page.getByRole('region', { name: /^En 3 minutos/ })
  const place = () => news.evaluate(({ scrollTop }) => scrollTop)
  const start = await place()
  await swipe(600)
  await cover.waitFor({ state: 'hidden' })
  // A page would have turned by now: the day's first story must not be passed over.
  await page.waitForTimeout(500)
  expect(await place()).toBe(start)
  const first = await news.getByRole('heading').filter({ visible: true }).first().textContent()
  await news.hover()
  await page.mouse.wheel(0, 120)
  await news
    .getByRole('heading')
    .filter({ visible: true, hasNotText: first ?? '' })
    .first()
    .waitFor()

  await press(page, 'RESUMEN')
  await page.getByText('Construido con ayuda de IA').waitFor()
  await page.getByRole('dialog').getByRole('button', { name: 'Reproducir audio' }).click()
  await isHeard(page)
  await page.getByRole('dialog').getByRole('button', { name: 'Cerrar' }).click()

  await press(page, 'Escuchar')
  await page.waitForURL('**/express-media-player')
  await isHeard(page)
  // Whoever has paused and swipes on hears the next one, also with a finger that begins on the buttons.
  const title = page.locator('h1:not([inert] h1)').filter({ visible: true }).first()
  const heard = await title.textContent()
  await press(page, 'Pausar')
  const button = await restingPlace(page.getByRole('button', { name: 'Reproducir', exact: true }).last())
  await swipe(button!.y + button!.height / 2)
  await page.getByRole('button', { name: 'Pausar', exact: true }).last().waitFor()
  await isHeard(page)
  const now = (await title.textContent()) ?? ''
  expect(now).not.toBe(heard)
  await press(page, 'Minimizar el reproductor')
  await smallPlayer(page).getByRole('button', { name: 'Pausar' }).waitFor()
  // From the player they come back to what is heard, from an article to that one.
  const read = news.locator('[role=heading]:not([inert] *)').filter({ visible: true })
  await restingPlace(read.filter({ hasText: now }))
  // The player floats over the news, and over none of its buttons.
  await press(page, 'RESUMEN')
  await page.getByText('Construido con ayuda de IA').waitFor()
  await page.getByRole('dialog').getByRole('button', { name: 'Cerrar' }).click()

  await news.hover()
  await page.mouse.wheel(0, 120)
  const next = read.filter({ hasNotText: now })
  const opened = await next.textContent()
  await next.click()
  await page.waitForURL('**/article-detail/**')
  await page.goBack()
  await restingPlace(read)
  expect(await read.textContent()).toBe(opened)
  await press(page, /^Abrir el reproductor/)
  await page.waitForURL('**/express-media-player')
  await page.reload()
  await press(page, 'Minimizar el reproductor')
  await read.filter({ hasText: now }).waitFor()
})

test('the bulletin keeps its picture on a phone that is turned, until one that fits has come', async () => {
  const page = await world.open('/home?section=en-3-minutos')
  await press(page, 'Empezar a ver las noticias')
  await page.waitForLoadState('networkidle')
  await world.fault({ path: '/files/image_', delayMs: 5000 })
  await page.setViewportSize({ width: 844, height: 390 })
  await page.waitForTimeout(1000)
  // Without a picture there is one colour, which takes a few hundred bytes.
  const seen = await page.screenshot({ clip: { x: 300, y: 100, width: 200, height: 60 } })
  expect(seen.length).toBeGreaterThan(1000)
})

test('a turn of the wheel takes the cover of the bulletin away, and only the next one turns a page', async () => {
  const page = await world.open('/home?section=en-3-minutos')
  const cover = page.getByRole('button', { name: 'Empezar a ver las noticias' })
  await cover.waitFor()
  const news = page.getByRole('region', { name: /^En 3 minutos/ })
  const steps = await news.evaluateHandle((element) => {
    const seen: number[] = []
    element.addEventListener('scroll', () => seen.push(element.scrollTop))
    return seen
  })
  await page.mouse.move(195, 400)
  // One movement of the hand: a busy browser would tell of the second notch when it has answered for the first.
  await Promise.all([page.mouse.wheel(0, 120), page.mouse.wheel(0, 120)])
  await cover.waitFor({ state: 'hidden' })
  await page.waitForTimeout(500)
  expect(await steps.jsonValue()).toEqual([])
  await page.mouse.wheel(0, 120)
  await expect.poll(async () => (await steps.jsonValue()).length).toBeGreaterThan(0)
})

test.each([
  ['a laptop', { width: 1366, height: 650 }, 1],
  ['a phone with the largest letters', { width: 320, height: 568 }, 2],
])('on %s headline and buttons of the bulletin are whole', async (_, viewport, letters) => {
  const page = await world.open('/home?section=en-3-minutos', { viewport })
  await press(page, 'Empezar a ver las noticias')
  await page.evaluate((part) => {
    document.documentElement.style.fontSize = `${part * 100}%`
  }, letters)
  const shareInSight = (part: Locator) =>
    part.and(page.locator(':not([inert] *)')).evaluate(
      (element) =>
        new Promise<number>((resolve) => {
          new IntersectionObserver(([seen]) => resolve(seen!.intersectionRatio)).observe(element)
        }),
    )
  const news = page.getByRole('region', { name: /^En 3 minutos/ })
  for (const part of [news.getByRole('heading'), news.getByRole('button', { name: 'GUARDAR' })])
    await expect.poll(() => shareInSight(part)).toBeGreaterThan(0.99)
})

test('what the bulletin says of a saved story stands clear of its buttons', async () => {
  const page = await world.open('/login')
  await page.getByLabel('Email').fill('bruno@example.test')
  await press(page, 'Continuar con email')
  await page.getByLabel('Contraseña', { exact: true }).fill('arepa de huevo')
  await press(page, 'Continuar')
  await page.waitForURL((address) => address.pathname !== '/login')
  await page.goto(`${world.origin}/home?section=en-3-minutos`)
  await press(page, 'Empezar a ver las noticias')
  await press(page, 'GUARDAR')
  const [told, save] = await Promise.all([
    page.getByText('Agregado a').boundingBox(),
    page.getByRole('button', { name: 'GUARDADO', exact: true }).boundingBox(),
  ])
  expect(told!.y + told!.height).toBeLessThan(save!.y)
})

test('a list to hear: kept by a guest who signs in, put in order, mixed, and emptied by mistake', async () => {
  const page = await world.open('/home')
  await press(page, 'Reproducir audio')
  await press(page, 'Agregar a Lista de reproducción')
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill('ana@example.test')
  await press(page, 'Continuar con email')
  await page.getByRole('textbox', { name: 'Contraseña', exact: true }).fill('cafe con pan')
  await press(page, 'Continuar')
  await page.getByText('Agregado a').waitFor()
  for (const _ of ['second', 'third']) {
    await press(page, 'Audio siguiente')
    await press(page, 'Agregar a Lista de reproducción')
    await page.getByText('Agregado a').waitFor()
  }
  await page.getByRole('link', { name: /^Lista de Reproducción/ }).click()
  for (const _ of ['listen', 'keep', 'anywhere']) await press(page, 'Siguiente')

  const rows = page.getByRole('list', { name: 'Lista de reproducción' }).getByRole('listitem')
  await expect.poll(() => rows.count()).toBe(3)
  const titles = () => rows.evaluateAll((all) => all.map((row) => row.textContent))
  const [a, b, c] = await titles()
  const grip = rows.first().getByRole('button', { name: /^Cambiar de lugar/ })
  // Waits until nothing of the tour lies over it any more.
  await grip.hover({ position: { x: 20, y: 20 } })
  const handle = await grip.boundingBox()
  await page.mouse.down()
  await page.mouse.move(handle!.x + 20, handle!.y + 160, { steps: 8 })
  await page.mouse.up()
  await expect.poll(titles).toEqual([b, a, c])
  await page.reload()
  await expect.poll(titles).toEqual([b, a, c])

  await press(page, /^Eliminar de la lista/)
  await expect.poll(titles).toEqual([a, c])
  await press(page, 'Deshacer')
  await expect.poll(titles).toEqual([b, a, c])

  await press(page, 'Reproducir en orden aleatorio')
  await isHeard(page)
  await page.getByRole('switch', { name: 'Reproducir resúmenes' }).click()
  await press(page, 'Reproducir la lista')
  await isHeard(page)

  // Whatever they have heard leaves with them.
  await page.goto('/home')
  await press(page, 'Reproducir audio')
  await isHeard(page)
  await page.goto('/home-profile')
  await smallPlayer(page).waitFor()
  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  await page.goto('/home')
  await page.getByRole('button', { name: 'Reproducir audio' }).first().waitFor()
  expect(await smallPlayer(page).count()).toBe(0)
  // Theirs isn't empty: it waits behind the door.
  await page.goto('/playlist')
  await page.getByRole('heading', { name: 'Ingresa para escuchar tu lista' }).waitFor()
})

test('what could not be asked for is there once the newsroom is back: headphones, and the voice of a summary', async () => {
  const page = await world.open('about:blank')
  const refusal = () => page.waitForResponse((response) => response.status() === 503)
  const headphones = (name: string) => page.getByRole('button', { name, exact: true }).first()
  for (const [address, name] of [
    ['/home', 'Reproducir audio'],
    ['/home?section=en-3-minutos', 'Escuchar'],
    ['/home/article-detail/3500001', 'Escuchar artículo'],
  ] as const) {
    await world.fault({ path: '/audios', status: 503 })
    await Promise.all([refusal(), page.goto(address)])
    expect(await headphones(name).isVisible()).toBe(false)
    await world.heal()
    if (name === 'Escuchar') await press(page, 'Empezar a ver las noticias')
    await headphones(name).waitFor()
  }

  await world.fault({ path: '/summaryandheadlines', status: 503 })
  await Promise.all([refusal(), press(page, 'Resumen')])
  const summary = page.getByRole('dialog')
  await summary.getByText('Construido con ayuda de IA').waitFor()
  await world.heal()
  await summary.getByRole('button', { name: 'Reproducir audio' }).waitFor()
})

/** Browsers say next to nothing of what is done to a player's own buttons. */
test.each(['touchscreen', 'mouse'] as const)(
  'who taps "play" on a player of a page hears it: %s',
  async (kind) => {
    const page = await world.open(locationOf('render-web-view', { url: `${world.origin}/podcast` }))
    const tap = async (player: Locator) => {
      const { x, y, height } = (await restingPlace(player))!
      const place = [x + 25, y + height / 2] as const
      await (kind === 'mouse' ? page.mouse.click(...place) : page.touchscreen.tap(...place))
    }
    const isHeard = (player: Locator) =>
      player.evaluate(({ paused, muted }: HTMLAudioElement) => !paused && !muted)
    const podcast = page.locator('iframe').contentFrame().locator('audio').first()
    await podcast.waitFor()
    await expect.poll(() => podcast.evaluate(({ muted }: HTMLAudioElement) => muted)).toBe(true)
    await tap(podcast)
    await expect.poll(() => isHeard(podcast)).toBe(true)

    await page.route('**/files/especiales/embalses.html*', async (route) =>
      route.fulfill({ response: await route.fetch({ url: `${world.origin}/files/especiales/audio.html` }) }),
    )
    await page.goto('/home/article-detail/3599999')
    await page.getByRole('heading', { name: 'Cómo están los embalses hoy' }).scrollIntoViewIfNeeded()
    const frame = page.locator('iframe[title="Contenido interactivo"]').first()
    const piece = frame.contentFrame().locator('audio')
    await piece.waitFor()
    // What stands above gets its true height meanwhile.
    await restingPlace(frame)
    await frame.scrollIntoViewIfNeeded()
    await tap(piece)
    await expect.poll(() => isHeard(piece)).toBe(true)
  },
)
