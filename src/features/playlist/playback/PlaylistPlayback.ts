import { makeAutoObservable, reaction, when } from 'mobx'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import type { Track } from '@/features/audio/player/Track'
import type { SavedAudio } from '../data/SavedAudio'
import type { PlaybackSource, PlaylistEvents } from '../PlaylistEvents'
import type { PlaylistProvider } from '../PlaylistProvider'
import { playlistTrack, type Recordings } from './playlistTrack'
import { shuffled } from './shuffled'

const summaryKey = 'play_audio_summary'

interface Needs {
  playlist: Pick<PlaylistProvider, 'items'>
  player: GlobalAudioService
  recordings: Recordings
  preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>
  events: PlaylistEvents
}

/** The playlist in the app's one player. */
export class PlaylistPlayback {
  /** Short versions instead of whole articles. */
  isSummaryMode: boolean
  private isMixed = false
  private stopCounting = () => {}

  constructor(private readonly needs: Needs) {
    this.isSummaryMode = needs.preferences.getBool(summaryKey) ?? false
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    reaction(() => needs.playlist.items, this.followList)
  }

  /** The player goes through the playlist, and not through a section or the bulletin. */
  get isOn(): boolean {
    return this.needs.player.owner === 'playlist' && this.needs.player.current !== undefined
  }

  get isPlaying(): boolean {
    return this.isOn && this.needs.player.isPlaying
  }

  get isShuffled(): boolean {
    return this.isOn && this.isMixed && !this.isFromCar
  }

  /** Who drives chooses between articles and summaries in the car: here the switch above the list counts. */
  private get isFromCar(): boolean {
    return this.needs.player.current?.entrance === 'car'
  }

  /** Whatever the player was given by whom: the entry of this article is the one that is heard. */
  get currentId(): number | undefined {
    return this.needs.player.current?.newsId
  }

  /** So that nobody waits for a recording that nobody has asked for yet. */
  askAhead() {
    const { playlist, recordings } = this.needs
    for (const audio of playlist.items) recordings.prepare(this.trackOf(audio).url)
  }

  /** The whole list, from its first entry or from where it was left. One that can't be had holds up no other. */
  startGlobalPlayback() {
    const { playlist, player } = this.needs
    if (playlist.items.length === 0) return
    if (this.isPlaying) return player.pause()
    const isMissing = this.isOn && player.missing === player.current
    const isOver = isMissing || player.phase === 'ended'
    if (isMissing && player.nextIndex !== undefined) player.next()
    else if (isOver && this.isShuffled) this.mix()
    else if (isOver || !this.isOn) this.fill(playlist.items)
    else if (this.isFromCar) this.fill(playlist.items, this.placeOf(this.currentId))
    void this.play('playlist_header_toggle', 'playlist_header')
  }

  /** A tap on what is heard pauses it, and the next one goes on: nobody who pauses wants to hear it from the start. */
  selectPlaylistItem(audio: SavedAudio) {
    const { playlist, player } = this.needs
    const isCurrent = audio.id === this.currentId
    if (isCurrent && player.isPlaying) return player.pause()
    const isQueued = this.isOn && !this.isMixed && !this.isFromCar
    if (!isQueued) this.fill(playlist.items, this.placeOf(audio.id))
    else if (!isCurrent) player.goTo(player.queue.findIndex(({ newsId }) => newsId === audio.id))
    void this.play('playlist_validation_restore', 'playlist_item')
  }

  toggleShuffle() {
    const { items } = this.needs.playlist
    if (items.length === 0) return
    if (this.isShuffled) {
      this.isMixed = false
      this.followList()
      return void this.play('playlist_shuffle_restore', 'playlist_shuffle')
    }
    this.mix()
    void this.play('playlist_shuffle_start', 'playlist_shuffle')
  }

  /** The same article in its other version waits until it is played. */
  changeAudioMode(isSummaryMode: boolean) {
    const { player, playlist, preferences } = this.needs
    this.isSummaryMode = isSummaryMode
    void preferences.setBool(summaryKey, isSummaryMode)
    if (!this.isOn) return
    player.pause()
    const order = player.queue.flatMap(({ newsId }) => playlist.items.find(({ id }) => id === newsId) ?? [])
    const isMixed = this.isShuffled
    this.fill(
      order,
      Math.max(
        0,
        order.findIndex(({ id }) => id === this.currentId),
      ),
    )
    this.isMixed = isMixed
  }

  toggleGlobalBar() {
    const { player } = this.needs
    if (player.isPlaying) player.pause()
    else void this.play('playlist_global_bar_toggle', 'playlist_controls')
  }

  /** Its reader has left. */
  forget() {
    this.isSummaryMode = false
    if (this.isOn) this.needs.player.stopAndClearPlayer()
  }

  private placeOf(wanted: number | undefined): number {
    return this.needs.playlist.items.findIndex(({ id }) => id === wanted)
  }

  private fill(items: readonly SavedAudio[], start?: number) {
    this.isMixed = false
    this.needs.player.replaceSharedQueue(items.map(this.trackOf), { start, owner: 'playlist' })
  }

  private mix() {
    this.fill(shuffled(this.needs.playlist.items))
    this.isMixed = true
  }

  private trackOf(audio: SavedAudio) {
    return playlistTrack(audio, this.needs.recordings, this.isSummaryMode)
  }

  /** What is added, moved or taken away on the screen is so in the player too; only what is heard is heard to its end. */
  private followList() {
    const { player, playlist } = this.needs
    const { current, queue, index } = player
    if (!this.isOn || !current) return
    // As they stand in the queue: a car fills it with the versions that its driver wants.
    const tracks = playlist.items.map(
      (audio) => queue.find(({ newsId }) => newsId === audio.id) ?? this.trackOf(audio),
    )
    const placeOf = (track: Track) => {
      const place = queue.indexOf(track)
      return place < 0 ? queue.length : place
    }
    if (this.isMixed) tracks.sort((a, b) => placeOf(a) - placeOf(b))
    if (tracks.includes(current)) return player.rearrange(tracks)
    // Where it stood among those that are left.
    const start = tracks.filter((track) => placeOf(track) < index).length
    if (player.isPlaying)
      return player.rearrange([...tracks.slice(0, start), current, ...tracks.slice(start)])
    if (tracks.length === 0) return player.stopAndClearPlayer()
    player.replaceSharedQueue(tracks, { start, owner: 'playlist' })
  }

  /** It counts as played once there is something to hear. */
  private async play(label: string, source: PlaybackSource) {
    const { player, playlist, events } = this.needs
    const { owner } = player
    this.stopCounting()
    const stop = when(
      () => player.isPlaying && player.phase === 'ready' && player.sound.duration >= 1,
      () => {
        const audio = playlist.items.find(({ id }) => id === this.currentId)
        if (audio && player.owner === owner) events.played(audio, source, this.isSummaryMode)
      },
    )
    this.stopCounting = stop
    if (!(await player.playWithLifecycleCheck(label))) stop()
  }
}
