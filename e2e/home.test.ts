import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { phone, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const feed = '/servicios/feeds/home'
const frontPage = (page: Page) => page.getByRole('region', { name: 'Portada', exact: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const placeIn = (list: Locator) => list.evaluate((element) => Math.round(element.scrollTop))

async function edition() {
  const answer = await fetch(world.origin + feed)
  return (await answer.json()) as { data: { board: string; name: string; content: { title: string }[] }[] }
}

/** The reader takes the phone in hand again. */
async function comeBack(page: Page) {
  const answer = page.waitForResponse((response) => response.url().includes(feed))
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((visibility) => {
      Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, state)
  }
  await answer
}

test('a section and back: the front page stands where it was left', async () => {
  const page = await world.open('/home')
  const list = frontPage(page)
  const card = list.getByRole('link').nth(6)
  await card.hover()
  expect(await placeIn(list)).toBeGreaterThan(0)
  // What the reader looks at stays in place; rows above it may still get their true height.
  const place = await card.boundingBox()
  await tab(page, 'Economía').click()
  await expect.poll(() => tab(page, 'Economía').getAttribute('aria-selected')).toBe('true')
  await tab(page, 'Hoy').click()
  await expect.poll(() => list.isVisible()).toBe(true)
  await expect.poll(() => card.boundingBox()).toEqual(place)
})

test('scrolling down costs little: nothing moves far from the reader, no style is worked out anew, no recording asked for', async () => {
  const page = await world.open('/home')
  const list = frontPage(page)
  await list.getByRole('link').first().waitFor()
  const heads: string[] = []
  page.on('request', (request) => request.method() === 'HEAD' && heads.push(request.url()))
  // The page grows meanwhile: its end is where "Volver arriba" stands.
  const end = page.getByRole('button', { name: 'Volver arriba' })
  const isAtEnd = () =>
    list.evaluate((element) => {
      element.scrollBy(0, 1200)
      return element.scrollTop + element.clientHeight >= element.scrollHeight - 2
    })
  await expect.poll(async () => (await isAtEnd()) && (await end.isVisible()), { interval: 50 }).toBe(true)
  const found = await list.evaluate((element) => {
    const animations = element
      .getAnimations({ subtree: true })
      .filter(({ playState }) => playState === 'running')
    const targets = animations.map(({ effect }) => (effect as KeyframeEffect).target!)
    const sheet = (document.getElementById('react-native-stylesheet') as HTMLStyleElement).sheet!
    return {
      // A browser lets movements rest in rows that it need not draw.
      moving: targets.filter((target) => {
        const row = target.closest<HTMLElement>('[data-row]')
        const isFar = Math.abs(target.getBoundingClientRect().top) > 4000
        return isFar && row?.style.contentVisibility !== 'auto'
      }).length,
      // One such rule among the others, and the browser looks at every element of the page again.
      movements: [...sheet.cssRules].filter((rule) => rule instanceof CSSKeyframesRule).length,
    }
  })
  expect(found).toEqual({ moving: 0, movements: 0 })
  expect(heads.length).toBeLessThan(20)
})

async function swipe(page: Page) {
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x: 340, y: 400 })
  for (let x = 320; x >= 20; x -= 20) await touch('touchMove', { x, y: 450 - x / 8 })
  await touch('touchEnd')
}

test('a finger that goes sideways turns the section, however crooked; a tab far along the strip stays in sight', async () => {
  const page = await world.open('/home')
  await frontPage(page).getByRole('link').first().waitFor()
  await swipe(page)
  await page.waitForURL('**/home?section=en-3-minutos')

  await tab(page, 'Deportes').click()
  await page.waitForURL('**/home?section=deportes')
  // As long as the strip could be on its way elsewhere.
  await page.waitForTimeout(600)
  const chosen = (await tab(page, 'Deportes').boundingBox())!
  expect(chosen.x).toBeGreaterThan(0)
  expect(chosen.x + chosen.width).toBeLessThan(phone.width)
})

test('who touches a section while another one still swings in comes to the one they have touched', async () => {
  const page = await world.open('/home?section=economia')
  await page.getByRole('region', { name: 'Economía' }).getByRole('link').first().waitFor()
  await swipe(page)
  await tab(page, 'Bogotá').click()
  await page.waitForTimeout(1500)
  expect(page.url()).toContain('section=bogota')
  expect(await page.getByRole('region', { name: 'Bogotá' }).boundingBox()).toMatchObject({ x: 0 })
})

test('a link to the short news leads there, also when the published settings come after everything else', async () => {
  await world.fault({ path: '/remote-config.json', delayMs: 4000 })
  const page = await world.open('/home?section=en-3-minutos')
  await frontPage(page).getByRole('link').first().waitFor()
  await expect.poll(() => tab(page, 'En 3 minutos').getAttribute('aria-selected')).toBe('true')
  await page.getByRole('button', { name: 'Empezar a ver las noticias' }).waitFor()
})

/** How far the line is from standing under the label of a tab. Each width before it is rounded. */
const lineOff = (page: Page, name: string) =>
  tab(page, name).evaluate((chosen) => {
    const lines = [...document.querySelectorAll<HTMLElement>('#section-strip *')]
    const line = lines.find(({ style }) => style.transform.includes('scaleX'))!.getBoundingClientRect()
    const { left, right } = chosen.getBoundingClientRect()
    return Math.round(
      Math.abs(line.left + line.right - left - right) + Math.abs(right - left - line.width - 24),
    )
  })

test('settings that come late move sections: the line stays under the chosen one, and "En 3 minutos" is what was touched', async () => {
  await world.fault({ path: '/remote-config.json', delayMs: 4000 })
  const page = await world.open('/home')
  await tab(page, 'Economía').click()
  await expect.poll(() => lineOff(page, 'Economía')).toBeLessThan(6)
  await page.getByRole('tab', { name: 'En 3 minutos' }).click()
  await page.waitForURL('**/home-express')
  await page.waitForURL('**/home?section=en-3-minutos')
  await expect.poll(() => lineOff(page, 'En 3 minutos')).toBeLessThan(6)
  await tab(page, 'Economía').click()
  await expect.poll(() => lineOff(page, 'Economía')).toBeLessThan(6)
})

test('after an hour away the news is new, and what the reader looked at has not moved', async () => {
  const page = await world.open('about:blank')
  await page.clock.install()
  await page.goto('/home')
  const list = frontPage(page)
  const title = list.getByRole('heading', { name: 'Opinión', exact: true })
  await title.evaluate((element) => element.scrollIntoView())
  await page.clock.runFor(1000)
  const before = await title.boundingBox()

  const news = await edition()
  const opening = news.data.find(({ board }) => board === 'opening1')!
  opening.content[0]!.title = 'Una noticia que nadie esperaba'
  news.data.splice(2, 0, { ...opening, board: 'category', name: 'De última hora' })
  await world.fault({ path: feed, body: JSON.stringify(news) })
  await page.clock.fastForward('01:00:00')
  await comeBack(page)

  const lead = list.getByText('Una noticia que nadie esperaba').first()
  await lead.waitFor({ state: 'attached' })
  await page.clock.runFor(1000)
  const after = await title.boundingBox()
  expect(Math.abs(after!.y - before!.y)).toBeLessThan(3)
})

test('the story being read stays where it is when its board gets new ones above it, and others change places', async () => {
  const page = await world.open('about:blank')
  await page.clock.install()
  await page.goto('/home')
  const news = await edition()
  const opening = news.data.find(({ board, content }) => board === 'opening1' && content.length > 3)!
  const read = frontPage(page).getByRole('link', { name: opening.content[3]!.title }).first()
  await read.evaluate((element) => element.scrollIntoView({ block: 'start' }))
  await page.clock.runFor(1000)
  const before = (await read.boundingBox())!

  const [first, ...others] = opening.content
  const added = [1, 2].map((id) => ({ ...first!, id, title: `Una noticia nueva ${id}` }))
  opening.content = [...added, ...others, first!]
  await world.fault({ path: feed, body: JSON.stringify(news) })
  await page.clock.fastForward('01:00:00')
  await comeBack(page)

  await frontPage(page).getByText('Una noticia nueva 1').first().waitFor({ state: 'attached' })
  await page.clock.runFor(1000)
  expect(Math.abs((await read.boundingBox())!.y - before.y)).toBeLessThan(3)
})

test('a first visit without a network says so, and goes on when the reader asks', async () => {
  await world.fault({ path: feed, drop: true })
  const page = await world.open('/home')
  await page.getByText('La portada te espera').waitFor()
  await world.heal()
  await page.getByRole('button', { name: 'Reintentar' }).click()
  await frontPage(page).getByRole('link').first().waitFor()
})

test('the last edition is there at once, also when the newsroom is silent or sends an empty page', async () => {
  const page = await world.open('/home')
  const headline = await frontPage(page).getByRole('link').nth(1).innerText()
  await page.waitForFunction(() => Object.keys(localStorage).some((key) => key.includes('front-page')))

  await world.fault({ path: feed, body: '{"data":[]}' })
  await page.reload()
  expect(await frontPage(page).getByRole('link').nth(1).innerText()).toBe(headline)
  await world.fault({ path: feed, delayMs: 60_000 })
  await page.reload()
  expect(await frontPage(page).getByRole('link').nth(1).innerText()).toBe(headline)
})

// The markets come a moment after the news; near the end the page is at first too low to go there.
test.each(['indicators', 'comercial contenido comercial'])(
  'whoever reloads the front page at “%s” finds it where it was',
  async (name) => {
    const page = await world.open('/home')
    const row = frontPage(page).locator(`[data-row="${name}"]`)
    const goThere = () => row.evaluate((element) => element.scrollIntoView({ block: 'start' }))
    await row.waitFor({ state: 'attached' })
    await goThere()
    await restingPlace(row)
    // Rows above have found their height on the way.
    await goThere()
    const before = (await restingPlace(row))!
    await page.reload()
    await row.waitFor({ state: 'attached' })
    await expect.poll(async () => Math.abs((await restingPlace(row))!.y - before.y)).toBeLessThan(3)
  },
)

test('a first visit that meets an empty page offers to try again', async () => {
  await world.fault({ path: feed, body: '{"data":[]}' })
  const page = await world.open('/home')
  await page.getByText('No pudimos cargar la portada').waitFor()
  await world.heal()
  await page.getByRole('button', { name: 'Reintentar' }).click()
  await frontPage(page).getByRole('link').first().waitFor()
})

test('damaged boards cost nothing but themselves', async () => {
  const { data } = await edition()
  const opening = data.find(({ board }) => board === 'opening1')!
  const items = [null, 7, { url: '/a', title: { b: 1 }, authors: 'x' }, ...opening.content]
  const damaged = [null, { board: 'economia', content: 7 }, 'x', { ...opening, content: items }]
  await world.fault({ path: feed, body: JSON.stringify({ data: damaged }) })
  const page = await world.open('/home')
  for (const { title } of opening.content) await frontPage(page).getByText(title).first().waitFor()
})
