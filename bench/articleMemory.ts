import './productionBuild'

import { chromium } from 'playwright-core'
import { startNewsroom } from '../backend/server/startNewsroom'

/** Megabytes that the app holds after 10 and after 100 articles were opened and closed again. */
export async function measureArticleMemory() {
  const newsroom = await startNewsroom({ port: 0 })
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  try {
    const feed = await fetch(`${newsroom.origin}/servicios/feeds/home`)
    const ids = [
      ...new Set([...(await feed.text()).matchAll(/"id":(35\d{5}),"type":"article"/g)].map(([, id]) => id)),
    ]
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
    const page = await context.newPage()
    const devtools = await context.newCDPSession(page)
    await page.goto(`${newsroom.origin}/home?diagnostics`)
    // An app that only begins has an address of its own in mind.
    await page.getByRole('region', { name: 'Portada' }).getByRole('link').first().waitFor()
    const heldAfter = async (from: number, to: number) => {
      for (let index = from; index < to; index++) {
        await page.evaluate(`kovarelo.router.push('/home/article-detail/${ids[index % ids.length]}')`)
        await page.waitForTimeout(60)
        await page.evaluate('kovarelo.router.back()')
        await page.waitForTimeout(20)
      }
      await devtools.send('HeapProfiler.collectGarbage')
      return (await devtools.send('Runtime.getHeapUsage')).usedSize / 2 ** 20
    }
    const after10 = await heldAfter(0, 10)
    const after100 = await heldAfter(10, 100)
    return { after10, after100 }
  } finally {
    await browser.close()
    await newsroom.close()
  }
}
