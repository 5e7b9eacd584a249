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
/** Anybody can make up devices: of those that are nobody's, the ones seen last are known. */
const mostUnclaimed = 5_000
/** More than anybody has; the ones seen longest ago make room. */
const mostOfOneReader = 50
/** Four times what a reader has who follows everything. */
const longestTags = 16_000

/** Where notifications go, and what each wants: the tags of a reader hold on all their devices. */
export class PushDevices {
  constructor(
    private readonly store: Store,
    private readonly preferences: Preferences,
    private readonly clock: () => Date,
  ) {}

  see(id: string): PushDevice {
    const now = this.clock().getTime()
    const isKnown = this.store.run('UPDATE push_devices SET seen_at = ? WHERE id = ?', now, id) > 0
    if (!isKnown) {
      this.store.run('DELETE FROM push_devices WHERE seen_at < ?', now - longestAbsence)
      this.store.run('INSERT INTO push_devices (id, seen_at) VALUES (?, ?)', id, now)
      this.store.run(
        `DELETE FROM push_devices WHERE id IN
           (SELECT id FROM push_devices WHERE uid IS NULL ORDER BY seen_at DESC, rowid DESC
            LIMIT -1 OFFSET ${mostUnclaimed})`,
      )
    }
    return this.store.one<PushDevice>('SELECT id, uid FROM push_devices WHERE id = ?', id)!
  }

  /** For as long as the session lasts in which the reader asks for it. */
  giveTo(id: string, uid: string | null, session: string | null): void {
    this.see(id)
    this.store.run("UPDATE push_devices SET uid = ?, session = ?, tags = '{}' WHERE id = ?", uid, session, id)
    this.store.run(
      `DELETE FROM push_devices WHERE id IN
         (SELECT id FROM push_devices WHERE uid = ? ORDER BY seen_at DESC, rowid DESC
          LIMIT -1 OFFSET ${mostOfOneReader})`,
      uid,
    )
  }

  tags(id: string): PushTags {
    const { uid } = this.see(id)
    if (uid) return this.preferences.get<PushTags>(uid, 'push-tags') ?? {}
    const row = this.store.one<{ tags: string }>('SELECT tags FROM push_devices WHERE id = ?', id)
    return JSON.parse(row?.tags ?? '{}') as PushTags
  }

  /** False when that would be too many: then all stay as they were. */
  changeTags(id: string, added: PushTags, removed: readonly string[]): boolean {
    const { uid } = this.see(id)
    const kept = Object.entries(this.tags(id)).filter(([name]) => !removed.includes(name))
    const tags = { ...Object.fromEntries(kept), ...added }
    const text = JSON.stringify(tags)
    if (text.length > longestTags) return false
    if (uid) this.preferences.set(uid, 'push-tags', tags)
    else this.store.run('UPDATE push_devices SET tags = ? WHERE id = ?', text, id)
    return true
  }
}
