import type { Preferences } from './Preferences'
import type { Store } from './Store'

export type PushTags = Record<string, string>

interface PushDevice {
  id: string
  /** Whose it is at the moment, if anybody has signed in. */
  uid: string | null
}

/** An unused browser is forgotten after half a year. */
const longestAbsence = 180 * 24 * 60 * 60 * 1000

/** Where notifications go, and what each wants: the tags of a reader hold on all their devices. */
export class PushDevices {
  constructor(
    private readonly store: Store,
    private readonly preferences: Preferences,
    private readonly clock: () => Date,
  ) {}

  see(id: string): PushDevice {
    const now = this.clock().getTime()
    this.store.run('DELETE FROM push_devices WHERE seen_at < ?', now - longestAbsence)
    this.store.run(
      'INSERT INTO push_devices (id, seen_at) VALUES (?, ?) ON CONFLICT DO UPDATE SET seen_at = excluded.seen_at',
      id,
      now,
    )
    return this.store.one<PushDevice>('SELECT id, uid FROM push_devices WHERE id = ?', id)!
  }

  giveTo(id: string, uid: string | null): void {
    this.see(id)
    this.store.run("UPDATE push_devices SET uid = ?, tags = '{}' WHERE id = ?", uid, id)
  }

  tags(id: string): PushTags {
    const { uid } = this.see(id)
    if (uid) return this.preferences.get<PushTags>(uid, 'push-tags') ?? {}
    const row = this.store.one<{ tags: string }>('SELECT tags FROM push_devices WHERE id = ?', id)
    return JSON.parse(row?.tags ?? '{}') as PushTags
  }

  changeTags(id: string, added: PushTags, removed: readonly string[]): void {
    const { uid } = this.see(id)
    const kept = Object.entries(this.tags(id)).filter(([name]) => !removed.includes(name))
    const tags = { ...Object.fromEntries(kept), ...added }
    if (uid) this.preferences.set(uid, 'push-tags', tags)
    else this.store.run('UPDATE push_devices SET tags = ? WHERE id = ?', JSON.stringify(tags), id)
  }
}
