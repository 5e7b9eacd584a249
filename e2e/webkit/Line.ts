import { randomUUID } from 'node:crypto'
import type { Socket } from 'node:net'
import { until } from './until'

interface Message {
  id?: number
  error?: { message: string }
  result?: Record<string, unknown>
}
type Listener = (message: Message) => void
const ended: Message = { error: { message: 'the browser has ended' } }

/** Playwright's inner side and the browser's answers: nobody has written down their types. */
// biome-ignore lint/suspicious/noExplicitAny: they have none
export type Untyped = any

/**
 * The line on which WebKitGTK is inspected and led: each message is its length, a mark for the order of bytes, a name
 * and GLib's variants. What is led (`Automation`) and each of its pages are targets that speak JSON.
 */
export class Line {
  private rest = Buffer.alloc(0)
  private readonly session = randomUUID()
  private readonly targets = new Map<bigint, Listener>()
  private connection = 0n
  private leader = 0n
  private count = 0
  private readonly waiting = new Map<number, Listener>()
  /** The pages that are open, and each as it comes and goes. */
  pages: ReadonlySet<bigint> = new Set()
  onPage = (_target: bigint) => {}
  onPageGone = (_target: bigint) => {}

  private constructor(private readonly socket: Socket) {
    socket.on('data', (data) => this.read(data as Buffer))
    socket.on('error', () => {})
    socket.on('close', () => {
      for (const answer of this.waiting.values()) answer(ended)
      this.setPages(new Set())
    })
  }

  static async open(socket: Socket): Promise<Line> {
    const line = new Line(socket)
    // Its name, no wishes, and where the name ends.
    line.send('StartAutomationSession', Buffer.from(`${line.session}\0\0\0\0%`))
    line.leader = await until('whoever leads it', () => line.leader)
    line.listen(line.leader, (answer) => line.waiting.get(answer.id ?? 0)?.(answer))
    return line
  }

  /** Leads the browser as its reader would. */
  async ask(method: string, params: object = {}): Promise<Untyped> {
    const id = ++this.count
    const { error, result } = await new Promise<Message>((resolve) => {
      if (this.socket.destroyed) return resolve(ended)
      this.waiting.set(id, resolve)
      this.tell(this.leader, { id, method: `Automation.${method}`, params })
    })
    this.waiting.delete(id)
    if (error) throw new Error(`${method}: ${error.message}`)
    return result
  }

  listen(target: bigint, listener: Listener) {
    this.targets.set(target, listener)
    this.send('Setup', this.addressed(target))
  }

  tell(target: bigint, message: object) {
    this.send('SendMessageToBackend', this.addressed(target, `${JSON.stringify(message)}\0`))
  }

  private addressed(target: bigint, text = '') {
    const place = Buffer.alloc(16)
    place.writeBigUInt64LE(this.connection)
    place.writeBigUInt64LE(target, 8)
    return Buffer.concat([place, Buffer.from(text)])
  }

  private send(name: string, content: Buffer) {
    const body = Buffer.concat([Buffer.from(`${name}\0`), content])
    const head = Buffer.alloc(5)
    head.writeUInt32BE(body.length)
    head[4] = 1
    this.socket.write(Buffer.concat([head, body]))
  }

  private read(data: Buffer) {
    this.rest = Buffer.concat([this.rest, data])
    while (this.rest.length > 5) {
      const end = 5 + this.rest.readUInt32BE()
      if (this.rest.length < end) return
      const body = this.rest.subarray(5, end)
      this.rest = this.rest.subarray(end)
      const nameEnd = body.indexOf(0)
      const name = body.toString('latin1', 0, nameEnd)
      const content = body.subarray(nameEnd + 1)
      if (name === 'SetTargetList') this.readTargets(content)
      if (name === 'SendMessageToFrontend')
        this.targets.get(content.readBigUInt64LE(8))?.(
          JSON.parse(content.toString('utf8', 16, content.length - 1)),
        )
    }
  }

  private readTargets(content: Buffer) {
    const pages = new Set<bigint>()
    this.connection = content.readBigUInt64LE()
    for (const { target, type, name } of targetsIn(content.subarray(8))) {
      if (type === 'Automation' && name === this.session) this.leader = target
      if (type === 'WebPage') pages.add(target)
    }
    this.setPages(pages)
  }

  private setPages(pages: ReadonlySet<bigint>) {
    const before = this.pages
    this.pages = pages
    for (const page of pages) if (!before.has(page)) this.onPage(page)
    for (const page of before) if (!pages.has(page)) this.onPageGone(page)
  }
}

/** Each begins at a multiple of 8 bytes; where they end is told after the last. */
function targetsIn(list: Buffer) {
  const targets: { target: bigint; type?: string; name?: string }[] = []
  const width = list.length < 2 ** 8 ? 1 : list.length < 2 ** 16 ? 2 : 4
  const end = list.length && list.readUIntLE(list.length - width, width)
  for (let place = end, start = 0; place < list.length; place += width) {
    const [type, name] = list.toString('utf8', start + 8).split('\0', 2)
    targets.push({ target: list.readBigUInt64LE(start), type, name })
    start = Math.ceil(list.readUIntLE(place, width) / 8) * 8
  }
  return targets
}
