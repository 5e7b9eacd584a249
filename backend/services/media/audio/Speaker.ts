import { execFile } from 'node:child_process'
import { createHash } from 'node:crypto'
import { access } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { keepFile } from '../../../server/keepFile'

const run = promisify(execFile)
/** Latin American Spanish, at the pace of someone who reads to others. */
const voice = ['-v', 'es-419', '-s', '155', '-p', '42', '-g', '2']
const voicesAtOnce = 2

/** As which kind of file. */
export type Sound = 'wav' | 'mp3'

type Read = (text: string, signal: AbortSignal, sound: Sound) => Promise<Buffer>

/** The name of a file in the folder, or the recording itself where it can't be kept. */
type Said = string | Buffer

interface Recording {
  name: string
  text: string
  sound: Sound
  listeners: number
  /** Running, if somebody reads it right now. */
  reading?: AbortController
  done: Promise<Said>
  settle: (said: Said | Error) => void
}

/**
 * Reads texts aloud into files, each once, as soon as somebody listens. A recording that the last listener has left is
 * ended.
 */
export class Speaker {
  /** In the order in which they were asked for. */
  private readonly open = new Map<string, Recording>()

  constructor(
    private readonly folder: string,
    private readonly read: Read = readAloud,
  ) {}

  async say(text: string, listener: AbortSignal, sound: Sound = 'wav'): Promise<Said> {
    const name = nameOf(text, sound)
    if (await this.isThere(name)) return name
    listener.throwIfAborted()
    const recording = this.open.get(name) ?? this.enter(name, text, sound)
    recording.listeners += 1
    listener.addEventListener('abort', () => this.leave(recording), { once: true })
    this.giveVoices()
    return recording.done
  }

  private isThere(name: string): Promise<boolean> {
    return access(join(this.folder, name)).then(
      () => true,
      () => false,
    )
  }

  private enter(name: string, text: string, sound: Sound): Recording {
    let settle: Recording['settle'] = () => {}
    const done = new Promise<Said>((resolve, reject) => {
      settle = (said) => (said instanceof Error ? reject(said) : resolve(said))
    })
    const recording: Recording = { name, text, sound, listeners: 0, done, settle }
    this.open.set(name, recording)
    return recording
  }

  private leave(recording: Recording): void {
    recording.listeners -= 1
    if (recording.listeners === 0 && this.open.get(recording.name) === recording) this.end(recording)
  }

  private end(recording: Recording): void {
    this.open.delete(recording.name)
    recording.reading?.abort()
    recording.settle(new Error('Nobody waits for this recording any more'))
    this.giveVoices()
  }

  private giveVoices(): void {
    const all = [...this.open.values()]
    const next = all.find(({ reading }) => !reading)
    if (!next || all.filter(({ reading }) => reading).length >= voicesAtOnce) return
    next.reading = new AbortController()
    void this.record(next, next.reading.signal)
    this.giveVoices()
  }

  private async record(recording: Recording, signal: AbortSignal): Promise<void> {
    const { name, text, sound } = recording
    try {
      const content = await this.read(text, signal, sound)
      recording.settle((await keepFile(join(this.folder, name), content)) ? name : content)
    } catch (error) {
      recording.settle(error as Error)
    }
    if (this.open.get(name) === recording) this.open.delete(name)
    this.giveVoices()
  }
}

/** The voice is part of the name: another one makes new recordings. */
function nameOf(text: string, sound: Sound): string {
  return `${createHash('sha1')
    .update(JSON.stringify([voice, text]))
    .digest('hex')}.${sound}`
}

/** In processes of their own: speaking takes a second or two of undivided attention. */
async function readAloud(text: string, signal: AbortSignal, sound: Sound): Promise<Buffer> {
  const spoken = await runNode([require.resolve('text2wav'), text, ...voice], signal)
  return sound === 'wav' ? spoken : runNode([join(__dirname, 'toMp3.mjs')], signal, spoken)
}

async function runNode(command: string[], signal: AbortSignal, input?: Buffer): Promise<Buffer> {
  const running = run(process.execPath, command, {
    encoding: 'buffer',
    maxBuffer: 256 * 1024 * 1024,
    signal,
  })
  // Whoever is ended while it reads says so itself.
  running.child.stdin?.on('error', () => {}).end(input)
  return (await running).stdout
}
