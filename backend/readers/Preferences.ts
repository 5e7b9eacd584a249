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

  /** Who keeps a list of this name with such an entry, whoever has changed theirs last first. */
  keepersOf(name: string, field: string, value: string): string[] {
    return this.store
      .all<{ uid: string }>(
        `SELECT uid FROM preferences WHERE name = ? AND EXISTS
           (SELECT 1 FROM json_each(preferences.value) AS entry WHERE entry.value ->> ? = ?) ORDER BY rowid DESC`,
        name,
        field,
        value,
      )
      .map(({ uid }) => uid)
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
