import { normaliseKey } from '../reports/contextSanitising'

const MAX_ENTRIES = 16
const MAX_TEXT = 256

/** The phases of a launch in one short line: "binding_ready:3>env_ready:41". */
export class StartupTimeline {
  private entries: string[] = []

  append(phase: string, elapsedMs: number) {
    const name = normaliseKey(phase)
    if (name === '') return
    const entry = `${name}:${Math.max(0, elapsedMs)}`
    if (entry !== this.entries.at(-1)) this.entries = [...this.entries, entry].slice(-MAX_ENTRIES)
  }

  clear() {
    this.entries = []
  }

  get text(): string {
    let shown = this.entries
    while (shown.join('>').length > MAX_TEXT) shown = shown.slice(1)
    return shown.join('>')
  }
}
