import { execFile } from 'node:child_process'
import { createHash } from 'node:crypto'
import { access, mkdir, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'

const run = promisify(execFile)
/** Latin American Spanish, at the pace of someone who reads to others. */
const voice = ['-v', 'es-419', '-s', '155', '-p', '42', '-g', '2']
const voicesAtOnce = 2

interface Recording {
  done: Promise<void>
  listeners: number
  stop: AbortController
}

/** Reads texts aloud into WAV files, each once, and only while somebody waits for it. */
export class Speaker {
  private readonly underway = new Map<string, Recording>()
  private readonly queue: (() => void)[] = []
  private speaking = 0
  private prepared: Promise<unknown> = Promise.resolve()

  constructor(private readonly folder: string) {}

  /** Gives the recording's name in the folder. */
  async say(text: string, listener: AbortSignal): Promise<string> {
    const name = `${createHash('sha1')
      .update(JSON.stringify([voice, text]))
      .digest('hex')}.wav`
    const isThere = await access(join(this.folder, name)).then(
      () => true,
      () => false,
    )
    if (isThere) return name

    const recording = this.underway.get(name) ?? this.begin(name, text)
    recording.listeners += 1
    listener.addEventListener('abort', () => {
      recording.listeners -= 1
      if (recording.listeners > 0) return
      recording.stop.abort()
      this.forget(name, recording)
    })
    await recording.done
    return name
  }

  /** Has it ready for later. One after the other, so that whoever listens now needn't wait for them. */
  prepare(text: string): void {
    const say = () => this.say(text, new AbortController().signal)
    this.prepared = this.prepared.then(say).catch(() => {})
  }

  private begin(name: string, text: string): Recording {
    const stop = new AbortController()
    const done = this.record(name, text, stop.signal).finally(() => this.forget(name, recording))
    const recording: Recording = { done, listeners: 0, stop }
    this.underway.set(name, recording)
    return recording
  }

  private forget(name: string, recording: Recording): void {
    if (this.underway.get(name) === recording) this.underway.delete(name)
  }

  private async record(name: string, text: string, signal: AbortSignal): Promise<void> {
    if (this.speaking >= voicesAtOnce) await new Promise<void>((resolve) => this.queue.push(resolve))
    else this.speaking += 1
    try {
      signal.throwIfAborted()
      // In a process of its own: speaking takes a second or two of undivided attention.
      const { stdout } = await run(process.execPath, [require.resolve('text2wav'), text, ...voice], {
        encoding: 'buffer',
        maxBuffer: 256 * 1024 * 1024,
        signal,
      })
      const file = join(this.folder, name)
      await mkdir(this.folder, { recursive: true })
      await writeFile(`${file}.${process.pid}`, stdout)
      await rename(`${file}.${process.pid}`, file)
    } finally {
      const next = this.queue.shift()
      if (next) next()
      else this.speaking -= 1
    }
  }
}
