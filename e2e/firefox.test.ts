import { setTimeout as wait } from 'node:timers/promises'
import { afterAll, beforeAll, describe, expect, test } from 'vitest'
import { FirefoxPage, firefox } from './Firefox'
import { Newsroom } from './Newsroom'
import { beginAt, lookAtStop } from './stops'
import { knowHints, phone } from './world'

const [tab, up, down] = ['\uE004', '\uE013', '\uE015'] as const

/** Leads through a list, screen by screen, and tells where nothing was to be seen. Runs in the page. */
async function scrollToEnd() {
  const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))
  const lists = () =>
    [...document.querySelectorAll<HTMLElement>('[role="region"][tabindex="0"]')].filter(
      (list) => list.checkVisibility({ visibilityProperty: true }) && list.scrollHeight > list.clientHeight,
    )
  for (let tries = 0; lists().length === 0 && tries < 300; tries++) await pause(100)
  const list = lists()[0]!
  const { left, top, width, height } = list.getBoundingClientRect()
  const blank: number[] = []
  let screens = 0
  for (let before = -1; list.scrollTop !== before; screens++) {
    before = list.scrollTop
    // A row without a picture or a word under any of these points wasn't drawn.
    const points = [0.15, 0.3, 0.45, 0.6, 0.75, 0.9].flatMap((down) =>
      [0.12, 0.3, 0.5, 0.7, 0.88].map((across) => [left + width * across, top + height * down] as const),
    )
    const isSeen = () =>
      points.some(([x, y]) => {
        const found = document.elementFromPoint(x, y)
        return found !== null && found !== list && !found.matches('[data-row]') && list.contains(found)
      })
    await pause(80)
    // A busy machine draws later.
    for (let tries = 0; !isSeen() && tries < 50; tries++) await pause(80)
    if (!isSeen()) blank.push(Math.round(before))
    list.scrollTop += height * 0.8
  }
  return { screens, blank, place: list.scrollTop }
}

describe.skipIf(!firefox)('in Firefox', () => {
  let newsroom: Newsroom
  let page: FirefoxPage
  beforeAll(async () => {
    newsroom = await Newsroom.open()
    page = await FirefoxPage.open(`${newsroom.origin}/home`, phone)
    await page.evaluate(knowHints)
  })
  afterAll(async () => {
    await page?.close()
    await newsroom.close()
  })

  test.each(['/home', '/home/article-detail/3500001'])('%s can be read to its end', async (path) => {
    await page.goto(newsroom.origin + path)
    const { screens, blank, place } = await page.evaluate(scrollToEnd)
    expect(screens).toBeGreaterThan(3)
    expect(place).toBeGreaterThan(2000)
    expect(blank).toEqual([])
  })

  test('a keyboard stops only at what has a name, and all of it is seen', async () => {
    await page.goto(`${newsroom.origin}/home`)
    await expect.poll(() => page.evaluate(() => document.querySelectorAll('[data-row] a').length)).not.toBe(0)
    // Keys are heard right after the first page stands.
    await wait(1000)
    await page.evaluate(`() => (${beginAt})('start')`)
    const faults: string[] = []
    for (let stops = 0; stops < 40; stops++) {
      await page.press(tab)
      await wait(200)
      const stop = await page.evaluate(lookAtStop)
      if (stop && stop !== 'frame') faults.push(...stop.faults.map((fault) => `${stop.name} ${fault}`))
    }
    expect(faults).toEqual([])
  })

  test('in an enlarged window each key turns one of the short videos', async () => {
    const enlarged = await FirefoxPage.open(`${newsroom.origin}/home-express`, phone, { enlarged: 1.1 })
    /** Which one is in sight, if a finger there would meet it. */
    const inSight = () =>
      enlarged.evaluate(() => {
        const room = document.querySelector('.pager')
        const { left = 0, top = 0, width = 0, height = 1 } = room?.getBoundingClientRect() ?? {}
        const met = document.elementFromPoint(left + width / 2, top + height / 2)
        return room?.contains(met) && !met?.closest('[inert]')
          ? Math.round(room.scrollTop / height) - 1000
          : NaN
      })
    try {
      await expect.poll(inSight).toBe(0)
      await enlarged.evaluate(() => document.querySelector<HTMLElement>('.pager')?.focus())
      for (const [key, place] of [
        [down, 1],
        [down, 2],
        [up, 1],
      ] as const) {
        await enlarged.press(key)
        await expect.poll(inSight).toBe(place)
        await wait(500)
      }
    } finally {
      await enlarged.close()
    }
  })

  test('an article opens for readers who block all cookies', async () => {
    const address = `${newsroom.origin}/home/article-detail/3500001`
    const strict = await FirefoxPage.open(address, phone, { blocksCookies: true })
    const headlines = () =>
      strict.evaluate(() => [...document.querySelectorAll('#root h1')].map((each) => each.textContent))
    await expect
      .poll(headlines)
      .toContainEqual(expect.stringContaining('acueductos'))
      .finally(() => strict.close())
  })
})
