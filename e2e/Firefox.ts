import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { delimiter, join } from 'node:path'

const names = ['firefox-esr', 'firefox']

/** The Firefox that `FIREFOX` names, or the first on the PATH. Journeys in it are left out where there is none. */
export const firefox =
  process.env.FIREFOX ??
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => names.map((name) => join(folder, name)))
    .find(existsSync)

interface Answer {
  id?: number
  result?: Record<string, unknown>
  error?: string
  message?: string
}

/** One page in a Firefox of its own, led by the protocol that all browsers share. */
export class FirefoxPage {
  private count = 0
  private readonly waiting = new Map<number, (answer: Answer) => void>()
  private context = ''

  private constructor(
    private readonly process: ChildProcess,
    private readonly profile: string,
    private readonly socket: WebSocket,
  ) {
    socket.onmessage = ({ data }) => {
      const answer = JSON.parse(String(data)) as Answer
      if (answer.id !== undefined) this.waiting.get(answer.id)?.(answer)
    }
  }

  static async open(
    address: string,
    { width, height }: { width: number; height: number },
    { blocksCookies = false, enlarged = 1 } = {},
  ) {
    const profile = await mkdtemp(join(tmpdir(), 'firefox-'))
    // Pages hear of the focus only in the window that has the keyboard: it may take that, also where nobody sees it.
    const choices = {
      'focusmanager.testmode': true,
      'dom.disable_window_flip': false,
      ...(blocksCookies && { 'network.cookie.cookieBehavior': 2 }),
      ...(enlarged !== 1 && { 'layout.css.devPixelsPerPx': String(enlarged) }),
    }
    const lines = Object.entries(choices).map(
      ([name, value]) => `user_pref("${name}", ${JSON.stringify(value)});`,
    )
    await writeFile(join(profile, 'user.js'), lines.join('\n'))
    const browser = spawn(firefox!, ['--headless', '--remote-debugging-port=0', '--profile', profile], {
      stdio: ['ignore', 'ignore', 'pipe'],
    })
    const place = await new Promise<string>((resolve, reject) => {
      let said = ''
      browser.stderr!.on('data', (text) => {
        said += text
        const listening = /ws:\/\/[\w.:[\]]+/.exec(said)
        if (listening) resolve(listening[0])
      })
      browser.on('exit', () => reject(new Error(`Firefox ended: ${said}`)))
    })
    const socket = new WebSocket(`${place}/session`)
    await once(socket, 'open')
    const page = new FirefoxPage(browser, profile, socket)
    await page.ask('session.new', { capabilities: {} })
    const { contexts } = await page.ask('browsingContext.getTree', {})
    page.context = (contexts as { context: string }[])[0]!.context
    await page.ask('browsingContext.setViewport', { context: page.context, viewport: { width, height } })
    await page.goto(address)
    return page
  }

  async goto(url: string) {
    await this.ask('browsingContext.navigate', { context: this.context, url, wait: 'complete' })
    await this.evaluate('() => window.focus()')
  }

  /** What the function gives in the page, by way of JSON. */
  async evaluate<Result>(run: (() => Result | Promise<Result>) | string): Promise<Result> {
    const { result, exceptionDetails } = await this.ask('script.evaluate', {
      expression: `(async () => JSON.stringify((await (${run})()) ?? null))()`,
      target: { context: this.context },
      awaitPromise: true,
    })
    if (exceptionDetails) throw new Error((exceptionDetails as { text: string }).text)
    return JSON.parse((result as { value: string }).value) as Result
  }

  /** Keys as a reader presses them, one after the other. */
  async press(...keys: string[]) {
    const actions = keys.flatMap((value) => [
      { type: 'keyDown', value },
      { type: 'keyUp', value },
    ])
    await this.ask('input.performActions', {
      context: this.context,
      actions: [{ type: 'key', id: 'keyboard', actions }],
    })
  }

  async close() {
    const ended = once(this.process, 'exit')
    this.socket.close()
    this.process.kill()
    await ended
    await rm(this.profile, { recursive: true, force: true, maxRetries: 5 })
  }

  private async ask(method: string, params: unknown): Promise<Record<string, unknown>> {
    const id = ++this.count
    const answer = await new Promise<Answer>((resolve) => {
      this.waiting.set(id, resolve)
      this.socket.send(JSON.stringify({ id, method, params }))
    })
    this.waiting.delete(id)
    if (answer.error) throw new Error(`${method}: ${answer.error} ${answer.message}`)
    return answer.result ?? {}
  }
}
