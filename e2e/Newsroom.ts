import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'

interface Fault {
  path: string
  delayMs?: number
  status?: number
  location?: string
  body?: string
  drop?: boolean
  times?: number
}

/** A newsroom process of one's own, which keeps nothing. */
export class Newsroom {
  private constructor(
    readonly origin: string,
    private readonly process: ChildProcess,
  ) {}

  static async open(): Promise<Newsroom> {
    const newsroom = spawn(
      'node',
      ['--import', 'tsx', '--import', './scripts/steps/endWithParent.mjs', 'backend/main.ts'],
      {
        env: { ...process.env, PORT: '0', STORE: ':memory:' },
      },
    )
    const origin = await new Promise<string>((resolve, reject) => {
      let said = ''
      newsroom.stdout.on('data', (text) => {
        said += text
        const address = /http:\/\/localhost:\d+/.exec(said)
        if (address) resolve(address[0])
      })
      newsroom.stderr.on('data', (text) => {
        said += text
      })
      newsroom.on('exit', () => reject(new Error(`The newsroom ended: ${said}`)))
    })
    return new Newsroom(origin, newsroom)
  }

  /** Lets the newsroom be slow, fail or send damaged answers at an address. */
  async fault(fault: Fault) {
    await this.control('POST', 'faults', fault)
  }

  async heal() {
    await this.control('DELETE', 'faults')
  }

  /** Whatever a journey did to it, also one that failed half-way: the next one begins with a sound newsroom. */
  async restore() {
    for (const desk of ['faults', 'offline', 'remote-config', 'elections/slip'])
      await this.control('DELETE', desk)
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

  /** Its process ends; whoever waits for that ends without it. */
  async close() {
    const ended = once(this.process, 'exit')
    this.process.kill()
    await ended
  }
}
