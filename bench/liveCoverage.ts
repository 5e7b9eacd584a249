import './productionBuild'

import { setTimeout as pause } from 'node:timers/promises'
import { specialIds } from '../backend/content/specials'
import { startNewsroom } from '../backend/server/startNewsroom'
import { phone } from './homeScroll'
import { openUnwatched } from './unwatched'

const entryCount = 800
/** Has no room on a phone, so that each heading must be made smaller. */
const longWord = '#ParoNacionalCamionero2026EnColombia'
/** The calmest one counts, so that a busy machine does not. */
const rounds = 3

interface Metrics {
  metrics: { name: string; value: number }[]
}

/** An article with a night of running coverage, opened on a phone. */
export async function measureLiveCoverage() {
  const newsroom = await startNewsroom({ port: 0 })
  try {
    const feed = `/servicios/feeds/articulo/${specialIds.liveCoverage}`
    const story = await (await fetch(newsroom.origin + feed)).json()
    const coverage = story.data.content.find(({ type }: { type: string }) => type === 'mam')
    const [entry] = coverage.content
    coverage.content = Array.from({ length: entryCount }, (_, index) => ({
      ...entry,
      title: `${index} ${longWord}`,
      links: {},
    }))
    const ordered = await fetch(`${newsroom.origin}/_newsroom/faults`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ path: feed, body: JSON.stringify(story) }),
    })
    if (!ordered.ok) throw new Error(await ordered.text())
    const visits: Awaited<ReturnType<typeof open>>[] = []
    const address = `${newsroom.origin}/home/article-detail/${specialIds.liveCoverage}`
    for (let round = 0; round < rounds; round++) visits.push(await open(address))
    return visits.reduce((best, visit) => (visit.layout < best.layout ? visit : best))
  } finally {
    await newsroom.close()
  }
}

async function open(url: string) {
  const page = await openUnwatched()
  try {
    await page.send('Emulation.setDeviceMetricsOverride', { ...phone, deviceScaleFactor: 1, mobile: true })
    await page.send('Performance.enable')
    await page.send('Page.enable')
    await page.send('Page.addScriptToEvaluateOnNewDocument', { source: watchStandstills })
    await page.send('Page.navigate', { url })
    while ((await page.run<number>(`document.querySelectorAll('[aria-label^=Actual]').length`)) < entryCount)
      await pause(500)
    // Each row is laid out in a quiet moment of its own.
    await pause(4000)
    const { metrics } = await page.send<Metrics>('Performance.getMetrics')
    const spent = (what: string) => 1000 * metrics.find(({ name }) => name === what)!.value
    return {
      /** Milliseconds, of the whole page. */
      layout: spent('LayoutDuration') + spent('RecalcStyleDuration'),
      /** Milliseconds in which the page answered nobody. */
      longestStandstill: await page.run<number>('window.longestStandstill'),
    }
  } finally {
    await page.close()
  }
}

/** Runs in the page, as it stands. */
const watchStandstills = `
  window.longestStandstill = 0
  new PerformanceObserver((tasks) => {
    for (const { duration } of tasks.getEntries())
      window.longestStandstill = Math.max(window.longestStandstill, duration)
  }).observe({ type: 'longtask', buffered: true })`

if (process.argv[1]?.endsWith('liveCoverage.ts')) measureLiveCoverage().then(console.log)
