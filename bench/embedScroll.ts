import './productionBuild'

import { chromium } from 'playwright-core'
import { startNewsroom } from '../backend/server/startNewsroom'
import { phone, recordFrames, scroll, slowFrame } from './homeScroll'

const manyEmbeds = 3599996

/** An article with twenty posts, charts and films of others, read from top to bottom on a slow phone. */
export async function measureEmbedScroll({ slowdown = 4 } = {}) {
  const newsroom = await startNewsroom({ port: 0 })
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  try {
    const context = await browser.newContext({ viewport: phone, hasTouch: true, isMobile: true })
    const page = await context.newPage()
    const devtools = await context.newCDPSession(page)
    await page.goto(`${newsroom.origin}/home/article-detail/${manyEmbeds}`)
    const title = (await page.getByRole('heading', { level: 1 }).textContent()) ?? ''
    const article = page.getByRole('region', { name: title })
    await article.getByText('THE TRUST PROJECT').waitFor({ state: 'attached' })
    await page.waitForTimeout(3000)
    const held = async () => {
      await devtools.send('HeapProfiler.collectGarbage')
      return (await devtools.send('Runtime.getHeapUsage')).usedSize / 2 ** 20
    }
    const memoryBefore = await held()

    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
    await page.evaluate(recordFrames)
    let mostAlive = 0
    const counting = setInterval(() => {
      void article
        .locator('iframe')
        .count()
        .then((count) => {
          mostAlive = Math.max(mostAlive, count)
        })
        .catch(() => {})
    }, 500)
    const length = await article.evaluate(({ scrollHeight }) => scrollHeight)
    await scroll(devtools, length)
    clearInterval(counting)
    const frames = await page.evaluate<number[]>('window.frameTimes')
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 })
    await page.waitForTimeout(3000)
    return {
      longestFrame: Math.max(...frames),
      slowShare: frames.filter((time) => time > slowFrame).length / frames.length,
      mostAlive,
      memoryBefore,
      memoryAfter: await held(),
    }
  } finally {
    await browser.close()
    await newsroom.close()
  }
}

if (process.argv[1]?.endsWith('embedScroll.ts')) measureEmbedScroll().then(console.log)
