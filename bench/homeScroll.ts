import './productionBuild'

import { setTimeout as pause } from 'node:timers/promises'
import sharp from 'sharp'
import { startNewsroom } from '../backend/server/startNewsroom'
import { openUnwatched, type UnwatchedPage } from './unwatched'

export const phone = { width: 390, height: 844 }
export const slowFrame = 50
/** The calmest one counts, so that a busy machine does not. */
const rounds = 3
/** A reader who wants to get down fast, in points per second. */
const speed = 2400

interface Frames {
  count: number
  /** Milliseconds. */
  longest: number
  /** How many took longer than `slowFrame`. */
  slow: number
}

interface HomeScroll {
  /** Points that the front page is long. */
  length: number
  /** Of a reader who has looked at the first screen for a while. */
  later: Frames
  /** Of one who rushes off with the first headline, while the page is still being made. */
  atOnce: Frames
  /** The largest part of the screen that was ever without any drawing, from 0 to 1: of the same two readers. */
  largestBlank: { later: number; atOnce: number }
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
  /** Each time in a new browser, as somebody who was here before. */
  async function visit<Result>(
    isMade: boolean,
    act: (page: UnwatchedPage, length: number) => Promise<Result>,
  ) {
    const page = await openUnwatched()
    try {
      await page.send('Emulation.setDeviceMetricsOverride', { ...phone, deviceScaleFactor: 1, mobile: true })
      await page.send('Emulation.setTouchEmulationEnabled', { enabled: true })
      await open(page, `${newsroom.origin}/robots.txt`)
      // Hints for new readers would lie over the page.
      await page.run("localStorage.setItem('kovarelo.coach_mark_express_coach_mark', 'true')")
      await page.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
      await open(page, `${newsroom.origin}/home`)
      return await act(page, await lengthOf(page, isMade))
    } finally {
      await page.close()
    }
  }
  const calmest = async (isMade: boolean) => {
    const results: (Frames & { length: number })[] = []
    for (let round = 0; round < rounds; round++)
      results.push(
        await visit(isMade, async (page, length) => {
          const way = () => scroll(page, length)
          // The browser draws on what it has while the page is being made, and that is what a reader sees.
          const frames = isMade ? await pageFrames(page, way) : await drawnFrames(page, way)
          // Frames come with the screen's beat, which is never quite even.
          const slow = frames.filter((time) => Math.round(time) > slowFrame).length
          return { length, count: frames.length, longest: Math.max(...frames), slow }
        }),
      )
    return results.reduce((best, result) => (result.slow < best.slow ? result : best))
  }
  // Looking costs frames, so it is done on a way of its own.
  const blank = (isMade: boolean) =>
    visit(isMade, (page, length) => watchForBlanks(page, () => scroll(page, length)))
  try {
    const later = await calmest(true)
    return {
      length: later.length,
      later,
      atOnce: await calmest(false),
      largestBlank: { later: await blank(true), atOnce: await blank(false) },
    }
  } finally {
    await newsroom.close()
  }
}

async function open(page: UnwatchedPage, address: string) {
  await page.send('Page.navigate', { url: address })
  while (!(await page.run(`location.href.startsWith(${JSON.stringify(address)})`))) await pause(50)
}

/** Rows are made while nothing else happens, and laid out once all are there: the page is ready when it stays as it is. */
async function lengthOf(page: UnwatchedPage, isMade: boolean): Promise<number> {
  const look = `(() => {
    const list = document.querySelector('[role=region][aria-label=Portada]')
    if (!list || !list.querySelector('[data-row] [role=heading]')) return []
    return [list.scrollHeight, document.getElementsByTagName('*').length]
  })()`
  for (let before = ''; ; await pause(isMade ? 2000 : 100)) {
    const state = await page.run<number[]>(look)
    if (state.length > 0 && (!isMade || String(state) === before)) return state[0]!
    before = String(state)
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

/** Milliseconds from one beat of the page to the next. */
export async function pageFrames(page: UnwatchedPage, act: () => Promise<void>): Promise<number[]> {
  await page.run(`${recordFrames};0`)
  await act()
  return page.run('window.frameTimes')
}

/** Milliseconds from one drawn picture to the next, whoever drew it. */
async function drawnFrames(page: UnwatchedPage, act: () => Promise<void>): Promise<number[]> {
  const drawnAt: number[] = []
  page.on<{ value: { name: string; ts: number }[] }>('Tracing.dataCollected', ({ value }) => {
    for (const { name, ts } of value) if (name === 'DrawFrame') drawnAt.push(ts / 1000)
  })
  const written = new Promise<void>((resolve) => page.on('Tracing.tracingComplete', () => resolve()))
  await page.send('Tracing.start', {
    categories: 'disabled-by-default-devtools.timeline.frame,devtools.timeline.frame',
  })
  await act()
  await page.send('Tracing.end')
  await written
  drawnAt.sort((one, other) => one - other)
  return drawnAt.slice(1).map((time, index) => time - drawnAt[index]!)
}

interface Way {
  x: number
  y: number
  yDistance: number
  speed: number
  gestureSourceType: 'mouse'
  preventFling: boolean
}

/** A hand on the page, whoever leads it. */
interface Hand {
  send(order: 'Input.synthesizeScrollGesture', way: Way): Promise<unknown>
}

export async function scroll(hand: Hand, length: number) {
  await hand.send('Input.synthesizeScrollGesture', {
    x: phone.width / 2,
    y: phone.height / 2,
    yDistance: -length,
    speed,
    // A browser without a window does not follow made-up fingers.
    gestureSourceType: 'mouse',
    preventFling: true,
  })
}

async function watchForBlanks(page: UnwatchedPage, move: () => Promise<void>): Promise<number> {
  const pictures: Buffer[] = []
  page.on<{ data: string; sessionId: number }>('Page.screencastFrame', ({ data, sessionId }) => {
    pictures.push(Buffer.from(data, 'base64'))
    void page.send('Page.screencastFrameAck', { sessionId })
  })
  await page.send('Page.startScreencast', { format: 'jpeg', quality: 50, maxWidth: 195 })
  await move()
  await page.send('Page.stopScreencast')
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
  measureHomeScroll({ app: process.argv[2] }).then(({ length, later, atOnce, largestBlank }) => {
    const told = ({ count, slow, longest }: Frames) =>
      `${slow} of ${count} frames over ${slowFrame} ms, the longest ${longest.toFixed(0)} ms`
    console.log(`front page        ${length} points`)
    console.log(`after a while     ${told(later)}`)
    console.log(`at once           ${told(atOnce)}`)
    const part = (blank: number) => `${(100 * blank).toFixed(0)} %`
    console.log(
      `largest blank     ${part(largestBlank.later)} of the screen, at once ${part(largestBlank.atOnce)}`,
    )
  })
}
