import './productionBuild'

import { type CDPSession, chromium, type Page } from 'playwright-core'
import sharp from 'sharp'
import { startNewsroom } from '../backend/server/startNewsroom'

export const phone = { width: 390, height: 844 }
export const slowFrame = 50
/** The calmest one counts, so that a busy machine does not. */
const rounds = 2
/** A reader who wants to get down fast, in points per second. */
const speed = 2400

interface HomeScroll {
  /** Points that the front page is long. */
  length: number
  frames: number
  /** Milliseconds. */
  longestFrame: number
  /** From 0 to 1. */
  slowShare: number
  /** The largest part of the screen that was ever without any drawing, from 0 to 1. */
  largestBlank: number
}

interface HomeScrollOptions {
  /** Folder of the built app; the project's own when left out. */
  app?: string
  /** How many times slower than this machine the reader's phone is. */
  slowdown?: number
}

/** Scrolls the whole front page from top to bottom, on a slow phone. */
export async function measureHomeScroll({ app, slowdown = 4 }: HomeScrollOptions = {}): Promise<HomeScroll> {
  const newsroom = await startNewsroom({ port: 0, app })
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
  try {
    const context = await browser.newContext({ viewport: phone, hasTouch: true, isMobile: true })
    // Hints for new readers would lie over the page.
    await context.addInitScript("localStorage.setItem('kovarelo.coach_mark_express_coach_mark', 'true')")
    const page = await context.newPage()
    const devtools = await context.newCDPSession(page)
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
    const results: HomeScroll[] = []
    for (let round = 0; round < rounds; round++)
      results.push(await scrollOnce(page, devtools, newsroom.origin))
    const calmest = results.reduce((best, result) => (result.slowShare < best.slowShare ? result : best))
    return { ...calmest, largestBlank: Math.min(...results.map(({ largestBlank }) => largestBlank)) }
  } finally {
    await browser.close()
    await newsroom.close()
  }
}

async function scrollOnce(page: Page, devtools: CDPSession, origin: string): Promise<HomeScroll> {
  const length = await openFrontPage(page, origin)
  await page.evaluate(recordFrames)
  await scroll(devtools, length)
  const frames = await page.evaluate<number[]>('window.frameTimes')

  // Looking costs frames, so it is done on a way of its own, on a page that was not scrolled yet.
  await openFrontPage(page, origin)
  return {
    length,
    frames: frames.length,
    longestFrame: Math.max(...frames),
    slowShare: frames.filter((time) => time > slowFrame).length / frames.length,
    largestBlank: await watchForBlanks(devtools, () => scroll(devtools, length)),
  }
}

async function openFrontPage(page: Page, origin: string): Promise<number> {
  await page.goto(`${origin}/home`)
  const list = page.getByRole('region', { name: 'Portada' })
  await list.waitFor()
  // Rows are added while nothing else happens: the page is ready once it stops growing.
  for (let length = 0; ; await page.waitForTimeout(1500)) {
    const next = await list.evaluate(({ scrollHeight }) => scrollHeight)
    if (next === length) return length
    length = next
  }
}

/** Runs in the page, as it stands: a compiled function would miss its compiler's helpers there. */
export const recordFrames = `
  let last = performance.now()
  window.frameTimes = []
  requestAnimationFrame(function next(now) {
    window.frameTimes.push(now - last)
    last = now
    requestAnimationFrame(next)
  })`

export async function scroll(devtools: CDPSession, length: number) {
  await devtools.send('Input.synthesizeScrollGesture', {
    x: phone.width / 2,
    y: phone.height / 2,
    yDistance: -length,
    speed,
    // A browser without a window does not follow made-up fingers.
    gestureSourceType: 'mouse',
    preventFling: true,
  })
}

async function watchForBlanks(devtools: CDPSession, move: () => Promise<void>): Promise<number> {
  const pictures: Buffer[] = []
  devtools.on('Page.screencastFrame', ({ data, sessionId }) => {
    pictures.push(Buffer.from(data, 'base64'))
    void devtools.send('Page.screencastFrameAck', { sessionId })
  })
  await devtools.send('Page.startScreencast', { format: 'jpeg', quality: 50, maxWidth: 195 })
  await move()
  await devtools.send('Page.stopScreencast')
  const blanks = await Promise.all(pictures.map(blankPart))
  return Math.max(0, ...blanks)
}

/** The tallest band of a picture in which every line has one colour. */
async function blankPart(picture: Buffer): Promise<number> {
  const { data, info } = await sharp(picture).greyscale().raw().toBuffer({ resolveWithObject: true })
  const tolerance = 12
  let tallest = 0
  let height = 0
  for (let row = 0; row < info.height; row++) {
    const line = data.subarray(row * info.width, (row + 1) * info.width)
    height = Math.max(...line) - Math.min(...line) <= tolerance ? height + 1 : 0
    tallest = Math.max(tallest, height)
  }
  return tallest / info.height
}

if (process.argv[1]?.endsWith('homeScroll.ts')) {
  measureHomeScroll({ app: process.argv[2] }).then(
    ({ length, frames, longestFrame, slowShare, largestBlank }) => {
      console.log(`front page        ${length} points, ${frames} frames`)
      console.log(`longest frame     ${longestFrame.toFixed(0)} ms`)
      console.log(`frames over ${slowFrame}    ${(100 * slowShare).toFixed(1)} %`)
      console.log(`largest blank     ${(100 * largestBlank).toFixed(0)} % of the screen`)
    },
  )
}
