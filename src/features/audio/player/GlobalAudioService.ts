import { makeAutoObservable } from 'mobx'
import { clamp } from '@/core/numbers/clamp'
import type { SoundFloor, Speaker } from '@/core/sound/SoundFloor'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import { type AudioOutput, type Sound, silence, type Wish } from '@/platform/audio/AudioOutput'
import type { Connectivity } from '@/platform/connectivity/Connectivity'
import type { KeptQueue, PlayerMemory } from './PlayerMemory'
import type { Breakage, PlayerReports } from './PlayerReports'
import { isForgotten, Setbacks } from './Setbacks'
import { isSameRecording, type Track } from './Track'
import { whenSilent } from './whenSilent'

/** Who gave the player its queue, and so which screen shows it in full. */
export type QueueOwner = 'home' | 'section' | 'single' | 'threeMin' | 'playlist' | 'block' | 'summary'

interface QueueOptions {
  /** The entry that the reader pointed at. A queue without one starts with its first that can be had. */
  start?: number
  owner?: QueueOwner
  /** What happens between two of its entries: the next one waits for it. */
  interlude?: () => Promise<unknown>
}

interface Needs {
  output: AudioOutput
  lifecycle: Pick<AppLifecycle, 'isInForeground'>
  floor: Pick<SoundFloor, 'take' | 'leave'>
  connectivity: Pick<Connectivity, 'subscribe'>
  hasInternet(): Promise<boolean>
  memory?: PlayerMemory
  reports?: Pick<PlayerReports, 'refused' | 'broken'>
}

const playbackSpeedSteps: readonly number[] = [0.8, 1, 1.2, 1.5]

/** These are begun where the reader sees whether they have silenced the player. */
const besideMuteButton: readonly QueueOwner[] = ['playlist', 'block', 'summary']

/** A shorter recording is a damaged one. */
const shortest = 1

/** Why nothing is loaded though there is a current entry. */
interface Waiting {
  /** The reader, after an earlier visit or a failure; word of what has failed, recording or network; or the network. */
  readonly for: 'reader' | 'word' | 'network'
  readonly since: number
}

/**
 * The one player of the app, whoever asks: an article, the bulletin, the playlist, the car. It owns the queue; screens
 * give it a new one and show its state, so nothing on the screen can differ from what is heard.
 */
export class GlobalAudioService implements Speaker {
  queue: readonly Track[] = []
  index = 0
  owner: QueueOwner = 'home'
  sound: Sound = silence
  speed = 1
  volume = 1
  /** The latest entry that could not be had. The player has gone on with the next one, if there was any. */
  missing: Track | undefined = undefined

  private waiting: Waiting | undefined = undefined
  private readonly setbacks: Setbacks
  /** What the reader has pointed at is never passed over in silence for something else. */
  private isPicked = false
  /** The reader looks for something before the current entry: what is missing there is passed over backwards. */
  private isGoingBack = false
  /** Counts what the device was given to load. */
  private attempt = 0
  private interlude: QueueOptions['interlude']

