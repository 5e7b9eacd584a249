import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { days } from '@/core/time/durations'
import type { KeptText } from '@/platform/keptText/KeptText'
import type { QueueOwner } from './GlobalAudioService'
import type { Track } from './Track'

export interface KeptQueue {
  queue: readonly Track[]
  index: number
  owner: QueueOwner
  speed: number
  /** Seconds. */
  position: number
  duration: number
}

/** News of the day before yesterday is no longer worth going on with. */
const lifetime = 1 * days

/** Where the reader stopped listening, for the next visit and for a page that is loaded again. */
export class PlayerMemory {
  constructor(
    private readonly kept: KeptText,
    private readonly clock: () => number = Date.now,
  ) {}

  read(): KeptQueue | undefined {
    const value = parseJsonLeniently(this.kept.read() ?? '')
    if (!isJsonObject(value) || this.clock() - Number(value.keptAt) > lifetime) return undefined
    const { queue, index, owner, speed, position, duration } = value as unknown as KeptQueue
    const isWhole = [index, speed, position, duration].every(Number.isFinite)
    return isWhole && Array.isArray(queue) && queue.length > 0 && queue.every(isTrack)
      ? { queue, index, owner, speed, position, duration }
      : undefined
  }

  write(queue: KeptQueue | undefined) {
    this.kept.write(queue ? JSON.stringify({ ...queue, keptAt: this.clock() }) : '')
  }
}

function isTrack(value: unknown): value is Track {
  return isJsonObject(value) && typeof value.url === 'string' && typeof value.title === 'string'
}
