import type { BrowserContext, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

async function signIn(page: Page) {
  await page.getByLabel('Email').fill('bruno@example.test')
  await page.getByRole('button', { name: 'Continuar con email' }).click()
  await page.getByLabel('Contraseña', { exact: true }).fill('arepa de huevo')
  await page.getByRole('button', { name: 'Continuar', exact: true }).click()
  await page.waitForURL(/walkthrough|home/)
}

/** The reader turns to something else, or comes back to this tab. */
const become = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((visibilityState) => {
    Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)

/** Every title says when the newspaper has sent it; the reader has a story of each day to read and to hear. */
async function publish(context: BrowserContext) {
  const edition = { day: 'Anoche', delay: 0 }
  const titled = (text: string) => text.replace(/"title":"/g, `"title":"${edition.day}: `)
  await context.route(/\/feeds\//, async (route) => {
    // What this browser has already would do for the newsroom, which knows nothing of these titles.
    const { 'if-none-match': _, ...headers } = route.request().headers()
    const answer = await route.fetch({ headers })
    const body = titled(await answer.text())
    await new Promise((resolve) => setTimeout(resolve, edition.delay))
    await route.fulfill({ response: answer, body })
  })
  const story = { id: 3500001, url: '/articulo/3500001' }
  await context.route(/\/general-news\//, (route) =>
    route.fulfill({ body: titled(JSON.stringify({ data: [{ ...story, title: 'Mía' }] })) }),
  )
  await context.route(/\/user-area\/resource/, (route) => {
    const metadata = { ...story, titulo: `${edition.day}: Mía` }
    return route.fulfill({ body: JSON.stringify({ data: [{ Resource: { metadata } }] }) })
  })
  return edition
}

const ofGuests = [
  'home',
  'home?section=economia',
  'home?section=opinion',
  'home?section=en-3-minutos',
  'home-express',
]
const ofReaders = ['home?section=misnoticias', 'saved-articles', 'playlist']

test.each([
  ['a guest', ofGuests],
  ['a reader', ofReaders],
])('%s who comes back after a night finds today; nothing is asked for other pages', async (who, places) => {
  const page = await world.open('/login')
  if (who === 'a reader') await signIn(page)
  await page.addInitScript(() => {
    for (const seen of ['express_time_tutorial_shown', 'playlist_onboarding_shown'])
      localStorage.setItem(`kovarelo.${seen}`, 'true')
  })
  const edition = await publish(page.context())
  await page.clock.install()
  const asked: string[] = []
  page.on('request', (request) => void asked.push(new URL(request.url()).pathname))
  for (const place of places) {
    edition.day = `Anoche en ${place}`
    const title = () => page.getByText(edition.day).filter({ visible: true }).first()
    await page.goto(`/${place}`)
    await title().waitFor()
    await become(page, 'hidden')
    edition.day = `Hoy en ${place}`
    asked.length = 0
    await page.clock.fastForward('11:00:00')
    await become(page, 'visible')
    await title().waitFor()
    expect([place, asked.includes('/servicios/feeds/home')]).toEqual([place, place === 'home'])
  }
})

test('a film and a day’s columns stay before their reader when something newer comes late', async () => {
  const page = await world.open('/home')
  const edition = await publish(page.context())
  await page.clock.install()
  for (const place of ['home-express', 'opinion']) {
    Object.assign(edition, { day: `Anoche en ${place}`, delay: 0 })
    const seen = (day: string) => page.getByText(`${day} en ${place}`).filter({ visible: true }).first()
    const leaveFor = async (time: string) => {
      await become(page, 'hidden')
      await page.clock.fastForward(time)
      await become(page, 'visible')
    }
    await page.goto(`/${place}`)
    await seen('Anoche').waitFor()
    // Whoever stands at the very top of a list is in the middle of nothing.
    if (place === 'opinion')
      await page.getByRole('region', { name: /^Opinión, / }).evaluate((list) => list.scrollTo(0, 300))
    Object.assign(edition, { day: `Hoy en ${place}`, delay: 2500 })
    const isThere = page.waitForResponse((answer) => /opinion|videos/.test(answer.url()))
    await leaveFor('11:00:00')
    await (await isThere).finished()
    await page.waitForTimeout(500)
    expect([await seen('Anoche').isVisible(), await seen('Hoy').count()]).toEqual([true, 0])
    // A look at a message is no departure.
    await leaveFor('01:00')
    await page.waitForTimeout(500)
    expect([await seen('Anoche').isVisible(), await seen('Hoy').count()]).toEqual([true, 0])
    await leaveFor('20:00')
    await seen('Hoy').waitFor()
  }
})

test('whoever comes to the opinion from the front page finds today, however slow their line is', async () => {
  const page = await world.open('/home')
  const edition = await publish(page.context())
  await page.clock.install()
  await page.goto('/home?section=opinion')
  const opinion = page.getByRole('region', { name: /^Opinión, / })
  await opinion.getByText('Anoche').first().waitFor()
  await page.getByRole('tab', { name: 'Hoy', exact: true }).click()
  await page.waitForURL(/home$/)
  await become(page, 'hidden')
  Object.assign(edition, { day: 'Hoy', delay: 2500 })
  await page.clock.fastForward('11:00:00')
  await become(page, 'visible')
  await page.getByRole('tab', { name: 'Opinión' }).click()
  await opinion.getByText('Anoche').first().waitFor()
  await opinion.getByText('Hoy').first().waitFor()
})

test('a page that was opened in another tab is ready before anybody looks', async () => {
  const page = await world.open('about:blank')
  await page.addInitScript(() =>
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true }),
  )
  await page.goto(`${world.origin}/home?section=economia`)
  await page.getByRole('region', { name: 'Economía' }).getByRole('link').first().waitFor()
})

test('an app that was opened without a network is whole as soon as there is one', async () => {
  const page = await world.open('/home')
  const story = page.getByRole('region', { name: 'Portada' }).getByRole('link').first()
  await story.waitFor()
  await page.evaluate(() => {
    const item = { id: 'n-1', title: 'Sube el río', isRead: false }
    localStorage.setItem('kovarelo.notification_center_items_v1', JSON.stringify([item]))
  })
  // WebKit stands still when a script is still on its way while the first request is about to be caught.
  await page.waitForLoadState('networkidle')
  const code = '**/LateServices-*.js'
  const isMissed = page.waitForEvent('requestfailed')
  await page.route(code, (request) => request.abort())
  await page.reload()
  await isMissed
  await story.waitFor()
  const bell = page.getByRole('button', { name: /^Notificaciones/ })
  expect(await bell.getAttribute('aria-label')).toBe('Notificaciones')
  await page.unroute(code)
  await page.getByRole('button', { name: 'Notificaciones, 1 notificaciones pendientes' }).waitFor()
})
