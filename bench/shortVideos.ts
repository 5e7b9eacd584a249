import './productionBuild'

import { type CDPSession, chromium, type Page } from 'playwright-core'
import { startNewsroom } from '../backend/server/startNewsroom'

const phone = { width: 390, height: 844 }
const swipes = 20
const films = 60

interface ShortVideos {
  /** Milliseconds, over 20 swipes. */
  longestFrame: number
  /** Of the frames, from 0 to 1. */
  slowShare: number
  /** Megabytes that 50 more films have cost after the first ten. */
  growth: number
  /** The most players that there ever were at once. */
  players: number
}

/** Swipes through the short videos on a slow phone, each time as soon as the film before has begun. */
export async function measureShortVideos({ slowdown = 4 } = {}): Promise<ShortVideos> {
  const newsroom = await startNewsroom({ port: 0 })
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  try {
    const context = await browser.newContext({ viewport: phone, hasTouch: true, isMobile: true })
    const page = await context.newPage()
    const devtools = await context.newCDPSession(page)
    await showFilmsFrom(newsroom.origin.replace('localhost', '127.0.0.1'), page)
    await page.goto(`${newsroom.origin}/home-express`)
    // The app has fetched the code of its other screens.
    await page.waitForFunction(isAllThere, undefined, { timeout: 120_000 })
    // Once around, so that no picture has to be drawn by the newsroom while we measure.
    for (let film = 0; film < 12; film++) await swipe(page, devtools)

    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
    await page.evaluate(recordFrames)
    for (let film = 0; film < swipes; film++) await swipe(page, devtools)
    const frames = await page.evaluate<number[]>('window.frameTimes')
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 })

    let players = 0
    let before = 0
    for (let film = 0; film < films; film++) {
      if (film === 10) before = await heldBy(devtools)
      await swipe(page, devtools)
      players = Math.max(players, page.frames().length - 1)
    }
    return {
      longestFrame: Math.max(...frames),
      slowShare: frames.filter((time) => time > 50).length / frames.length,
      growth: (await heldBy(devtools)) - before,
      players,
    }
  } finally {
    await browser.close()
    await newsroom.close()
  }
}

/** As the platform's, films come from another site than the app, and so have a process of their own. */
async function showFilmsFrom(player: string, page: Page) {
  await page.route('**/index-*.js', async (route) => {
    const script = await route.fetch()
    const body = (await script.text()).replace(/(VIDEO_PLAYER: ?)(['"]).newsroom.\2/, `$1'${player}'`)
    await route.fulfill({ response: script, body })
  })
}

const isAllThere = `new Promise((tell) => {
  const before = document.scripts.length
  setTimeout(() => tell(document.scripts.length === before), 3000)
})`

async function swipe(page: Page, devtools: CDPSession) {
  await devtools.send('Input.synthesizeScrollGesture', {
    x: phone.width / 2,
    y: phone.height / 2,
    yDistance: -phone.height * 0.7,
    speed: 2400,
    gestureSourceType: 'mouse',
    preventFling: true,
  })
  // Plainly asked: to look for a button as a reader finds it would cost the page more than the swipe.
  await page.waitForFunction(`document.querySelector('[aria-label="Pausar"]')`)
}

async function heldBy(devtools: CDPSession): Promise<number> {
  await devtools.send('HeapProfiler.collectGarbage')
  return (await devtools.send('Runtime.getHeapUsage')).usedSize / 2 ** 20
}

/** Runs in the page, as it stands: a compiled function would miss its compiler's helpers there. */
const recordFrames = `
  let last = performance.now()
  window.frameTimes = []
  requestAnimationFrame(function next(now) {
    window.frameTimes.push(now - last)
    last = now
    requestAnimationFrame(next)
  })`

if (process.argv[1]?.endsWith('shortVideos.ts')) {
  measureShortVideos().then(({ longestFrame, slowShare, growth, players }) => {
    console.log(`longest frame     ${longestFrame.toFixed(0)} ms over ${swipes} swipes`)
    console.log(`frames over 50    ${(100 * slowShare).toFixed(1)} %`)
    console.log(`memory            ${growth.toFixed(1)} MB more after ${films} films than after 10`)
    console.log(`players at once   ${players}`)
  })
}
