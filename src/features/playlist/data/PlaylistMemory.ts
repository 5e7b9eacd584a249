import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import type { KeptText } from '@/platform/keptText/KeptText'
import type { SavedAudio } from './SavedAudio'

export interface KeptPlaylist {
  items: readonly SavedAudio[]
  /** The reader has given it an order, which the account doesn't know. */
  isArranged: boolean
}

/** The list as this reader last saw it: there at once, and without a connection. */
export class PlaylistMemory {
  constructor(
    private readonly kept: KeptText,
    /** Whose session has ended by itself: their list waits for them. */
    private readonly awaited: () => string | undefined = () => undefined,
  ) {}

  read(reader: string): KeptPlaylist | undefined {
    const value = parseJsonLeniently(this.kept.read() ?? '')
    if (!isJsonObject(value) || value.reader !== reader || !Array.isArray(value.items)) return undefined
    return { items: value.items.filter(isAudio), isArranged: value.isArranged === true }
  }

  write(reader: string, playlist: KeptPlaylist) {
    this.kept.write(JSON.stringify({ reader, ...playlist }))
  }

  clear() {
    const awaited = this.awaited()
    if (awaited === undefined || !this.read(awaited)) this.kept.write('')
  }
}

/** Another version of the app may have written it. */
const isAudio = (value: unknown): value is SavedAudio =>
  isJsonObject(value) && typeof value.id === 'number' && typeof value.title === 'string'
