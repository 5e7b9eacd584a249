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
  const { setInterval, clearInterval } = window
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

const press = (name: string | RegExp) => (page: Page) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()

test.each<[string, string, (page: Page) => Promise<void>]>([
  ['an article', '/home', (page) => page.locator('a[href*="-35"]').filter({ visible: true }).first().click()],
  ['the search', '/home', press('Buscar')],
])('nothing of %s goes on after it was closed', async (_name, path, open) => {
  const page = await world.open('about:blank')
  await page.addInitScript(noteWhatRuns)
  await page.goto(path)
  const start = page.url()
  const visit = async () => {
    await open(page)
    await page.waitForURL((url) => url.href !== start)
    await page.waitForTimeout(2000)
    await page.goBack()
    await page.waitForURL(start)
    await page.waitForTimeout(2500)
    return page.evaluate(() => [...running.values()].sort())
  }
  // The first visit brings what all screens share, and what stays.
  const before = await visit()
  expect(before.length).toBeGreaterThan(3)
  expect(await visit()).toEqual(before)
})
