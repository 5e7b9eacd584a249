import './productionBuild'

import { type Browser, chromium, type Page } from 'playwright-core'
import { startNewsroom } from '../backend/server/startNewsroom'

const phone = { width: 390, height: 844 }

/** Says when the first piece of news was painted. Runs in the page, as it stands. */
const watchForNews = `
  new PerformanceObserver((paints) => {
    const news = paints.getEntries().find(({ element }) => element && element.closest('[data-row], article'))
    if (news && !window.isSaid) console.log('shown at ' + news.startTime)
    window.isSaid ||= !!news
  }).observe({ type: 'largest-contentful-paint', buffered: true })`

/**
 * Milliseconds from navigation to the first headline on a phone four times slower than this machine: the app's
 * front page for a new and for a returning reader, and a plain page with the same content from the same server.
 */
export async function measureFirstContent({ rounds = 7, slowdown = 4 } = {}) {
  const newsroom = await startNewsroom({ port: 0 })
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  try {
    await drawFirstSight(newsroom.origin)
    const app: number[] = []
    const returning: number[] = []
    const plain: number[] = []
    for (let round = 0; round < rounds; round++) {
      plain.push(...(await visits(browser, `${newsroom.origin}/plain.html`, slowdown, 1)))
      const [first = 0, second = 0] = await visits(browser, `${newsroom.origin}/home`, slowdown, 2)
      app.push(first)
      returning.push(second)
    }
    return { app: median(app), returning: median(returning), plain: median(plain) }
  } finally {
    await browser.close()
    await newsroom.close()
  }
}

/** The newsroom draws once an hour, for the first who asks. That one is not measured. */
export async function drawFirstSight(origin: string, article = '') {
  const { width, height } = phone
  await fetch(`${origin}/first-sight.json?width=${width}&height=${height}&dark=0${article}`)
}

/**
 * Opens the address and waits until the page says when its headline was there. It isn't asked: the first question brings
 * a script of 330 kB along, which would run just before a late headline and after an early one.
 */
export async function shownAt(page: Page, address: string): Promise<number> {
  const said = page.waitForEvent('console', (message) => message.text().startsWith('shown at '))
  await page.goto(address)
  return Number((await said).text().slice('shown at '.length))
}

async function visits(browser: Browser, address: string, slowdown: number, times: number): Promise<number[]> {
  const context = await browser.newContext({ viewport: phone, timezoneId: 'America/Bogota' })
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  await page.addInitScript(watchForNews)
  const taken: number[] = []
  for (let time = 0; time < times; time++) {
    taken.push(await shownAt(page, address))
    if (time + 1 === times) break
    // What the app keeps for the next visit is written in a quiet moment.
    await page.waitForFunction("localStorage['kovarelo-kept.first-sight']")
    await page.waitForTimeout(1_000)
  }
  await context.close()
  return taken
}

function median(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b)
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN
}
