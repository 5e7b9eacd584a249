import './productionBuild'

import { setTimeout as pause } from 'node:timers/promises'
import { startNewsroom } from '../backend/server/startNewsroom'
import { pageFrames, phone, scroll, slowFrame } from './homeScroll'
import { openUnwatched, type UnwatchedPage } from './unwatched'

const manyEmbeds = 3599996
/** The calmest one counts, so that a busy machine does not. */
const rounds = 3

/** An article with twenty posts, charts and films of others, read from top to bottom on a slow phone. */
export async function measureEmbedScroll({ slowdown = 4 } = {}) {
  const newsroom = await startNewsroom({ port: 0 })
  try {
    const visits: Awaited<ReturnType<typeof read>>[] = []
    for (let round = 0; round < rounds; round++) visits.push(await read(newsroom.origin, slowdown))
    return visits.reduce((best, visit) => (visit.slowShare < best.slowShare ? visit : best))
  } finally {
    await newsroom.close()
  }
}

async function read(origin: string, slowdown: number) {
  const page = await openUnwatched()
  try {
    await page.send('Emulation.setDeviceMetricsOverride', { ...phone, deviceScaleFactor: 1, mobile: true })
    await page.send('Emulation.setTouchEmulationEnabled', { enabled: true })
    await page.send('Page.navigate', { url: `${origin}/home/article-detail/${manyEmbeds}` })
    while (!(await page.run(`document.body?.textContent.includes('THE TRUST PROJECT')`))) await pause(100)
    await pause(3000)
    const memoryBefore = await held(page)

    await page.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
    await page.run(`${watchFrames};0`)
    const frames = await pageFrames(page, async () =>
      scroll(page, await page.run<number>(`${article}.scrollHeight`)),
    )
    const mostAlive = await page.run<number>('window.mostAlive')
    await page.send('Emulation.setCPUThrottlingRate', { rate: 1 })
    await pause(3000)
    return {
      longestFrame: Math.max(...frames),
      slowShare: frames.filter((time) => time > slowFrame).length / frames.length,
      mostAlive,
      memoryBefore,
      memoryAfter: await held(page),
    }
  } finally {
    await page.close()
  }
}

/** Megabytes. */
async function held(page: UnwatchedPage): Promise<number> {
  await page.send('HeapProfiler.collectGarbage')
  return (await page.send<{ usedSize: number }>('Runtime.getHeapUsage')).usedSize / 2 ** 20
}

/** The article's own list. Both run in the page, as they stand. */
const article = `document.querySelector('[role=region]:has([role=heading][aria-level="1"], h1)')`
const watchFrames = `
  window.mostAlive = 0
  setInterval(() => {
    window.mostAlive = Math.max(window.mostAlive, ${article}.querySelectorAll('iframe').length)
  }, 500)`

if (process.argv[1]?.endsWith('embedScroll.ts')) measureEmbedScroll().then(console.log)
