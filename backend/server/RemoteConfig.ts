/** The values that the remote configuration hands out; every value is a text. */
export class RemoteConfig {
  private changes = new Map<string, string | null>()

  constructor(private readonly published: () => Record<string, string>) {}

  values(): Record<string, string> {
    const values = { ...this.published() }
    for (const [key, value] of this.changes) {
      if (value === null) delete values[key]
      else values[key] = value
    }
    return values
  }

  /** Changes single values until `restore`; null takes a value away, so that the app falls back to its own. */
  merge(values: Record<string, unknown>): void {
    for (const [key, value] of Object.entries(values)) {
      this.changes.set(key, value === null || typeof value === 'string' ? value : JSON.stringify(value))
    }
  }

  restore(): void {
    this.changes.clear()
  }
}
