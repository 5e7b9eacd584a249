interface LoggedRequest {
  method: string
  path: string
  query: string
  /** 0 when the connection was cut. */
  status: number
  /** ISO time of its arrival. */
  at: string
  durationMs: number
}

const kept = 1000

/** The latest requests, so that a test can see what the app asked for. */
export class RequestLog {
  private entries: LoggedRequest[] = []

  add(entry: LoggedRequest): void {
    this.entries.push(entry)
    if (this.entries.length > kept) this.entries.splice(0, this.entries.length - kept)
  }

  list(): readonly LoggedRequest[] {
    return this.entries
  }

  clear(): void {
    this.entries = []
  }
}
