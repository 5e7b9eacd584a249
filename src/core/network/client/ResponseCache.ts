import type { ApiResponse } from './ApiResponse'

interface Entry {
  response: ApiResponse
  keptAt: number
  expiresAt: number
}

interface Limits {
  entries: number
  /** Characters of all bodies together. */
  characters: number
}

/** Answers kept in memory for a while. The ones that nobody asked for longest make room for new ones. */
export class ResponseCache {
  private readonly entries = new Map<string, Entry>()
  private characters = 0

  constructor(
    private readonly clock: () => number,
    private readonly limits: Limits = { entries: 200, characters: 8_000_000 },
  ) {}

  static keyOf(method: string, url: string, headers: Record<string, string>) {
    let key = `${method}:${url}:`
    let separator = ''
    for (const name in headers) {
      key += `${separator}${name}=${headers[name]}`
      separator = '&'
    }
    return key
  }

  get(key: string): ApiResponse | undefined {
    const entry = this.entries.get(key)
    if (!entry) return undefined
    this.remove(key)
    const now = this.clock()
    // Of a clock that was set back nobody knows how long the answer has been here.
    if (now > entry.expiresAt || now < entry.keptAt) return undefined
    this.add(key, entry)
    return entry.response
  }

  set(key: string, response: ApiResponse, lifetime: number) {
    const now = this.clock()
    this.remove(key)
    for (const [other, entry] of this.entries) if (entry.expiresAt < now) this.remove(other)
    if (response.text.length > this.limits.characters) return
    this.add(key, { response, keptAt: now, expiresAt: now + lifetime })
    for (const oldest of this.entries.keys()) {
      if (this.entries.size <= this.limits.entries && this.characters <= this.limits.characters) break
      this.remove(oldest)
    }
  }

  /** Removes every answer whose key contains the text; says how many there were. */
  removeContaining(text: string): number {
    const matching = [...this.entries.keys()].filter((key) => key.includes(text))
    for (const key of matching) this.remove(key)
    return matching.length
  }

  private add(key: string, entry: Entry) {
    this.entries.set(key, entry)
    this.characters += entry.response.text.length
  }

  private remove(key: string) {
    const entry = this.entries.get(key)
    if (!entry) return
    this.entries.delete(key)
    this.characters -= entry.response.text.length
  }
}
