import { makeAutoObservable, observableRef } from 'mobx'
import { clamp } from '@/core/numbers/clamp'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import { type AudioOutput, type Recording, type Sound, silence } from '@/platform/audio/AudioOutput'

/** One entry of the queue: a recording, and by what its screens and the car know it. */
export interface Track extends Recording {
  readonly articleId?: number
  readonly source?: 'home' | 'threeMin' | 'playlist'
}

export type Repeat = 'off' | 'one' | 'all'

/**
 * The one player of the app, whoever asks: an article, the bulletin, the playlist, the car. It owns the queue;
 * screens give it a new one and show its state.
 */
export class AudioPlayer {
  queue: readonly Track[] = []
  index = 0
  sound: Sound = silence
  speed = 1
  volume = 1
  repeat: Repeat = 'off'
  /** The latest entry that could not be had. The player has gone on with the next one, if there was any. */
  missing: Track | undefined = undefined
  /** Entries in a row that could not be had. */
  private failures = 0

  constructor(
    private readonly output: AudioOutput,
    private readonly lifecycle: Pick<AppLifecycle, 'isInForeground'>,
  ) {
    makeAutoObservable<this, 'output' | 'lifecycle' | 'failures'>(
      this,
      {
        queue: observableRef,
        sound: observableRef,
        missing: observableRef,
        output: false,
        lifecycle: false,
        failures: false,
      },
      { autoBind: true },
    )
    output.listen({
      soundChanged: this.soundChanged,
      nextRequested: this.next,
      previousRequested: this.previous,
    })
  }

  get current(): Track | undefined {
    return this.queue[this.index]
  }

  get phase(): Sound['phase'] {
    return this.sound.phase
  }

  get isPlaying(): boolean {
    return this.sound.isPlaying
  }

  /** What follows at the end of the current entry, or at a tap. */
  get nextIndex(): number | undefined {
    if (this.index + 1 < this.queue.length) return this.index + 1
    return this.repeat === 'all' && this.queue.length > 0 ? 0 : undefined
  }

  /**
   * The newest queue wins: nothing of an earlier one is heard any more, even if that was still loading. A queue that
   * starts with what is being heard goes on with it, without a gap; any other one waits for `play`.
   */
  replaceQueue(queue: readonly Track[], start = 0) {
    const playing = this.phase === 'failed' ? undefined : this.current?.url
    this.queue = queue
    this.index = clamp(start, 0, Math.max(0, queue.length - 1))
    this.failures = 0
    this.missing = undefined
    if (this.current && this.current.url === playing) this.prepareNext()
    else this.load(this.index, false)
  }

  /**
   * Only while the reader has the app before them: a phone must not begin to speak in a pocket. False when it didn't
   * begin, or when something else was chosen meanwhile; rejects when the device refuses.
   */
  async play(): Promise<boolean> {
    const track = this.current
    if (!track || !this.lifecycle.isInForeground) return false
    if (this.phase === 'failed') {
      this.failures = 0
      this.load(this.index, false)
    }
    if (this.phase === 'ended') this.output.seek(0)
    await this.output.play()
    return this.current === track
  }

  pause() {
    this.output.pause()
  }

  /** Goes on with another entry; silent if it was silent. */
  goTo(index: number) {
    if (this.queue[index]) this.load(index, this.isPlaying)
  }

  next() {
    if (this.nextIndex !== undefined) this.goTo(this.nextIndex)
  }

  previous() {
    if (this.index > 0) this.goTo(this.index - 1)
    else this.seek(0)
  }

  seek(position: number) {
    this.output.seek(clamp(position, 0, this.sound.duration || Number.POSITIVE_INFINITY))
  }

  setSpeed(speed: number) {
    this.speed = speed
    this.output.setSpeed(speed)
  }

  setVolume(volume: number) {
    this.volume = volume
    this.output.setVolume(volume)
  }

  setRepeat(repeat: Repeat) {
    this.repeat = repeat
    this.prepareNext()
  }

  private load(index: number, isPlaying: boolean) {
    this.index = index
    this.sound = this.current ? { ...silence, phase: 'loading', isPlaying } : silence
    this.output.load(this.current)
    if (isPlaying) this.goOn()
  }

  /** Also in the background, where what was begun may go on. Where the device refuses, the sound is a paused one. */
  private goOn() {
    this.output.play().catch(() => {})
  }

  private prepareNext() {
    const { nextIndex, index, queue } = this
    this.output.prepare(nextIndex === undefined || nextIndex === index ? undefined : queue[nextIndex])
  }

  private soundChanged(sound: Sound) {
    const { phase, isPlaying } = this.sound
    this.sound = sound
    if (sound.phase === phase) return
    if (sound.phase === 'ready') {
      this.failures = 0
      this.prepareNext()
    } else if (sound.phase === 'ended' && isPlaying) this.finish()
    else if (sound.phase === 'failed') this.skip(isPlaying)
  }

  private finish() {
    const next = this.repeat === 'one' ? this.index : this.nextIndex
    if (next === undefined) return
    if (next !== this.index) return this.load(next, true)
    this.output.seek(0)
    this.goOn()
  }

  private skip(isPlaying: boolean) {
    this.missing = this.current
    this.failures += 1
    if (isPlaying && this.nextIndex !== undefined && this.failures < this.queue.length)
      this.load(this.nextIndex, true)
  }
}
