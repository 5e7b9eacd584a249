import type { Preferences } from './Preferences'
import type { Store } from './Store'

export type PushTags = Record<string, string>

export interface PushDevice {
  id: string
  /** Whose it is at the moment, if anybody has signed in. */
  uid: string | null
  tags: PushTags
}

/** An unused browser is forgotten after half a year. */
const longestAbsence = 180 * 24 * 60 * 60 * 1000
/** Anybody can make up devices: of those that are nobody's, the ones seen last are known. */
const mostUnclaimed = 5_000
/** More than anybody has; the ones seen longest ago make room. */
const mostOfOneReader = 50
/** Four times what a reader has who follows everything. */
const longestTags = 16_000
/** Where the preferences of a reader hold them. */
const readersTags = 'push-tags'

/** Where notifications go, and what each wants: the tags of a reader hold on all their devices. */
export class PushDevices {
  constructor(
    private readonly store: Store,
    private readonly preferences: Preferences,
    private readonly clock: () => Date,
  ) {}

  /** Those of them that are known. Looking changes nothing: it is done for all who listen, at each notification. */
  find(ids: string[]): PushDevice[] {
    return this.store
      .all<Omit<PushDevice, 'tags'> & { tags: string }>(
        `SELECT id, push_devices.uid, coalesce(value, tags) AS tags FROM push_devices
         LEFT JOIN preferences ON preferences.uid = push_devices.uid AND name = '${readersTags}'
         WHERE id IN (SELECT value FROM json_each(?))`,
        JSON.stringify(ids),
      )
      .map((device) => ({ ...device, tags: JSON.parse(device.tags) as PushTags }))
  }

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
    return this.find([id])[0]!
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

  /** False when that would be too many: then all stay as they were. */
  changeTags(id: string, added: PushTags, removed: readonly string[]): boolean {
    const device = this.see(id)
    const kept = Object.entries(device.tags).filter(([name]) => !removed.includes(name))
    const tags = { ...Object.fromEntries(kept), ...added }
    const text = JSON.stringify(tags)
    if (text.length > longestTags) return false
    if (device.uid) this.preferences.set(device.uid, readersTags, tags)
    else this.store.run('UPDATE push_devices SET tags = ? WHERE id = ?', text, id)
    return true
  }
}
