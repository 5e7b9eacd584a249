import { clamp } from '@/core/numbers/clamp'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { days } from '@/core/time/durations'
import type { KeptText } from '@/platform/keptText/KeptText'
import type { GlobalAudioService, QueueOwner } from './GlobalAudioService'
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

/** After so many seconds heard, the place is written down. */
const placeInterval = 5

type Heard = Pick<GlobalAudioService, 'queue' | 'index' | 'owner' | 'speed' | 'sound'>

/** Where the reader stopped listening, for the next visit and for a page that is loaded again. */
export class PlayerMemory {
  private keptPosition = 0

  constructor(
    private readonly kept: KeptText,
    private readonly clock: () => number = Date.now,
  ) {}

  read(): KeptQueue | undefined {
    const value = parseJsonLeniently(this.kept.read() ?? '')
    if (!isJsonObject(value) || this.clock() - Number(value.keptAt) > lifetime) return undefined
    const { queue, index, owner, speed, position, duration } = value as unknown as KeptQueue
    const isWhole = [index, speed, position, duration].every(Number.isFinite)
    if (!isWhole || !Array.isArray(queue) || queue.length === 0 || !queue.every(isTrack)) return undefined
    this.keptPosition = position
    return {
      queue,
      index: clamp(index, 0, queue.length - 1),
      // Nothing else would show what was heard on a page of its own.
      owner: owner === 'single' ? 'home' : owner,
      speed,
      position,
      duration,
    }
  }

  /** For every moment: only now and then is there something to write. */
  follow(player: Heard) {
    if (Math.abs(player.sound.position - this.keptPosition) >= placeInterval) this.write(player)
  }

  write({ queue, index, owner, speed, sound }: Heard) {
    this.keptPosition = sound.position
    if (queue.length === 0) return this.kept.write('')
    // A summary is heard in between, and only in its sheet.
    if (owner === 'summary') return
    const { duration } = sound
    const position = sound.phase === 'ended' ? 0 : sound.position
    const kept: KeptQueue = { queue, index, owner, speed, position, duration }
    this.kept.write(JSON.stringify({ ...kept, keptAt: this.clock() }))
  }
}

function isTrack(value: unknown): value is Track {
  return isJsonObject(value) && typeof value.url === 'string' && typeof value.title === 'string'
}
