import type { Frame, Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { phone, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const playing = 1

/** What a film's own page says of it; nothing without such a page. */
async function film(page: Page) {
  const frames = page.frames().filter((frame) => frame.url().includes('/embed/'))
  const states = await Promise.all(frames.map(stateOf))
  return { count: frames.length, playing: states.filter((state) => state?.state === playing), states }
}

const stateOf = (frame: Frame) =>
  frame
    .evaluate<{ film: string; state: number; isMuted: boolean; time: number }>(
      `({ film: movie_player.getVideoData().video_id, state: movie_player.getPlayerState(), isMuted: movie_player.isMuted(), time: movie_player.getCurrentTime() })`,
    )
    .catch(() => undefined)

const patience = { timeout: 30_000, interval: 100 }
const isPlaying = (page: Page, film_: object = {}) =>
  expect.poll(async () => (await film(page)).playing, patience).toEqual([expect.objectContaining(film_)])
const isQuiet = (page: Page) => expect.poll(async () => (await film(page)).playing, patience).toEqual([])

/** Browsers let nobody swipe past a page that has not quite come to rest. */
const swipe = async (page: Page, pages: number) => {
  await page.waitForFunction(
    `(({ scrollTop, clientHeight }) => scrollTop % clientHeight === 0)(document.querySelector('[aria-label="Videos cortos"]'))`,
  )
  await page.mouse.move(195, 300)
  // One notch.
  await page.mouse.wheel(0, pages * 120)
}

/** The films before and after the one in sight may have failed too; readers only meet what this one says. */
const inSight = (part: Locator) => part.and(part.page().locator(':not([inert] *)'))

async function videoStory(): Promise<{ id: number; title: string }> {
  const feed = await (await fetch(`${world.origin}/servicios/feeds/videos-verticales`)).json()
  return feed.data.items[0]
}

test('short videos begin by themselves and silently, one after the other, and keep the sound once asked for', async () => {
  const { id } = await videoStory()
  const page = await world.open('/home')
  await page.getByRole('tab', { name: 'En Vídeo' }).click()
  await isPlaying(page, { film: `kv_${id}D`, isMuted: true })
  await page.getByRole('button', { name: 'Activar el sonido' }).click()
  await isPlaying(page, { isMuted: false })

  await expect.poll(async () => (await film(page)).count, patience).toBe(3)
  const players = page.frames()
  // Back from the first comes the last.
  const [first] = (await film(page)).playing
  for (const pages of [1, 1, -1, -1, -1]) {
    const [before] = (await film(page)).playing
    await swipe(page, pages)
    await expect.poll(async () => (await film(page)).playing[0]?.film, patience).not.toBe(before?.film)
    await expect.poll(async () => (await film(page)).playing[0]?.film, patience).toBeDefined()
    // Each new film is loaded into a player that is there.
    expect(page.frames()).toEqual(players)
  }
  await isPlaying(page, { isMuted: false })
  expect((await film(page)).playing[0]?.film).not.toBe(first?.film)

  await page.getByRole('button', { name: 'Pausar' }).click()
  await isQuiet(page)
  await page.getByRole('slider', { name: 'Posición del video' }).press('End')
  await page.getByRole('button', { name: 'Reproducir' }).click()
  await expect.poll(async () => (await film(page)).playing[0]?.time ?? 0, patience).toBeGreaterThan(60)
})

test.each(['En Vídeo', 'En 3 minutos'])(
  '“%s” turns one page for each notch of the wheel and each key, and stands still in between',
  async (section) => {
    const page = await world.open('/home')
    await page.getByRole('tab', { name: section, exact: true }).click()
    const cover = page.getByRole('button', { name: 'Empezar a ver las noticias' })
    if (section === 'En 3 minutos') await cover.click()
    const pager = page.getByRole('region', { name: /^(Videos cortos|En 3 minutos\.)/ })
    const room = (await pager.boundingBox())!
    const current = pager.locator(':scope > :not([inert]):not(:empty)')
    const place = () => pager.evaluate(({ scrollTop, clientHeight }) => scrollTop / clientHeight - 1000)
    await expect.poll(place).toBe(0)
    const wheel = (by: number) => () => page.mouse.wheel(0, by * 120)
    const key = (name: string) => () => page.keyboard.press(name)
    await page.mouse.move(195, 400)
    await pager.focus()
    const turns = [
      wheel(1),
      wheel(1),
      key('ArrowDown'),
      key('ArrowDown'),
      wheel(-1),
      key('ArrowUp'),
      wheel(1),
    ]
    const seen: number[] = []
    for (const turn of turns) {
      await turn()
      await page.waitForTimeout(1500)
      seen.push(await place())
      // What is turned to is there, in full height.
      const box = (await current.boundingBox())!
      expect([Math.round(box.y), box.height]).toEqual([Math.round(room.y), room.height])
    }
    expect(seen).toEqual([1, 2, 3, 4, 3, 2, 3])
  },
)

test('a video of the front page leads to its article, and back to where it was chosen, also on a phone that is turned', async () => {
  const page = await world.open('/home')
  const strip = page.getByLabel('Lista horizontal de En corto')
  await expect
    .poll(
      async () => {
        await page.mouse.move(195, 400)
        await page.mouse.wheel(0, 600)
        return strip.count()
      },
      // It lies far down on a long page.
      { ...patience, timeout: 40_000 },
    )
    .toBe(1)
  const { title } = await videoStory()
  await strip.getByRole('link', { name: title }).first().click()
  await isPlaying(page)
  // Over a film that waits, what can be done with it stays, and where it is: also when the bar below goes again.
  const bar = page.getByRole('tab', { name: 'Portada' })
  await bar.waitFor({ state: 'hidden' })
  await page.getByRole('button', { name: 'Pausar' }).click()
  const wayToArticle = page.getByRole('button', { name: 'Ir Artículo' })
  const place = await wayToArticle.boundingBox()
  await bar.waitFor({ state: 'hidden' })
  expect(await wayToArticle.boundingBox()).toEqual(place)
  await wayToArticle.click()
  await page.getByRole('main').getByRole('heading', { name: title, level: 1 }).waitFor()
  await isQuiet(page)
  await page.getByRole('button', { name: 'Volver', exact: true }).click()
  await bar.waitFor()

  const atItsBeginning = () =>
    strip.evaluate((room) => {
      const start = room.getBoundingClientRect().x
      const middleOf = (film: Element) => film.getBoundingClientRect().x + film.clientWidth / 2
      return [...room.querySelectorAll('a')].find((film) => middleOf(film) > start)?.ariaLabel
    })
  await strip.evaluate((room) => room.scrollBy(650, 0))
  await page.waitForTimeout(500)
  const reached = await atItsBeginning()
  for (const size of [{ width: 844, height: 390 }, phone]) {
    await page.setViewportSize(size)
    await page.waitForTimeout(500)
    expect(await atItsBeginning()).toBe(reached)
  }
})

test('a video in an article goes full size and back to the same line, and along with a reader who reads on', async () => {
  const { id } = await videoStory()
  const page = await world.open('/home')
  // Browsers on phones have no small windows of their own.
  await page.addInitScript('delete window.documentPictureInPicture')
  await page.goto(`/home/article-detail/${id}`)
  await page.getByRole('button', { name: /^Reproducir video/ }).click()
  await isPlaying(page, { isMuted: false })

  const list = page.getByRole('main').locator('[data-row]').first().locator('..')
  await list.evaluate((element) => element.scrollTo(0, 120))
  const player = page.frames().find((frame) => frame.url().includes('/embed/'))
  // Whoever turns the phone sees the film go on.
  await page.setViewportSize({ width: 844, height: 390 })
  await page.waitForTimeout(500)
  expect(page.frames()).toContain(player)
  await page.setViewportSize({ width: 390, height: 844 })
  // A turned article finds its line again by itself, some points beside; on a busy machine a moment later.
  await page.waitForTimeout(500)
  await list.evaluate((element) => element.scrollTo(0, 120))
  const frame = page.frameLocator('iframe')
  await restingPlace(page.locator('iframe'))
  const line = await list.evaluate((element) => element.scrollTop)
  await frame.getByRole('button', { name: 'Silenciar' }).click()
  await frame.getByRole('button', { name: 'Pantalla completa' }).click()
  await page.waitForFunction('document.fullscreenElement')
  // Whoever makes a film as large as can be wants to hear it.
  await isPlaying(page, { isMuted: false })
  // Turned, as a phone is.
  await page.setViewportSize({ width: 844, height: 390 })
  await page.waitForTimeout(500)
  await isPlaying(page)
  await page.setViewportSize({ width: 390, height: 844 })
  await page.evaluate('document.exitFullscreen()')
  await page.waitForFunction('!document.fullscreenElement')
  expect(await list.evaluate((element) => element.scrollTop)).toBe(line)
  await isPlaying(page)

  await list.evaluate((element) => element.scrollTo(0, 1500))
  await isQuiet(page)
  await list.evaluate((element) => element.scrollTo(0, 0))
  await isPlaying(page)

  await page.getByRole('button', { name: 'Seguir viendo en una ventana pequeña' }).click()
  await isPlaying(page)
  await list.evaluate((element) => element.scrollTo(0, 1500))
  await page.getByRole('button', { name: 'Volver', exact: true }).click()
  await page.getByRole('tab', { name: 'Portada' }).waitFor()
  await isPlaying(page)
  const [floating] = (await film(page)).playing
  expect(floating!.time).toBeGreaterThan(1)
  await page.getByRole('button', { name: 'Volver al video' }).click()
  await page.getByRole('button', { name: 'Seguir viendo en una ventana pequeña' }).waitFor()
  await isPlaying(page)
  expect((await film(page)).playing[0]!.time).toBeGreaterThanOrEqual(Math.floor(floating!.time))
})

test('on a computer a film goes along in a window of the browser, and comes back when that is closed', async () => {
  const { id } = await videoStory()
  const page = await world.open(`/home/article-detail/${id}`)
  await page.getByRole('button', { name: /^Reproducir video/ }).click()
  await isPlaying(page)
  const opening = page.context().waitForEvent('page')
  await page.getByRole('button', { name: 'Seguir viendo en una ventana pequeña' }).click()
  const small = await opening
  await isPlaying(small)
  await isQuiet(page)
  await small.close()
  await isPlaying(page)
})

/** The short videos begin with one that the platform doesn't show. */
async function beginWith(film: string) {
  const feed = await (await fetch(`${world.origin}/servicios/feeds/videos-verticales`)).json()
  const [first, ...others] = feed.data.items
  const troubled = { ...first, id: 1, url: `https://www.youtube.com/watch?v=${film}`, timestamp: 4e9 }
  const items = [troubled, first, ...others]
  await world.fault({ path: '/servicios/feeds/videos-verticales', body: JSON.stringify({ data: { items } }) })
}

test('a feed of one short video is no pager, and what has ended plays again with one tap', async () => {
  const feed = await (await fetch(`${world.origin}/servicios/feeds/videos-verticales`)).json()
  const items = feed.data.items.slice(0, 1)
  await world.fault({ path: '/servicios/feeds/videos-verticales', body: JSON.stringify({ data: { items } }) })
  const page = await world.open('/home-express')
  await isPlaying(page)
  expect(await page.locator('[aria-label="Videos cortos"]').count()).toBe(0)
  await page.getByRole('button', { name: 'Pausar' }).click()
  await page.getByRole('slider', { name: 'Posición del video' }).press('End')
  await page.getByRole('button', { name: 'Reproducir' }).click()
  await expect.poll(async () => (await film(page)).states[0]?.state, patience).toBe(0)
  await page.getByRole('button', { name: 'Reproducir' }).click()
  await isPlaying(page)
  await page.waitForTimeout(500)
  await isPlaying(page)
})

test('a removed video says so and leads to the next one, and its player shows others again', async () => {
  await beginWith('kv_9999999Z')
  const page = await world.open('/home-express')
  await inSight(page.getByText('Este video ya no está disponible.')).waitFor()
  await inSight(page.getByRole('button', { name: 'Ver el siguiente' })).click()
  await isPlaying(page)
  for (let turn = 0; turn < 2; turn++) {
    const [before] = (await film(page)).playing
    await swipe(page, 1)
    await expect.poll(async () => (await film(page)).playing[0]?.film, patience).not.toBe(before?.film)
    await isPlaying(page)
  }
  expect((await film(page)).count).toBe(3)
})

test('a video that may only be seen at the platform leads there', async () => {
  await beginWith('kv_0000150B')
  const page = await world.open('/home-express')
  await inSight(page.getByText('Este video solo se puede ver en YouTube.')).waitFor()
  await inSight(page.getByRole('button', { name: 'Abrir en YouTube' })).waitFor()
})

test('a player that does not come can be asked for again; the next ones ask by themselves', async () => {
  // Another company's page tells nobody its status: what counts is that it never answers.
  await world.fault({ path: '/embed/', status: 503, body: 'empty' })
  const page = await world.open('/home-express')
  await inSight(page.getByText('No se pudo cargar el reproductor de YouTube.')).waitFor()
  await world.heal()
  await inSight(page.getByRole('button', { name: 'Reintentar' })).click()
  await isPlaying(page)
  const [first] = (await film(page)).playing
  await swipe(page, 1)
  await expect
    .poll(async () => (await film(page)).playing[0]?.film ?? first?.film, patience)
    .not.toBe(first?.film)
})

test('without a network a video waits for it', async () => {
  const { id } = await videoStory()
  const page = await world.open(`/home/article-detail/${id}`)
  const play = page.getByRole('button', { name: /^Reproducir video/ })
  await play.waitFor()
  await page.context().setOffline(true)
  await play.click()
  await page.getByText(/^No hay conexión a internet\. El video/).waitFor()
  await page.context().setOffline(false)
  await isPlaying(page)
})
