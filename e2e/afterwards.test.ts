import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

declare global {
  /** What goes on by itself in the page: its regular timers, and what it hears of the window and the document. */
  var running: Map<unknown, string>
}

function noteWhatRuns() {
  if (window !== top) return
  const running = new Map<unknown, string>()
  globalThis.running = running
  const { setInterval, clearInterval, setTimeout, clearTimeout } = window
  window.setTimeout = ((run: () => void, time = 0, ...args: unknown[]) => {
    const end = () => {
      running.delete(id)
      run(...(args as []))
    }
    const id = setTimeout(end, time)
    // Shorter ones come and go with every page.
    if (time >= 1000) running.set(id, `later ${new Error().stack?.split('\n')[2]?.trim()}`)
    return id
  }) as typeof setTimeout
  window.clearTimeout = (id) => {
    running.delete(id)
    clearTimeout(id as number)
  }
  window.setInterval = ((...args: Parameters<typeof setInterval>) => {
    const id = setInterval(...args)
    running.set(id, `every ${args[1]} ms`)
    return id
  }) as typeof setInterval
  window.clearInterval = (id) => {
    running.delete(id)
    clearInterval(id as number)
  }
  for (const target of [window, document] as EventTarget[]) {
    const add = target.addEventListener.bind(target)
    const remove = target.removeEventListener.bind(target)
    const heard = new Map<unknown, Map<string, object>>()
    const forget = (type: string, listener: unknown) => {
      running.delete(heard.get(listener)?.get(type))
      heard.get(listener)?.delete(type)
    }
    target.addEventListener = (type, listener, options) => {
      add(type, listener, options)
      const { once = false, signal } = typeof options === 'object' ? options : {}
      if (once || !listener || signal?.aborted) return
      const mark = heard.get(listener)?.get(type) ?? {}
      heard.set(listener, (heard.get(listener) ?? new Map()).set(type, mark))
      running.set(mark, type)
      signal?.addEventListener('abort', () => forget(type, listener))
    }
    target.removeEventListener = (type, listener, options) => {
      remove(type, listener, options)
      forget(type, listener)
    }
  }
}

/** Without looking for its door: every screen opens from its address. */
const openLocation = (page: Page, location: string) =>
  page.evaluate((address) => {
    history.pushState(null, '', address)
    dispatchEvent(new PopStateEvent('popstate', { state: null }))
  }, location)

/** Without the library's own broom: it sweeps ten seconds after any drawing that the browser has given up. */
const runningIn = (page: Page) =>
  page.evaluate(() => [...running.values()].filter((name) => !name.includes('scheduleSweep')))

/** The front page asks for them whenever a new bulletin is out. */
const results = '/elecciones/resultados/'

/** What is there more often than before. */
function added(before: readonly string[], now: readonly string[]) {
  const rest = [...before]
  return now.filter((name) => {
    const place = rest.indexOf(name)
    if (place >= 0) rest.splice(place, 1)
    return place < 0
  })
}

const screens = [
  '/home/article-detail/3500001',
  '/home/search-home-view',
  '/notification-center',
  '/notification-center-settings',
  '/personalization-menu',
  '/menu-sections',
  '/my-news-config',
  '/audio-player-article',
  '/playlist',
  '/home-express',
  '/home-club',
  '/home-club/search-benefit-view',
  '/detail-benefit-view/105',
  '/nearby-benefits-view',
  '/home-interactive-map',
  '/saved-articles',
  '/subsection-news?section=deportes',
  '/opinion',
  '/home-game-view',
  '/home-profile',
  '/print-version',
  '/chatbot',
]

test('nothing of any screen goes on after it was closed', async () => {
  const page = await world.open('/login')
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill('ana@example.test')
  await page.getByRole('button', { name: 'Continuar con email' }).click()
  await page.getByRole('textbox', { name: 'Contraseña', exact: true }).fill('cafe con pan')
  await page.getByRole('button', { name: 'Continuar', exact: true }).click()
  await page.waitForURL((url) => url.pathname !== '/login')
  await page.addInitScript(noteWhatRuns)
  await page.goto('/home')
  const start = page.url()
  // Players show what was heard last.
  await page.getByRole('button', { name: 'Reproducir audio' }).filter({ visible: true }).first().click()
  await page.getByRole('button', { name: 'Pausar' }).filter({ visible: true }).first().click()

  const asked: string[] = []
  page.on('request', (request) => {
    if (/fetch|xhr/.test(request.resourceType())) asked.push(new URL(request.url()).pathname)
  })
  // The code of all screens comes by itself, and the front page follows what happens.
  const ofTheFrontPage = new Set<string>()
  for (let look = 0; look < 30; look++) {
    await page.waitForTimeout(500)
    for (const name of await runningIn(page)) if (name.startsWith('later')) ofTheFrontPage.add(name)
  }
  for (const path of asked) ofTheFrontPage.add(path)

  const visit = async (location: string) => {
    await openLocation(page, location)
    await page.waitForURL((url) => url.href !== start)
    await page.waitForTimeout(1500)
    // What lies over a screen has a step of its own.
    for (let steps = 0; page.url() !== start && steps < 5; steps++) {
      await page.goBack()
      await page.waitForTimeout(400)
    }
    expect(page.url(), location).toBe(start)
  }
  const goesOn: Record<string, string[]> = {}
  for (const location of screens) {
    // The first visit brings what all screens share, and what stays.
    await visit(location)
    await page.waitForTimeout(1500)
    const before = await runningIn(page)
    expect(before.length).toBeGreaterThan(3)
    await visit(location)
    const patience = Date.now() + 6000
    let left: string[]
    do {
      await page.waitForTimeout(500)
      left = added(before, await runningIn(page)).filter((name) => !ofTheFrontPage.has(name))
    } while (left.length > 0 && Date.now() < patience)
    asked.length = 0
    await page.waitForTimeout(1500)
    left.push(...asked.filter((path) => !ofTheFrontPage.has(path) && !path.startsWith(results)))
    if (left.length > 0) goesOn[location] = left
  }
  expect(goesOn).toEqual({})
}, 600_000)