  constructor(private readonly needs: Needs) {
    this.setbacks = new Setbacks(needs.hasInternet)
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    needs.output.listen({ soundChanged: this.soundChanged, wished: this.wished })
    needs.connectivity.subscribe(this.followNetwork)
    whenSilent(
      () => this.signs,
      () => this.onFailure(this.isPlaying, this.sound.position, 'silent'),
    )
    this.restore(needs.memory?.read())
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

  /** It will sound as soon as enough has arrived, the network has returned or the next entry has begun. */
  get isWaiting(): boolean {
    return this.isPlaying && this.phase !== 'ready'
  }

  /** The network is gone and took the sound with it, which returns with the network unless it is paused. */
  get isCutOff(): boolean {
    return this.waiting?.for === 'network'
  }

  get hasFailed(): boolean {
    return this.phase === 'failed' && !this.isCutOff
  }

  get hasVolume(): boolean {
    return this.needs.output.hasVolume
  }

  /** What follows at the end of the current entry, or at a tap. */
  get nextIndex(): number | undefined {
    return this.index + 1 < this.queue.length ? this.index + 1 : undefined
  }

  /** This very recording is the one that the player holds. */
  holds(track: Track): boolean {
    return this.current !== undefined && isSameRecording(this.current, track)
  }

  /**
   * The newest queue wins: nothing of an earlier one is heard any more, even if that was still loading. A queue that
   * starts with what is being heard goes on with it, without a gap; any other one waits for `play`.
   */
  replaceSharedQueue(queue: readonly Track[], { start, owner = 'home', interlude }: QueueOptions = {}) {
    const index = clamp(start ?? 0, 0, Math.max(0, queue.length - 1))
    const goesOn = !this.hasFailed && queue[index] !== undefined && this.holds(queue[index])
    this.queue = goesOn ? this.keepingAddress(queue, index) : queue
    this.owner = owner
    this.interlude = interlude
    this.index = index
    this.isPicked = start !== undefined
    this.isGoingBack = false
    this.setbacks.forgetMissing()
    this.missing = undefined
    if (goesOn) this.prepareNext()
    else {
      // Whoever chooses something else wants to hear it. The small player has no button that says why it is silent.
      if (this.volume === 0 && !besideMuteButton.includes(owner)) this.setVolume(1)
      this.load(index, false)
    }
    this.remember()
  }

  replaceSharedSource(track: Track, owner: QueueOwner) {
    this.replaceSharedQueue([track], { owner })
  }

  /** An article that was heard on its own page goes on without it. */
  letGo() {
    if (this.owner === 'single') this.owner = 'home'
    this.remember()
  }

  /** The same entries in another order, or fewer of them: what is heard goes on. */
  rearrange(queue: readonly Track[]) {
    const index = queue.findIndex(this.holds)
    if (index < 0) return
    this.queue = this.keepingAddress(queue, index)
    this.index = index
    this.prepareNext()
    this.remember()
  }

  /** What is heard was loaded from an address that the new queue may not have. */
  private keepingAddress(queue: readonly Track[], heard: number): readonly Track[] {
    const { url, fullAudioUrl } = this.current!
    return queue.map((track, place) =>
      place === heard && track.url !== url ? { ...track, url, fullAudioUrl } : track,
    )
  }

  /** A summary that was heard in between is over: what the reader listened to before waits where it was left. */
  endSummary() {
    if (this.owner !== 'summary') return
    const kept = this.needs.memory?.read()
    this.stopAndClearPlayer()
    this.restore(kept)
    this.remember()
  }

  /** Ends everything: nothing is heard, nothing is shown. */
  stopAndClearPlayer() {
    this.replaceSharedQueue([])
    this.needs.floor.leave(this)
  }

  /**
   * Only while the reader has the app before them: a phone must not begin to speak in a pocket. False when it didn't
   * begin, because something else was chosen meanwhile or the device refused. `source` names the button, for reports.
   */
  async playWithLifecycleCheck(source = 'autoplay'): Promise<boolean> {
    const { lifecycle, reports } = this.needs
    if (this.current && !lifecycle.isInForeground) {
      reports?.refused('lifecycle', source, this.owner)
      return false
    }
    try {
      return await this.begin()
    } catch (error) {
      reports?.refused('activation', source, this.owner, error)
      return false
    }
  }

  /** Whoever drives has the phone in a pocket, and the app before them all the same. Rejects when the phone refuses. */
  async begin(): Promise<boolean> {
    const track = this.current
    const { output, floor } = this.needs
    if (!track) return false
    if (this.phase === 'failed' || this.waiting) {
      this.setbacks.forgetMissing()
      this.missing = undefined
      this.load(this.index, false, this.sound.position)
    }
    if (this.phase === 'ended') output.seek(0)
    floor.take(this)
    await output.play()
    return this.current === track
  }

  pause() {
    this.needs.output.pause()
    // What waits for the network or for its turn is not loaded, and doesn't tell.
    this.sound = { ...this.sound, isPlaying: false }
    this.remember()
  }

  toggle() {
    const source = this.owner === 'threeMin' ? 'manual_play_express' : 'manual_play_article'
    if (this.isPlaying) this.pause()
    else void this.playWithLifecycleCheck(source)
  }

  /** With the phone in a pocket too: whoever asks from there wants it to speak. */
  private wished(wish: Wish) {
    if (wish === 'toggle') this.wished(this.isPlaying ? 'pause' : 'play')
    else if (wish === 'play') this.begin().catch(() => {})
    else this[wish]()
  }

  /** Goes on with the entry that the reader points at; silent if it was silent. */
  goTo(index: number) {
    this.goOnWith(index)
    this.isPicked = true
  }

  /** On the large screen whoever turns to another entry hears it, also after a pause. */
  turn(step: () => void) {
    step()
    if (!this.isPlaying) void this.playWithLifecycleCheck()
  }

  next() {
    if (this.nextIndex !== undefined) this.goOnWith(this.nextIndex)
  }

  previous() {
    if (this.index > 0) this.goOnWith(this.index - 1)
    else this.seek(0)
  }

  seek(position: number) {
    const place = clamp(position, 0, this.sound.duration || Number.POSITIVE_INFINITY)
    // At once: a browser may take a while to get there, and tells only then.
    this.sound = { ...this.sound, position: place }
    if (!this.waiting && this.phase !== 'failed') this.needs.output.seek(place)
  }

  skipForward10() {
    this.seek(Math.trunc(this.sound.position) + 10)
  }

  skipBack10() {
    this.seek(Math.trunc(this.sound.position) - 10)
  }

  setSpeed(speed: number) {
    this.speed = speed
    this.needs.output.setSpeed(speed)
    this.remember()
  }

  cycleSpeed() {
    const step = playbackSpeedSteps.indexOf(this.speed)
    this.setSpeed(playbackSpeedSteps[(step + 1) % playbackSpeedSteps.length]!)
  }

  setVolume(volume: number) {
    this.volume = clamp(volume, 0, 1)
    this.needs.output.setVolume(this.volume)
  }

  private goOnWith(index: number) {
    if (!this.queue[index]) return
    this.isPicked = false
    this.missing = undefined
    this.load(index, this.isPlaying)
    this.remember()
  }

  /** Also in the background, where what was begun may go on. Where the device refuses, the sound is a paused one. */
  private load(index: number, isPlaying: boolean, position = 0) {
    if (index !== this.index) this.isGoingBack = index < this.index
    this.index = index
    this.attempt++
    this.waiting = undefined
    this.sound = this.current ? { ...silence, phase: 'loading', isPlaying, position } : silence
    this.needs.output.load(this.current, position)
    if (isPlaying) this.needs.output.play().catch(() => {})
  }

  private prepareNext() {
    this.needs.output.prepare(this.queue[this.index + 1], this.queue.length > 1)
  }

  private soundChanged(sound: Sound) {
    // The last words of what isn't loaded any more.
    if (this.waiting) return
    const { phase, isPlaying, position } = this.sound
    if (sound.phase === 'failed') return this.onFailure(isPlaying, position)
    // Played again, the last one begins anew: there it waits.
    const isOver = sound.phase === 'ended' && this.nextIndex === undefined
    this.sound = isOver ? { ...sound, position: 0 } : sound
    if (sound.isPlaying && !isPlaying) this.needs.floor.take(this)
    this.needs.memory?.follow(this)
    if (sound.phase === phase) return
    if (sound.phase === 'ready') {
      if (sound.duration >= shortest) this.setbacks.forgetMissing()
      this.prepareNext()
      this.remember()
    } else if (sound.phase === 'ended' && isPlaying) {
      if (Math.max(sound.duration, sound.position) < shortest) return this.passOver('short', isPlaying)
      this.isPicked = false
      void this.follow()
    }
  }

  private async follow() {
    const { interlude, current } = this
    if (interlude && this.nextIndex !== undefined) {
      // It goes on, and can be paused.
      this.sound = { ...this.sound, isPlaying: true }
      await interlude()
      // Meanwhile the listener may have chosen something else, or silence.
      if (this.current !== current || this.phase !== 'ended' || !this.isPlaying) return
    }
    if (this.nextIndex === undefined) return this.pause()
    this.load(this.nextIndex, true)
    this.remember()
  }

  /** What tells that a recording which is waited for still comes. */
  private get signs() {
    const { phase, position, duration } = this.sound
    const isAwaited = this.isPlaying && phase === 'loading' && !this.waiting
    return isAwaited && [this.attempt, position, duration]
  }

  private onFailure(isPlaying: boolean, position: number, why: Breakage['why'] = 'failed') {
    if (this.phase === 'failed') return
    switch (this.setbacks.consequenceAt(position)) {
      case 'waitForNetwork':
        return void this.cutOff(isPlaying, position)
      case 'tryAgain':
        return this.load(this.index, isPlaying, position)
      case 'passOver':
        return void this.findFault(isPlaying, position, () => this.passOver(why))
      case 'giveUp':
        return void this.findFault(isPlaying, position, () => {
          this.tellBroken(why)
          this.giveUp()
        })
    }
  }

  /** Without the internet no recording is to blame: the current one waits. */
  private async findFault(isPlaying: boolean, position: number, blame: () => void) {
    this.sound = { ...this.sound, phase: 'loading', isPlaying, position }
    const isAwaited = this.waitFor('word')
    const hasInternet = await this.setbacks.hasInternet()
    // Meanwhile the listener may have chosen something else.
    if (!isAwaited()) return
    if (hasInternet) blame()
    else void this.cutOff(this.isPlaying, this.sound.position)
  }

  private giveUp() {
    this.waitFor('reader')
    this.sound = { ...this.sound, phase: 'failed' }
    this.pause()
  }

  /** There is nothing to hear in the current entry. */
  private passOver(why: Breakage['why'], isPlaying = this.isPlaying) {
    const { current, index } = this
    if (current?.otherwise) {
      const other = { ...current, url: current.otherwise, otherwise: undefined }
      this.queue = this.queue.map((track) => (track === current ? other : track))
      return this.load(index, isPlaying)
    }
    this.tellBroken(why)
    this.missing = current
    const next = this.isGoingBack && index > 0 ? index - 1 : this.nextIndex
    const mayGoOn = this.setbacks.mayPassOver(this.queue.length)
    if (isPlaying && !this.isPicked && next !== undefined && mayGoOn) this.load(next, true)
    else this.giveUp()
  }

  private tellBroken(why: Breakage['why']) {
    const { current, owner, isPicked, sound } = this
    if (current) this.needs.reports?.broken(current, { owner, why, isPicked, duration: sound.duration })
  }

  /** It goes on where it was as soon as the internet is there again, also on a locked phone. */
  private async cutOff(isPlaying: boolean, position: number) {
    this.sound = { ...this.sound, phase: 'failed', isPlaying, position }
    const isStillCutOff = this.waitFor('network')
    const isAwaited = () => isStillCutOff() && this.isPlaying
    if (await this.setbacks.internetReturns(isAwaited)) this.followNetwork(true)
    else if (isAwaited()) this.pause()
  }

  /** Until something is loaded again. */
  private waitFor(what: Waiting['for']): () => boolean {
    const waiting = { for: what, since: Date.now() }
    this.waiting = waiting
    return () => this.waiting === waiting
  }

  /** Phones tell of a network, not of where it leads. */
  private followNetwork(isOnline: boolean) {
    const { waiting, sound, isPlaying } = this
    this.setbacks.isOnline = isOnline
    if (!isOnline || !(this.isCutOff || (isPlaying && sound.phase === 'loading'))) return
    this.load(this.index, isPlaying && !(waiting && isForgotten(waiting.since)), sound.position)
  }

  private remember() {
    this.needs.memory?.write(this)
  }

  private restore(kept: KeptQueue | undefined) {
    if (!kept) return
    const { queue, index, owner, speed, position, duration } = kept
    this.queue = queue
    this.index = index
    this.owner = owner
    this.waitFor('reader')
    this.sound = { ...silence, position, duration }
    if (speed !== 1) this.setSpeed(speed)
  }
}
