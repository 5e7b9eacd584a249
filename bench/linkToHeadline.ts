import './productionBuild'

import { type Browser, chromium } from 'playwright-core'
import { startNewsroom } from '../backend/server/startNewsroom'
import { drawFirstSight, shownAt } from './firstContent'

const phone = { width: 390, height: 844 }

/** Says when the headline was painted. Runs in the page, as it stands. */
const watchForHeadline = `
  const watch = () => {
    // The home below has a name too, which only screen readers hear.
    const headline = [...document.querySelectorAll('h1')].find((each) => each.offsetHeight > 20 && each.textContent.trim())
    if (headline)
      requestAnimationFrame(() => console.log('shown at ' + performance.now()))
    else requestAnimationFrame(watch)
  }
  watch()`

/**
 * Milliseconds from a link, opened by a new reader on a phone four times slower than this machine, to the headline of
 * its article: in the app, and on a plain page with the same article from the same server.
 */
export async function measureLinkToHeadline({ rounds = 7, slowdown = 4 } = {}) {
  const newsroom = await startNewsroom({ port: 0 })
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  try {
    const link = `${newsroom.origin}/economia/el-titular-3500101`
    await drawFirstSight(newsroom.origin, '&article=3500101')
    const app: number[] = []
    const plain: number[] = []
    for (let round = 0; round < rounds; round++) {
      plain.push(await visit(browser, `${link}?webview`, slowdown))
      app.push(await visit(browser, link, slowdown))
    }
    return { app: median(app), plain: median(plain) }
  } finally {
    await browser.close()
    await newsroom.close()
  }
}

async function visit(browser: Browser, address: string, slowdown: number): Promise<number> {
  const context = await browser.newContext({ viewport: phone, timezoneId: 'America/Bogota' })
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  await page.addInitScript(watchForHeadline)
  const taken = await shownAt(page, address)
  await context.close()
  return taken
}

function median(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b)
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN
}
