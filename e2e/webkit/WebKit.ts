import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { globSync } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { type AddressInfo, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { type BrowserContext, type BrowserContextOptions, webkit } from 'playwright-core'
import { Line, type Untyped } from './Line'
import { ownInput } from './ownInput'
import { allow, cutNetwork, orders } from './standIns'

/** WebKitGTK's small browser, which has Safari's engine: the one that `WEBKIT` names, or the newest installed. */
export const miniBrowser =
  process.env.WEBKIT ??
  globSync(['/usr/lib/*/webkit*gtk-*/MiniBrowser', '/usr/libexec/webkit*gtk-*/MiniBrowser']).sort().at(-1)

/**
 * Safari's engine with Playwright's pages, by way of what Playwright has for the Safari of a phone. That can neither open
 * pages nor size them nor cut the network, and only pretends to click: all this is added here.
 */
export class WebKit {
  private readonly devices = new Set<BrowserContext>()

  contexts(): BrowserContext[] {
    return [...this.devices]
  }

  /** A browser process of its own, since all pages of one share what they keep. */
  async newContext(options: BrowserContextOptions): Promise<BrowserContext> {
    const { line, end } = await openBrowser()
    const { handle } = await line.ask('createBrowsingContext')
    const browser = await webkit.connectOverCDP(wayTo(line, [...line.pages][0]!))
    const context = browser.contexts()[0]!
    context.close = async () => {
      this.devices.delete(context)
      // A page that hangs would not say goodbye.
      await Promise.race([browser.close(), wait(2000)])
      await end()
    }
    this.devices.add(context)
    await complete(context, options, line, handle)
    return context
  }

  async close() {
    for (const context of this.contexts()) await context.close()
  }
}

/** Playwright's own side of something; what it lacks is put in there. */
const innerOf = (outer: Untyped) => outer._connection.toImpl(outer)

async function complete(context: Untyped, options: BrowserContextOptions, line: Line, firstHandle: string) {
  const inner = innerOf(context)
  const browser = innerOf(context.browser())
  const { baseURL = '', hasTouch, permissions } = options
  for (const side of [context, inner]) Object.assign(side._options, { baseURL, hasTouch })

  const handles = new Set<string>()
  const prepare = async (page: Untyped, handle: string) => {
    handles.add(handle)
    ownInput(page, line, handle)
    forgetLeftRequests(page)
    typeAddresses(page, line, handle)
    await dress(page, options, line, handle)
    return page
  }
  let first = await prepare(browser._firstTab().page._page, firstHandle)

  // Also those that a page opens by itself.
  const others = new Map<bigint, Promise<unknown>>()
  const join = async (target: bigint) => {
    await browser._attachTab(`${target}`, wayTo(line, target))
    const { contexts } = await line.ask('getBrowsingContexts')
    const { handle } = contexts.find((each: { handle: string }) => !handles.has(each.handle))
    return prepare(browser._tabs.get(`${target}`).page._page, handle)
  }
  line.onPage = (target) => others.set(target, join(target))
  line.onPageGone = (target) => browser._detachTab(`${target}`)
  inner.doCreateNewPage = async () => {
    const page = first
    first = undefined
    if (page) return page
    const before = others.size
    await line.ask('createBrowsingContext', { presentationHint: 'Window' })
    while (others.size === before) await wait(20)
    return [...others.values()].at(-1)
  }

  // Cookies can only be seen from a page of their site.
  const clearCookies = inner.doClearCookies.bind(inner)
  inner.doClearCookies = async () => {
    const [page] = context.pages()
    if (!page.url().startsWith(baseURL)) await page.goto('/plain.html')
    await clearCookies()
  }
  inner.doUpdateOffline = () => cutNetwork(context, inner._options.offline)
  context.newCDPSession = async (page: Untyped) => orders(page, innerOf(page).delegate)

  await context.addInitScript(tellSteps)
  const allowed = new Set(permissions)
  let place = options.geolocation
  context.grantPermissions = (more: string[]) => {
    for (const each of more) allowed.add(each)
    return allow(context, [...allowed], place)
  }
  context.setGeolocation = (next: typeof place) => {
    place = next
    return allow(context, [...allowed], place)
  }
  await allow(context, [...allowed], place)
}

/** Its size and its reader's taste. */
async function dress(page: Untyped, options: BrowserContextOptions, line: Line, handle: string) {
  const { viewport, colorScheme, reducedMotion } = options
  const { delegate } = page
  delegate.updateEmulatedViewportSize = async () => {
    const { viewport: size } = page.emulatedSize()
    await line.ask('setWindowFrameOfBrowsingContext', { handle, origin: { x: 0, y: 0 }, size })
    const expression = `innerWidth === ${size.width} && innerHeight === ${size.height}`
    for (let tries = 0; tries < 60; tries++) {
      const { result } = await delegate._session.send('Runtime.evaluate', { expression })
      if (result.value) return
      await wait(50)
    }
  }
  page._emulatedMedia = { ...page._emulatedMedia, colorScheme, reducedMotion }
  await delegate.updateEmulateMedia()
  page._setEmulatedSize({ viewport, screen: viewport })
  await delegate.updateEmulatedViewportSize()
}

/** Playwright waits to hear of a step back, and would hear only of those to another address. */
function tellSteps() {
  if (window !== top) return
  addEventListener('popstate', () => console.debug('__pw_same_document_navigation__', location.href))
}

/** What a page was still asking for when it was left counts as refused here, and as an error of the page. */
function forgetLeftRequests({ delegate }: Untyped) {
  const hear = delegate._onConsoleMessage.bind(delegate)
  delegate._onConsoleMessage = (event: { message: { text: string } }) => {
    if (!event.message.text.endsWith('due to access control checks.')) hear(event)
  }
}

/** As a reader does it: when a script leads on, the page that is left may be missing from the way back. */
function typeAddresses({ delegate }: Untyped, line: Line, handle: string) {
  delegate._navigateMainFrame = async (frame: { _id: string }, url: string) => {
    const isBegun = new Promise((resolve) =>
      delegate._pendingMainFrameLoaderResolvers.set(frame._id, resolve),
    )
    await line.ask('navigateBrowsingContext', { handle, url, pageLoadStrategy: 'None' })
    return { newDocumentId: await isBegun }
  }
}

async function openBrowser() {
  const profile = await mkdtemp(join(tmpdir(), 'webkit-'))
  const port = await freePort()
  // A page that comes back from the browser's memory no longer speaks with us.
  const options = ['--automation', '--full-screen', '--enable-page-cache=false']
  const browser = spawn(miniBrowser!, options, {
    stdio: 'ignore',
    env: {
      ...process.env,
      DISPLAY: await openScreen(),
      GDK_BACKEND: 'x11',
      LANGUAGE: 'es_CO:es',
      HOME: profile,
      XDG_RUNTIME_DIR: profile,
      DBUS_SESSION_BUS_ADDRESS: 'disabled:',
      NO_AT_BRIDGE: '1',
      LIBGL_ALWAYS_SOFTWARE: '1',
      WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: '1',
      WEBKIT_INSPECTOR_SERVER: `127.0.0.1:${port}`,
    },
  })
  const kill = () => browser.kill('SIGKILL')
  process.on('exit', kill)
  const line = await Line.open(port)
  const end = async () => {
    line.close()
    const ended = browser.exitCode === null && once(browser, 'exit')
    kill()
    await ended
    process.off('exit', kill)
    await rm(profile, { recursive: true, force: true, maxRetries: 5 })
  }
  return { line, end }
}

/** Nobody sees it, and it ends with its browser. */
async function openScreen() {
  const options = ['-displayfd', '1', '-terminate', '-screen', '0', '1600x1300x24', '-nolisten', 'tcp']
  const server = spawn('Xvfb', options, { stdio: ['ignore', 'pipe', 'ignore'] })
  const [number] = await once(server.stdout, 'data')
  return `:${String(number).trim()}`
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  server.close()
  return port
}

/** What Playwright needs to speak with a page. */
function wayTo(line: Line, page: bigint) {
  const asked = new Set<number>()
  const way = {
    onmessage: undefined as ((message: object) => void) | undefined,
    onclose: undefined as (() => void) | undefined,
    open: () =>
      line.listen(page, (message) => {
        // Some answers come twice.
        if (message.id === undefined || asked.delete(message.id)) way.onmessage?.(message)
      }),
    send(message: { id: number }) {
      asked.add(message.id)
      line.tell(page, message)
    },
    close: () => way.onclose?.(),
  }
  return way
}
