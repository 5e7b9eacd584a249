import { type ChildProcess, spawn } from 'node:child_process'
import { fileURLToPath } from 'node:url'
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'

export const phone = { width: 390, height: 844 }
export const tablet = { width: 834, height: 1112 }
export const tabletSideways = { width: 1112, height: 834 }

const root = fileURLToPath(new URL('..', import.meta.url))

interface Fault {
  path: string
  delayMs?: number
  status?: number
  body?: string
  drop?: boolean
  times?: number
}

/** A newsroom process and a browser: what a journey needs. `const world = await World.create()`, then `close()`. */
export class World {
  private constructor(
    readonly origin: string,
    private readonly newsroom: ChildProcess,
    private readonly browser: Browser,
  ) {}

  static async create(): Promise<World> {
    const newsroom = spawn('node', ['--import', 'tsx', 'backend/main.ts'], {
      cwd: root,
      env: { ...process.env, PORT: '0', STORE: ':memory:' },
    })
    const origin = await new Promise<string>((resolve, reject) => {
      let said = ''
      newsroom.stdout.on('data', (text) => {
        said += text
        const address = /http:\/\/localhost:\d+/.exec(said)
        if (address) resolve(address[0])
      })
      newsroom.stderr.on('data', (text) => (said += text))
      newsroom.on('exit', () => reject(new Error(`The newsroom ended: ${said}`)))
    })
    const browser = await chromium.launch({
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    })
    return new World(origin, newsroom, browser)
  }

  /** Opens the app as a new reader on a device of their own. */
  async open(path = '/', device: BrowserContextOptions = {}): Promise<Page> {
    const context = await this.browser.newContext({
      baseURL: this.origin,
      viewport: phone,
      hasTouch: true,
      locale: 'es-CO',
      ...device,
    })
    const page = await context.newPage()
    await page.goto(path)
    return page
  }

  /** Lets the newsroom be slow, fail or send damaged answers at an address. */
  async fault(fault: Fault) {
    await this.control('POST', 'faults', fault)
  }

  async heal() {
    await this.control('DELETE', 'faults')
  }

  async control(method: string, desk: string, body?: unknown): Promise<Response> {
    const response = await fetch(`${this.origin}/_newsroom/${desk}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    if (!response.ok) throw new Error(`${method} ${desk}: ${response.status} ${await response.text()}`)
    return response
  }

  async close() {
    await this.browser.close()
    this.newsroom.kill()
  }
}
