import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import { type AddressInfo, connect, createServer, type Socket } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { setTimeout as wait } from 'node:timers/promises'
import { type BrowserContext, type BrowserContextOptions, type Page, webkit } from 'playwright-core'
import { Line, type Untyped } from './Line'
import { miniBrowser } from './miniBrowser.mjs'
import { ownInput } from './ownInput'
import { allow, cutNetwork, orders } from './standIns'
import { until } from './until'

const screenSize = { width: 3200, height: 2400 }

/**
 * Safari's engine with Playwright's pages, by way of what Playwright has for the Safari of a phone. That can neither open
 * pages nor size them nor cut the network, and only pretends to click: all this is added here, by Playwright's inner names,
 * which another version may change. Downloads can't be had. Sound and films are GStreamer's, not Safari's: now and then they
 * stall, or take their page with them.
 */
export class WebKit {
  private readonly devices = new Set<BrowserContext>()

  contexts(): BrowserContext[] {
    return [...this.devices]
  }

  /** A browser process of its own, since all pages of one share what they keep. */
  async newContext(options: BrowserContextOptions): Promise<BrowserContext> {
    const { line, end } = await openBrowser()
    try {
      const { handle } = await line.ask('createBrowsingContext')
      const target = await until('its first page', () => [...line.pages][0])
      const browser = await webkit.connectOverCDP(wayTo(line, target))
      const context = browser.contexts()[0]!
      context.close = async () => {
        this.devices.delete(context)
        // A page that hangs would not say goodbye.
        await Promise.race([browser.close(), wait(2000)]).finally(end)
      }
      await complete(context, options, line, handle)
      this.devices.add(context)
      return context
    } catch (error) {
      await end()
      throw error
    }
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
    greetReturned(page)
    reachIntoFrames(page)
    // A window that a script closes would go on behind the others.
    page.delegate.closePage = async () => {
      handles.delete(handle)
      await line.ask('closeBrowsingContext', { handle })
    }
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
  line.onPage = (target) => {
    const page = join(target)
    others.set(target, page)
    // Some are gone before anybody asks for them.
    page.catch(() => {})
  }
  const [firstTarget] = line.pages
  line.onPageGone = (target) => browser._detachTab(target === firstTarget ? 'rdp-transport' : `${target}`)
  inner.doCreateNewPage = async () => {
    const page = first
    first = undefined
    if (page) return page
    const before = others.size
    await line.ask('createBrowsingContext', { presentationHint: 'Window' })
    return until('another page', () => others.size > before && [...others.values()].at(-1))
  }

  // Playwright would leave those that the page in sight isn't sent.
  inner.doClearCookies = async () => {
    const [page] = context.pages()
    if (!page.url().startsWith(baseURL)) await page.goto('/plain.html')
    await line.ask('deleteAllCookies', { browsingContextHandle: [...handles][0] })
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
  await context.addInitScript(tellReturn, returnedPage)
  if (typeof options.storageState === 'object') await remember(context.pages()[0], options.storageState)
}

/** What the reader's browser has kept of an earlier visit. */
async function remember(
  page: Page,
  { cookies, origins }: Exclude<BrowserContextOptions['storageState'], string | undefined>,
) {
  await page.goto('/plain.html')
  await page.context().addCookies(cookies)
  await page.evaluate(
    (items) => {
      for (const { name, value } of items) localStorage.setItem(name, value)
    },
    origins.flatMap(({ localStorage }) => localStorage),
  )
}

/** Its size and its reader's taste. */
async function dress(page: Untyped, options: BrowserContextOptions, line: Line, handle: string) {
  const { viewport, colorScheme, reducedMotion } = options
  const { delegate } = page
  delegate.updateEmulatedViewportSize = async () => {
    const { viewport: size } = page.emulatedSize()
    // The window under the pointer has the focus, and that rests in the middle of the screen.
    const origin = { x: screenSize.width / 2, y: screenSize.height / 2 }
    let [right, top] = [0, 0]
    await until(`a page of ${size.width} × ${size.height}`, async () => {
      // A window that is just filling the screen would forget what it was told once.
      const frame = { width: size.width + right, height: size.height + top }
      await line.ask('setWindowFrameOfBrowsingContext', { handle, origin, size: frame })
      const { result } = await delegate._session.send('Runtime.evaluate', {
        expression: '[innerWidth, innerHeight, outerWidth - innerWidth, outerHeight - innerHeight]',
        returnByValue: true,
      })
      const [width, height, ...bars] = result.value
      // All windows but the first have the browser's own bars.
      ;[right, top] = bars.map((length: number) => Math.max(0, length))
      return width === size.width && height === size.height
    })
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

/** A frame can be as high as what is in it: for Playwright all of that is in sight. */
function reachIntoFrames({ delegate }: Untyped) {
  const scroll = delegate.scrollRectIntoViewIfNeeded.bind(delegate)
  delegate.scrollRectIntoViewIfNeeded = async (handle: Untyped, rect: unknown) => {
    const result = await scroll(handle, rect)
    const frame = handle._frame
    if (result !== 'done' || !frame.parentFrame()) return result
    const top = await handle.evaluateInUtility(
      ([, node]: [unknown, Element]) => node.getBoundingClientRect().top,
    )
    const owner = await delegate.getFrameElement(frame)
    await owner.evaluateInUtility(([, element, top]: [unknown, HTMLElement, number]) => {
      const place = element.getBoundingClientRect().top + top
      if (place > innerHeight / 4 && place < (innerHeight * 3) / 4) return
      const { scrollMarginTop } = element.style
      element.style.scrollMarginTop = `${innerHeight / 2 - top}px`
      element.scrollIntoView({ behavior: 'instant' })
      element.style.scrollMarginTop = scrollMarginTop
    }, top)
    return result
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

const returnedPage = 'The browser had kept this page.'

/** Runs in each page. */
function tellReturn(words: string) {
  addEventListener('pageshow', ({ persisted }) => persisted && window === top && console.debug(words))
}

/** A page that the browser has kept for the way back is there at once: of its load and its scripts nobody is told. */
function greetReturned({ delegate, frameManager }: Untyped) {
  // It is asked for all the same, until it is found.
  const { _onLoadingFailed, _requestIdToRequest } = delegate
  delegate._onLoadingFailed = (session: Untyped, event: { requestId: string; canceled?: boolean }) => {
    const isPage = _requestIdToRequest.get(event.requestId)?.request._documentId !== undefined
    if (!(event.canceled && isPage)) _onLoadingFailed.call(delegate, session, event)
  }
  const greet = async () => {
    const session = delegate._session
    const { frameTree } = await session.send('Page.getResourceTree')
    // Nobody answers what was asked for before the page was found.
    frameManager.mainFrame()._currentDocument.request = undefined
    delegate._handleFrameTree(frameTree)
    await session.send('Runtime.disable')
    await session.send('Runtime.enable')
  }
  delegate._outerSession.on('Target.dispatchMessageFromTarget', ({ message }: { message: string }) => {
    // Its reader may go on, or the journey end, before it is found.
    if (message.includes(returnedPage) && message.includes('Console.messageAdded')) greet().catch(() => {})
  })
}

/** On a screen of its own. */
async function openBrowser() {
  if (!miniBrowser) throw new Error('WebKitGTK or Xvfb is missing')
  const screen = await openScreen()
  const profile = await mkdtemp(join(tmpdir(), 'webkit-'))
  // Windows that a journey opens have the browser's own bar, which is wider than a phone.
  await mkdir(join(profile, '.config/gtk-3.0'), { recursive: true })
  await writeFile(
    join(profile, '.config/gtk-3.0/gtk.css'),
    '* { font-size: 1px; min-width: 0; padding: 0; margin: 0; }',
  )
  const port = await freePort()
  const options = ['--automation', '--full-screen', '--enable-page-cache=true']
  const browser = spawn(miniBrowser, options, {
    // It begins processes of its own, which can be ended with it.
    detached: true,
    stdio: ['ignore', 'ignore', 'pipe'],
    env: {
      ...process.env,
      DISPLAY: screen.name,
      GDK_BACKEND: 'x11',
      LANGUAGE: 'es_CO:es',
      HOME: profile,
      XDG_RUNTIME_DIR: profile,
      DBUS_SESSION_BUS_ADDRESS: 'disabled:',
      NO_AT_BRIDGE: '1',
      LIBGL_ALWAYS_SOFTWARE: '1',
      // Where there is nothing to hear with, the sinks that look for it often take the page with them.
      GST_PLUGIN_FEATURE_RANK: 'fakeaudiosink:300',
      WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: '1',
      WEBKIT_INSPECTOR_SERVER: `127.0.0.1:${port}`,
    },
  })
  let said = ''
  browser.stderr.on('data', (text) => {
    said = `${said}${text}`.slice(-2000)
    // The journey only hears that its page has been closed.
    if (String(text).includes('WebProcess CRASHED')) console.error('WebKit’s page has crashed.')
  })
  browser.on('error', ({ message }) => {
    said += message
  })
  let isWanted = true
  browser.on('exit', (code, signal) => {
    if (isWanted) console.error(`WebKit ended by itself (${signal ?? code}): ${said}`)
  })
  let isRunning = true
  const ended = new Promise<void>((resolve) =>
    browser.on('close', () => {
      isRunning = false
      resolve()
    }),
  )
  const end = async () => {
    isWanted = false
    if (isRunning) process.kill(-browser.pid!, 'SIGKILL')
    await ended
    await screen.end()
    await rm(profile, { recursive: true, force: true, maxRetries: 5 })
  }
  try {
    const socket = await until('an answer', () => {
      if (!isRunning) throw new Error(`WebKit did not start: ${said}`)
      return connected(port)
    })
    return { line: await Line.open(socket), end }
  } catch (error) {
    await end()
    throw error
  }
}

/**
 * A screen that nobody sees. The shell holds it as long as its own input is open: should we be ended by force, the screen
 * goes, and with it the browser.
 */
async function openScreen() {
  const { width, height } = screenSize
  const hold = `Xvfb -displayfd 1 -screen 0 ${width}x${height}x24 -nolisten tcp & exec >&-; read _; kill $!; wait`
  const shell = spawn('sh', ['-c', hold])
  const complaint = text(shell.stderr)
  const ended = once(shell, 'exit')
  const end = async () => {
    shell.stdin.end()
    await ended
  }
  // Xvfb gives its number, and closes the pipe.
  const number = await text(shell.stdout)
  if (number) return { name: `:${number.trim()}`, end }
  await end()
  throw new Error(`WebKit has no screen: ${await complaint}`)
}

async function connected(port: number): Promise<Socket | undefined> {
  const socket = connect(port, '127.0.0.1')
  return once(socket, 'connect').then(
    () => socket,
    () => undefined,
  )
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
