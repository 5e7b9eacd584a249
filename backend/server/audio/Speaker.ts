import { execFile } from 'node:child_process'
import { createHash } from 'node:crypto'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'

const run = promisify(execFile)
/** Latin American Spanish, at the pace of someone who reads to others. */
const voice = ['-v', 'es-419', '-s', '155', '-p', '42', '-g', '2']

/** Reads texts aloud into WAV files, each once. */
export class Speaker {
  private readonly underway = new Map<string, Promise<Buffer>>()

  constructor(private readonly folder: string) {}

  say(text: string): Promise<Buffer> {
    const key = createHash('sha1')
      .update(JSON.stringify([voice, text]))
      .digest('hex')
    const file = join(this.folder, `${key}.wav`)
    let sound = this.underway.get(key)
    if (!sound) {
      sound = readFile(file)
        .catch(() => this.record(file, text))
        .finally(() => this.underway.delete(key))
      this.underway.set(key, sound)
    }
    return sound
  }

  /** In a process of its own: speaking takes a second or two of undivided attention. */
  private async record(file: string, text: string): Promise<Buffer> {
    const { stdout } = await run(process.execPath, [require.resolve('text2wav'), text, ...voice], {
      encoding: 'buffer',
      maxBuffer: 256 * 1024 * 1024,
    })
    await mkdir(this.folder, { recursive: true })
    await writeFile(`${file}.${process.pid}`, stdout)
    await rename(`${file}.${process.pid}`, file)
    return stdout
  }
}
