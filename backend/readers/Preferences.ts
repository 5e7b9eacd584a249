import type { Store } from './Store'

/** Small things that readers settle for themselves, by name. */
export class Preferences {
  constructor(private readonly store: Store) {}

  get<Value>(uid: string, name: string): Value | undefined {
    const row = this.store.one<{ value: string }>(
      'SELECT value FROM preferences WHERE uid = ? AND name = ?',
      uid,
      name,
    )
    return row && (JSON.parse(row.value) as Value)
  }

  set(uid: string, name: string, value: unknown): void {
    this.store.run(
      'INSERT OR REPLACE INTO preferences (uid, name, value) VALUES (?, ?, ?)',
      uid,
      name,
      JSON.stringify(value),
    )
  }
}
