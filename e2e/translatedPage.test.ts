/*
 * Imitates a browser that translates the page and checks that the app still keeps, renews and
 * opens its news. The imitation goes in as an init script, so it is there in each document before
 * the app's own scripts run. It turns words into capitals, and so the tests can tell by the
 * letters alone whether a text went through it.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const feed = '/servicios/feeds/home'

/** As Chrome and Edge do it: elements of their own take the place of texts, also of those that come later. */
function translatePage() {
  const untouched = 'font, script, style, noscript, textarea, [translate="no"]'
  const translate = () => {
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    // Collected before anything is replaced, because the walker would lose its place if its
    // current node left the document.
    const texts: Text[] = []
    while (walker.nextNode()) texts.push(walker.currentNode as Text)
    for (const text of texts) {
      // Texts already inside a font element are passed over. Each replacement wakes the observer
      // again, and this is what lets that come to rest.
      if (!text.data.trim() || text.parentElement?.closest(untouched)) continue
      const [outer, inner] = [document.createElement('font'), document.createElement('font')]
      inner.textContent = text.data.replace(/\p{L}+/gu, (word) => word.toUpperCase())
      outer.append(inner)
      // The app's own text node leaves the document here; whatever is later written into that node
      // nobody sees.
      text.replaceWith(outer)
    }
  }
  // An init script runs before there is a body to observe.
  addEventListener('DOMContentLoaded', () => {
    const changes = { childList: true, characterData: true, subtree: true }
    new MutationObserver(translate).observe(document.body, changes)
    translate()
  })
}

test('whoever has the page translated by their browser finds words at the next visit, and sees each renewal', async () => {
  const page = await world.open('about:blank')
  await page.addInitScript(translatePage)
  await page.goto('/home')
  const answer = await fetch(world.origin + feed)
  const news = (await answer.json()) as { data: { board: string; content: { title: string }[] }[] }
  const [lead, second] = news.data.find(({ board }) => board === 'opening1')!.content
  // The next visit can only show words that this one has stored.
  await page.waitForFunction("localStorage['kovarelo-kept.first-sight']")
  await page.goto('about:blank')
  await world.fault({ path: '/_expo', delayMs: 2000 })
  await page.goto('/home', { waitUntil: 'commit' })
  await page.locator('#kept').getByText(lead!.title.toUpperCase()).first().waitFor()
  await world.heal()

  // The clock has to be replaced before the page loads, so that its timers follow the jump of an
  // hour below.
  await page.clock.install()
  await page.goto('/home')
  const list = page.getByRole('region', { name: 'Portada', exact: true })
  const shown = (title: string) => list.getByText(title.toUpperCase(), { exact: true }).first()
  await shown(lead!.title).waitFor()
  const former = lead!.title
  lead!.title = 'Una noticia que nadie esperaba'
  // The mark gets an element of its own, before a text that was alone.
  second!.title = `EN VIVO | ${second!.title}`
  await world.fault({ path: feed, body: JSON.stringify(news) })
  await page.clock.fastForward('01:00:00')
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await shown(lead!.title).waitFor()
  await list.getByText('EN VIVO').first().waitFor()
  // The former headline must be gone, not left standing beside the new one.
  expect(await list.getByText(former.toUpperCase()).count()).toBe(0)
})

test.each([
  ['as it is', () => {}],
  ['translated', translatePage],
])('a tap on the words of a headline opens its article within the app, in a page %s', async (_, change) => {
  const page = await world.open('about:blank')
  await page.addInitScript(change)
  await page.goto('/home')
  const list = page.getByRole('region', { name: 'Portada', exact: true })
  // Words that React holds by themselves stand in an element that it has no name for.
  const words = list.getByRole('heading', { level: 3 }).locator('span:not([class])').first()
  await words.waitFor()
  // This mark would vanish with a full load of the page, so finding it afterwards proves that the
  // app changed the view itself.
  await page.evaluate("document.body.id = 'same'")
  await words.click()
  await page.waitForURL(/article-detail/)
  expect(await page.locator('#same').count()).toBe(1)
})
