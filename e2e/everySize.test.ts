import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Route, routes } from '@/navigation/routes'
import { unreadable } from './legible'
import { openRoute, signIn } from './openRoute'
import { phone, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** The main screens, and how many windows of each are looked at. */
const screens: [path: string, windows: number][] = [
  ['/home', 12],
  ['/home/article-detail/3500001', 8],
  ['/home?section=opinion', 3],
  ['/home?section=economia', 4],
  ['/home?section=en-3-minutos', 1],
  ['/menu-sections', 2],
  ['/home/search-home-view?buscar=agua', 1],
  ['/home-profile', 2],
  ['/login', 2],
  ['/register', 2],
  ['/notification-center', 1],
  ['/opinion', 3],
  ['/tour', 1],
  ['/walkthrough', 1],
]

const readers: [name: string, device: { width: number; height: number }, letters: number][] = [
  ['letters of twice the size', phone, 2],
  ['a phone on its side', { width: phone.height, height: phone.width }, 1],
  ['a window enlarged four times', { width: 320, height: 256 }, 1],
]

/** As a browser that is told to write larger. */
function writeLarger(letters: number) {
  if (window !== top) return
  const write = () => {
    const style = document.createElement('style')
    style.textContent = `html{font-size:${letters * 100}%!important}`
    document.documentElement.append(style)
  }
  if (document.documentElement) return write()
  const watcher = new MutationObserver(() => {
    watcher.disconnect()
    write()
  })
  watcher.observe(document, { childList: true })
}

async function look(page: Page, windows: number): Promise<string[]> {
  const found = new Set<string>()
  const { width, height } = page.viewportSize()!
  for (let seen = 0; seen < windows; seen++) {
    await page.waitForTimeout(400)
    for (const fault of await page.evaluate(unreadable)) found.add(fault)
    await page.mouse.move(width * 0.6, height * 0.6)
    await page.mouse.wheel(0, height * 0.7)
  }
  return [...found]
}

test.each(readers)('%s: no word is broken, covered or cut', async (_, viewport, letters) => {
  const page = await world.open('about:blank', { viewport })
  await page.addInitScript(writeLarger, letters)
  const faults: Record<string, string[]> = {}
  for (const [path, windows] of screens) {
    await page.goto(path)
    await page.locator('[role="main"]:visible').first().waitFor()
    await page.waitForTimeout(1200)
    const found = await look(page, windows)
    if (found.length > 0) faults[path] = found
  }
  expect(faults).toEqual({})
})

/** As the device remembers a language that was chosen in the profile. */
function readIn(language: string) {
  if (window !== top || origin === 'null') return
  localStorage.setItem('kovarelo.translation_enabled', 'true')
  localStorage.setItem('kovarelo.translation_target_language', language)
}

test.each([
  ['es', 'guests'],
  ['es', 'readers'],
  ['en', 'readers'],
] as const)(
  'the smallest phone, letters of twice the size, in "%s" for %s: no word is torn and no button out of reach, on any screen',
  async (language, whom) => {
    const page = await world.open('about:blank', { viewport: { width: 320, height: 640 } })
    if (whom === 'readers') await signIn(page)
    await page.addInitScript(writeLarger, 2)
    if (language !== 'es') await page.addInitScript(readIn, language)
    const isSeen = ({ for: seenBy, needsExtra, isAccount }: Route) =>
      whom === 'guests' ? seenBy === 'guests' || isAccount : seenBy !== 'guests' && needsExtra !== true
    const torn: Record<string, string[]> = {}
    for (const route of routes.filter(isSeen)) {
      await openRoute(page, route, world.origin)
      await page.waitForTimeout(1500)
      const found = (await look(page, 4)).filter((fault) => /^(?:In pieces|Out of reach)/.test(fault))
      if (found.length > 0) torn[route.name] = found
    }
    expect(torn).toEqual({})
  },
  600_000,
)
