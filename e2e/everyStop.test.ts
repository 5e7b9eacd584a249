import type { Page, Request } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Route, routes } from '@/navigation/routes'
import { openRoute, signIn } from './openRoute'
import { beginAt, lookAtStop, type Stop } from './stops'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** Longer than a strip waits before it moves by itself. */
const pause = 160
/** The front page has some three hundred. */
const most = 500
/** Further down a page the same kinds of stops come again: there only their places are looked at. */
const lookedAt = 60

const withoutRings =
  'html.ringless *, html.ringless *::after { outline: none !important; box-shadow: none !important }'

/** Without the ring the page looks different. */
async function hasRing(page: Page, { around }: Stop): Promise<boolean> {
  const look = () => page.screenshot({ clip: around, animations: 'disabled' })
  const ringed = await look()
  await page.evaluate('document.documentElement.classList.add("ringless")')
  const bare = await look()
  await page.evaluate('document.documentElement.classList.remove("ringless")')
  return !ringed.equals(bare)
}

/**
 * Gives the way to wait until all has come that the page has asked for. Keys that come faster than any reader's would get
 * ahead of it, and what comes then pushes the stop that they have reached out of sight.
 */
function followAnswers(page: Page): () => Promise<void> {
  const awaited = new Set<Request>()
  page.on('request', (request) => {
    const isOwn =
      /^(?:script|fetch|xhr)$/.test(request.resourceType()) && request.frame() === page.mainFrame()
    if (isOwn) awaited.add(request)
  })
  // Some are never read to their end: the first sight of a page is left where it comes after the page itself.
  page.on('response', (answer) => awaited.delete(answer.request()))
  page.on('requestfailed', (request) => awaited.delete(request))
  return async () => {
    while (awaited.size > 0) await page.waitForTimeout(50)
  }
}

/** Through the whole page and out of it; the faults on the way. */
async function pass(
  page: Page,
  key: 'Tab' | 'Shift+Tab',
  allHasCome: () => Promise<void>,
): Promise<string[]> {
  const faults: string[] = []
  await page.evaluate(beginAt, key === 'Tab' ? 'start' : 'end')
  for (let stops = 0; stops < most; stops++) {
    await allHasCome()
    await page.keyboard.press(key)
    await page.waitForTimeout(pause)
    const stop = await page.evaluate(lookAtStop)
    if (!stop) return stops > 0 ? faults : [`${key}: nothing to stop at`]
    if (stop === 'frame') continue
    if (key === 'Tab' && stops < lookedAt && !(await hasRing(page, stop))) stop.faults.push('shows no ring')
    faults.push(...stop.faults.map((fault) => `${key}: ${stop.name} ${fault}`))
    if (stop.faults.includes('comes a second time')) return faults
  }
  return [...faults, `${key}: no way out`]
}

/** What guests are asked to sign in for. */
const isForMembers = ({ for: seenBy, isClub, isAssistant, path }: Route) =>
  seenBy === 'readers' || isClub === true || isAssistant === true || path.startsWith('/playlist')

test.each(['guests', 'readers'])(
  'Tab leads %s through every screen and out again, and so does Shift+Tab, with the focus always in sight',
  async (whom) => {
    const first = await world.open('/login')
    if (whom === 'readers') await signIn(first)
    // Safari tells only of cookies that the page in sight is sent, and the session's belongs to this path.
    await first.goto('/session/')
    const storageState = await first.context().storageState()
    if (whom === 'readers') expect(storageState.cookies.map(({ name }) => name)).toContain('kovarelo_session')
    // The splash goes by without anybody's help.
    const left = routes.filter(
      (route) => route.name !== 'splash' && isForMembers(route) === (whom === 'readers'),
    )
    // The longest way first.
    left.sort((one, other) => Number(other.name === 'home') - Number(one.name === 'home'))
    const found: Record<string, string[]> = {}
    const passed = new Set<string>()
    const walk = async () => {
      // In a window of its own: a browser is slow to move what nobody sees.
      const page = await world.open('/login', { storageState })
      const allHasCome = followAnswers(page)
      for (let route = left.shift(); route; route = left.shift()) {
        await openRoute(page, route, world.origin)
        await page.locator('[role="main"]:visible').first().waitFor()
        await page.locator('#root :is(a, button, input, [tabindex="0"]):visible').first().waitFor()
        await allHasCome()
        await page.waitForTimeout(2000)
        // Films lose the bar below them after some seconds: a key that is just on its way there would reach nothing.
        if (route.name === 'board-videos-player')
          await page.locator('#bottom-bar:visible').waitFor({ state: 'detached' })
        // Some lead on to a screen that was there already.
        if (passed.has(page.url())) continue
        passed.add(page.url())
        await page.addStyleTag({ content: withoutRings })
        const faults = [
          ...(await pass(page, 'Tab', allHasCome)),
          ...(await pass(page, 'Shift+Tab', allHasCome)),
        ]
        if (faults.length > 0) found[route.name] = faults
      }
    }
    await Promise.all([walk(), walk(), walk(), walk(), walk()])
    expect(found).toEqual({})
  },
  // Some hundred pages, key by key: no machine is quick at that.
  1_500_000,
)
