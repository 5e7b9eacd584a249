import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { isSamePlace } from '../src/navigation/arrival/samePlace'
import { linkTable } from './linkTable'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const frontPage = (page: Page) => page.getByRole('region', { name: 'Portada', exact: true })
const headline = (page: Page) => page.getByRole('heading', { level: 1 })

test('the address that "Compartir" gives opens the article in a new window', async () => {
  const page = await world.open('/home/article-detail/3500001', {
    permissions: ['clipboard-read', 'clipboard-write'],
  })
  const title = (await headline(page).textContent())!
  await page.evaluate(() => Object.defineProperty(navigator, 'share', { value: undefined }))
  await page.getByRole('button', { name: 'Compartir' }).click()
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain('3500001')
  const shared = await page.evaluate(() => navigator.clipboard.readText())
  const address = /https?:\S+/.exec(shared)![0]
  const friend = await world.open(address)
  await friend.getByRole('heading', { name: title, level: 1 }).waitFor()
})

test('cards are links: a key opens a new tab, a plain press stays in the app', async () => {
  const page = await world.open('/home')
  const card = frontPage(page)
    .getByRole('link', { name: /Autor:/ })
    .first()
  expect(await card.getAttribute('href')).toMatch(/^\/.*-\d+$/)
  const [tab] = await Promise.all([
    page.context().waitForEvent('page'),
    card.click({ modifiers: ['ControlOrMeta'] }),
  ])
  await headline(tab).waitFor()
  expect(new URL(page.url()).pathname).toBe('/home')
  const marked = await page.evaluate(() => Object.assign(window, { isSamePage: true }).isSamePage)
  await card.click()
  await page.waitForURL('**/home/article-detail/*')
  expect(await page.evaluate('isSamePage')).toBe(marked)
})

test.each([
  ['/economia', '/home?section=economia', 'Economía'],
  ['/economia/empresas', '/subsection-news?section=economia%2Fempresas', 'Empresas'],
])('the section %s opens from its address', async (path, location, title) => {
  const page = await world.open(path)
  await page.waitForURL(world.origin + location)
  await page.getByRole('region', { name: title, exact: true }).getByRole('link').first().waitFor()
})

test("nobody's words pass for a section of the paper", async () => {
  const page = await world.open('/subsection-news?section=EL-DIARIO-CIERRA-HOY')
  await page.getByRole('heading', { name: 'No encontramos esta sección' }).waitFor()
  expect(await page.getByText(/cierra/i).count()).toBe(0)
})

/** Pages of the site lead guests to where the app begins for them. */
const isHome = (place: string) => /^\/(home(-club)?|tour)(\?|$)/.test(place)

test('every link finds its screen in a new window, and the way back leads home', async () => {
  const page = await world.open('about:blank')
  const here = () => page.url().slice(world.origin.length)
  // Some pages begin with a question: to sign in, or to accept something.
  await page.addLocatorHandler(page.getByRole('dialog'), () => page.keyboard.press('Escape'))
  // The site's own pages are there without the app.
  for (const [written, place] of linkTable.filter(([, wanted]) => !wanted.includes('{page}'))) {
    await page.goto(written.replace('{site}', world.origin))
    await expect
      .poll(() => isSamePlace(here(), place), { message: `${written} leads to ${place}` })
      .toBe(true)
    // Tabs of the home lead back nowhere.
    if (isHome(place) || /^\/home-interactive-map|onboarding/.test(place)) continue
    // Pages of the home's own frame have its tabs instead.
    const wayBack = page.getByRole('button', { name: 'Volver', exact: true }).last()
    const tab = page.getByText('Portada', { exact: true }).last()
    await wayBack.or(tab).first().waitFor({ state: 'attached' })
    if ((await wayBack.count()) === 0) continue
    // Whoever declines what the page asks first is led back at once.
    await expect
      .poll(
        async () => {
          if (!isHome(here())) await wayBack.click({ timeout: 3_000 }).catch(() => undefined)
          return isHome(here())
        },
        { message: `back from ${written}` },
      )
      .toBe(true)
  }
  // Its number is no article's: the site knows what stands there.
  await page.goto('/vida/una-lamina-99999999')
  await page.waitForURL('**/render-web-view/*una-lamina-99999999')
}, 180_000)

test('a short link with a campaign leads to its article', async () => {
  const page = await world.open('/s/agua')
  await page.waitForURL('**/home/article-detail/*')
  await headline(page).waitFor()
})

test('a campaign counts whatever its link opens, and not again when the page is loaded anew', async () => {
  const page = await world.open('/plain.html')
  const counted = async () => {
    const events = await page.evaluate<{ name: string }[]>('kovarelo.diagnostics.events')
    const names = events.map(({ name }) => name)
    expect(names).toContain('screen_view')
    return names.filter((name) => /^(campaign_details|trackLandingUrl)$/.test(name)).sort()
  }
  for (const path of ['/', '/home', '/opinion', '/economia']) {
    await page.goto(`${path}?diagnostics&utm_source=boletin`)
    await expect.poll(() => counted().catch(() => [])).toEqual(['campaign_details', 'trackLandingUrl'])
  }
  await page.goto('/opinion?diagnostics&utm_source=boletin')
  await expect.poll(() => counted().catch(() => [])).toHaveLength(2)
  await page.reload()
  await expect.poll(() => counted().catch(() => undefined)).toEqual([])
})
