import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { Newsroom } from './Newsroom'
import { WebKit } from './webkit/WebKit'

export const phone = { width: 390, height: 844 }
export const tablet = { width: 834, height: 1112 }
export const tabletSideways = { width: 1112, height: 834 }

/** A newsroom process and a browser: what a journey needs. `const world = await World.create()`, then `close()`. */
export class World {
  private static readonly all = new Set<World>()
  readonly fault: Newsroom['fault']
  readonly heal: Newsroom['heal']
  readonly control: Newsroom['control']
  /** What the app's own scripts have failed at since the last journey, in any page. */
  private faults: string[] = []

  private constructor(
    private newsroom: Newsroom,
    private readonly browser: Browser | WebKit,
    private readonly viewport: typeof phone | null = phone,
  ) {
    this.fault = (fault) => this.newsroom.fault(fault)
    this.heal = () => this.newsroom.heal()
    this.control = (...order) => this.newsroom.control(...order)
    World.all.add(this)
  }

  /**
   * With so many `pixels` to a point the pages stand in a real window, as most readers have it: hardly anything in it is a
   * whole number of points high. That is Chromium's own; a played one is always whole.
   */
  static async create({ pixels }: { pixels?: number } = {}): Promise<World> {
    const newsroom = await Newsroom.open()
    if (process.env.BROWSER === 'webkit') return new World(newsroom, new WebKit())
    const window = pixels ? [`--force-device-scale-factor=${pixels}`, '--window-size=412,915'] : []
    const browser = await chromium.launch({
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', ...window],
    })
    return new World(newsroom, browser, pixels ? null : phone)
  }

  get origin() {
    return this.newsroom.origin
  }

  /** Opens the app on a device of its own. Only a `newReader` is shown around. */
  async open(
    path = '/',
    { newReader = false, ...device }: BrowserContextOptions & { newReader?: boolean } = {},
  ): Promise<Page> {
    const context = await this.browser.newContext({
      baseURL: this.origin,
      viewport: this.viewport,
      hasTouch: true,
      locale: 'es-CO',
      ...device,
    })
    // A busy machine takes its time.
    context.setDefaultTimeout(60_000)
    context.on('weberror', (event) => {
      const { stack = '' } = event.error()
      if (stack.includes('/_expo/')) this.faults.push(stack)
    })
    if (!newReader) await context.addInitScript(knowHints)
    const page = await context.newPage()
    await page.goto(path)
    return page
  }

  /**
   * The next journey finds nothing of this one: no pages, whose films would slow it down, and no faults. Fails where the app
   * did and nobody has looked: a link that throws may still lead on, to a page that is loaded anew.
   */
  static async endJourney(hasFailed: boolean) {
    const faults: string[] = []
    for (const world of World.all) {
      faults.push(...world.faults)
      world.faults = []
      for (const context of world.browser.contexts()) {
        // An answer that a journey was still changing has nobody to go to.
        for (const place of [context, ...context.pages()])
          await place.unrouteAll({ behavior: 'ignoreErrors' })
        await context.close()
      }
      if (hasFailed) {
        // Its readers may have anything by now, and the second try begins with the same ones.
        await world.newsroom.close()
        world.newsroom = await Newsroom.open()
      } else await world.newsroom.restore()
    }
    if (faults.length > 0 && !hasFailed) throw new Error(`The app failed at something:\n${faults.join('\n')}`)
  }

  async close() {
    World.all.delete(this)
    await this.browser.close()
    await this.newsroom.close()
  }
}

/** The session ends between two visits. An open page could hear of it first, or be given the cookie back. */
export async function loseSession(page: Page) {
  const address = page.url()
  await page.goto('about:blank')
  await page.context().clearCookies()
  // What the page says of it goes after a moment, and may not outlast a picture that comes late.
  await page.goto(address, { waitUntil: 'commit' })
}

/** As the device remembers the hints that its reader has seen. */
export function knowHints() {
  // Frames of strangers and empty pages may have no storage.
  if (window !== top || origin === 'null') return
  for (const hint of ['express_coach_mark', 'personalization_list_coach_mark_v2'])
    localStorage.setItem(`kovarelo.coach_mark_${hint}`, 'true')
}

/** Browsers may answer from what they kept for up to a minute; from here on this one asks the newsroom each time. */
export async function askAnew(page: Page) {
  const browser = await page.context().newCDPSession(page)
  await browser.send('Network.enable')
  await browser.send('Network.setCacheDisabled', { cacheDisabled: true })
}
