import { redactSecrets } from './secrets/redact'

/** Plain debug lines. Silent in production unless a developer asks for them in the console. */
type Writer = (line: string) => void

let writer: Writer | undefined = __DEV__ ? (line) => console.log(line) : undefined

export function setLogWriter(next: Writer | undefined) {
  writer = next
}

export const log = {
  /** Lets callers skip building lines that nobody reads. */
  get isEnabled() {
    return writer !== undefined
  },

  /** The parts become one line: `log.debug('[STARTUP]', phase)`. Secrets in it are blacked out. */
  debug(...parts: readonly string[]) {
    writer?.(redactSecrets(parts.join(' ')))
  },
}
