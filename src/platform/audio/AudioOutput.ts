/** Something to be heard, and what the lock screen tells of it. */
export interface Recording {
  readonly url: string
  readonly title: string
  /** The section or the bulletin that it belongs to. */
  readonly album: string
  readonly image?: string
}

export interface Sound {
  /** `loading` also while the network doesn't keep up. */
  readonly phase: 'none' | 'loading' | 'ready' | 'ended' | 'failed'
  /** It is heard, or will be as soon as enough of it has arrived. */
  readonly isPlaying: boolean
  /** Seconds. */
  readonly position: number
  /** Seconds; 0 until it is known. */
  readonly duration: number
}

export const silence: Sound = { phase: 'none', isPlaying: false, position: 0, duration: 0 }

/** `toggle` comes from headsets with one button. */
export type Wish = 'play' | 'pause' | 'toggle' | 'next' | 'previous'

export interface AudioListener {
  /** Never about a recording that another one has replaced. */
  soundChanged(sound: Sound): void
  /**
   * From the lock screen, a headset, a keyboard or a car, whether anything is heard or not. Phones wish for a pause too:
   * when headphones are pulled out, or another app is heard. Seeking is done when it is told.
   */
  wished(wish: Wish): void
}

/**
 * The device's sound: one recording at a time, also while the screen is locked. What comes before and after it is the
 * player's business. A telephone call interrupts it, and phones go on by themselves afterwards; headphones that are
 * pulled out silence it.
 */
export interface AudioOutput {
  /** False where only the device's own keys change the volume. Silence is to be had everywhere. */
  readonly hasVolume: boolean
  listen(listener: AudioListener): void
  /** Takes the place of what is loaded or still loading, and stays silent until `play`. */
  load(recording: Recording | undefined, position?: number): void
  /** What will be loaded next: phones fetch it when its turn comes near. The system's controls offer it, and the one before. */
  prepare(next: Recording | undefined, isOneOfSeveral?: boolean): void
  /**
   * Rejects when the device refuses. A recording that can't be had is told as a `failed` sound instead. Until `pause` or
   * `load` the phone stays awake for what will follow, also after a failure and between two recordings: one of them must
   * come.
   */
  play(): Promise<void>
  pause(): void
  seek(position: number): void
  setSpeed(speed: number): void
  setVolume(volume: number): void
}
