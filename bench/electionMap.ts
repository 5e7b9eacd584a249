import './productionBuild'

import { type CDPSession, chromium, type Page } from 'playwright-core'
import { startNewsroom } from '../backend/server/startNewsroom'
import { phone, recordFrames } from './homeScroll'

/** A frame that took the time of two. */
const late = 25

interface MapFrames {
  /** Milliseconds. */
  longestFrame: number
  /** From 0 to 1. */
  lateShare: number
  /** Milliseconds of the page's main thread in the middle one and in one of twenty. A busy machine hardly changes them. */
  usual: number
  dear: number
}

type Finger = { x: number; y: number }

/** The map of the results under a reader's fingers, on a slow phone. */
export async function measureElectionMap({ slowdown = 4 } = {}): Promise<Record<string, MapFrames>> {
  const newsroom = await startNewsroom({ port: 0 })
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  try {
    const context = await browser.newContext({ viewport: phone, hasTouch: true, isMobile: true })
    const page = await context.newPage()
    const devtools = await context.newCDPSession(page)
    await page.goto(`${newsroom.origin}/home-interactive-map`)
    await page.getByRole('region', { name: /^Mapa de Colombia/ }).waitFor()
    await page.waitForTimeout(3000)
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
    // There and back again, and farther than the map is painted beyond its edges.
    const wave = (part: number) => Math.sin(part * 6 * Math.PI)
    return {
      dragged: await watch(page, devtools, (part) => [
        { x: 195 + 120 * wave(part), y: 440 + 260 * wave(part) },
      ]),
      pinched: await watch(page, devtools, (part) => {
        const reach = 50 + 45 * (1 + wave(part))
        return [
          { x: 195 - reach, y: 460 - reach },
          { x: 195 + reach, y: 460 + reach },
        ]
      }),
    }
  } finally {
    await browser.close()
    await newsroom.close()
  }
}

async function watch(
  page: Page,
  devtools: CDPSession,
  fingersAt: (part: number) => Finger[],
): Promise<MapFrames> {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Finger[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', fingersAt(0))
  await page.evaluate(recordFrames)
  await page.evaluate(recordWork)
  const [start, time] = [performance.now(), 5000]
  for (let part = 0; part < 1; part = (performance.now() - start) / time)
    await touch('touchMove', fingersAt(part))
  const frames = await page.evaluate<number[]>('window.frameTimes')
  const work = (await page.evaluate<number[]>('window.frameWork')).sort((one, other) => one - other)
  await touch('touchEnd', [])
  await page.waitForTimeout(1000)
  return {
    longestFrame: Math.max(...frames),
    lateShare: frames.filter((frame) => frame > late).length / frames.length,
    usual: work[Math.floor(work.length / 2)]!,
    dear: work[Math.floor(work.length * 0.95)]!,
  }
}

/** From the beginning of a frame until the page has nothing more to do for it. Runs in the page, as it stands. */
const recordWork = `
  window.frameWork = []
  const done = new MessageChannel()
  let begun = 0
  done.port1.onmessage = () => window.frameWork.push(performance.now() - begun)
  requestAnimationFrame(function next(now) {
    begun = now
    done.port2.postMessage(0)
    requestAnimationFrame(next)
  })`

if (process.argv[1]?.endsWith('electionMap.ts')) measureElectionMap().then(console.log)
