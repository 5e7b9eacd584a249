import { makeAutoObservable, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { Loaded } from '@/core/async/Loaded'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { concernsNobody } from '@/core/session/concernsNobody'
import { forSameReader } from '@/core/session/forSameReader'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { PlaylistMemory } from './data/PlaylistMemory'
import type { PlaylistRepository } from './data/PlaylistRepository'
import type { SavedAudio } from './data/SavedAudio'

interface Needs {
  session: Pick<ReaderSession, 'isSignedIn' | 'reader' | 'onChange'>
  repository: Pick<PlaylistRepository, 'getPlaylist' | 'saveAudio' | 'removeAudio'>
  memory: PlaylistMemory
  connection?: Pick<Connection, 'reloadOnReturn'>
  analytics: Pick<AnalyticsService, 'ensureUsage' | 'recordUsage' | 'updateProfile'>
}

/** What the reader wants to hear, in the order in which they want to hear it. */
export class PlaylistProvider {
  /** What the account has, or what this phone remembers of it. */
  readonly list: Loaded<readonly SavedAudio[], string>
  /** What to tell a reader whose latest wish was not fulfilled. */
  errorMessage: string | undefined = undefined
  /** What the account has taken before anybody here knew its list. */
  private taken: readonly SavedAudio[] = []
  private isArranged = false
  /** What the account is being told, one thing after the other. */
  private changes: Promise<unknown> = Promise.resolve()
  /** What the account no longer has. */
  private readonly removed = new Set<number>()

  constructor(private readonly needs: Needs) {
    const { session, repository, connection } = needs
    const ask = async () => {
      await this.changes
      return this.inReadersOrder(await repository.getPlaylist())
    }
    this.list = new Loaded(ask, {
      question: () => (session.isSignedIn ? this.reader : undefined),
      connection,
      onAnswer: (items) => {
        this.follow(items)
        if (items.length > 0) needs.analytics.ensureUsage('playlist', items.length)
      },
    })
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    session.onChange((isSignedIn) => {
      if (isSignedIn) void this.load()
      else this.forget()
    })
  }

  get items(): readonly SavedAudio[] {
    return this.list.value ?? []
  }

  contains(id: number): boolean {
    return (this.list.value ?? this.taken).some((item) => item.id === id)
  }

  /** What is newer comes whenever it arrives: nobody misses what another device has added. */
  async load(): Promise<void> {
    if (this.items.length === 0) this.recall()
    await this.list.ask()
  }

  /** What this device has of it is there at once. The app may have changed that in another tab of the browser. */
  recall() {
    const kept = this.needs.memory.read(this.reader)
    if (!kept) return
    this.isArranged = kept.isArranged
    // The account may have more by now: only that says that there is nothing.
    if (kept.items.length > 0 || this.list.value) this.list.put(kept.items)
  }

  /**
   * True when it is on the list then: at its end, once the account has it. What comes back after it was taken away is in its
   * old place at once.
   */
  async addAudio(audio: SavedAudio, place?: number): Promise<boolean> {
    const { reader } = this
    this.errorMessage = undefined
    if (this.contains(audio.id)) return true
    const told = this.tell(() => this.needs.repository.saveAudio(audio))
    if (place !== undefined) this.insert(audio, reader, place)
    try {
      await told
    } catch (error) {
      // Where it could not be taken away either, the account still has it.
      if (this.removed.delete(audio.id)) runInAction(() => this.withdraw(audio.id, reader))
      const isInvalid =
        error instanceof ApiException && error.data?.failure_reason === 'invalid_playlist_resource'
      return this.fail(
        isInvalid
          ? 'No pudimos guardar el audio porque el contenido no tiene información válida'
          : 'No pudimos guardar el audio en la lista',
        error,
      )
    }
    this.removed.delete(audio.id)
    runInAction(() => this.insert(audio, reader, place))
    this.needs.analytics.recordUsage('playlist')
    return true
  }

  /** It is gone at once, and comes back if the account keeps it. */
  async removeAudio(id: number): Promise<boolean> {
    const { reader } = this
    const place = this.items.findIndex((item) => item.id === id)
    const audio = this.items[place]
    this.errorMessage = undefined
    if (!audio) return true
    const told = this.tell(() => this.needs.repository.removeAudio(id))
    this.show(this.items.filter((item) => item.id !== id))
    try {
      await told
      this.removed.add(id)
      return true
    } catch (error) {
      runInAction(() => this.insert(audio, reader, place))
      return this.fail('No se pudo eliminar el audio de la lista', error)
    }
  }

  /** The reader's own order. The account knows none, so the device keeps it. */
  setItems(items: readonly SavedAudio[]) {
    this.isArranged = true
    this.show(items)
  }

  forget() {
    this.list.forget()
    this.taken = []
    this.isArranged = false
    this.errorMessage = undefined
    this.changes = Promise.resolve()
    this.needs.memory.clear()
  }

  private get reader() {
    return this.needs.session.reader?.uid ?? ''
  }

  /** Unless somebody else reads by now. */
  private insert(audio: SavedAudio, reader: string, place = this.items.length) {
    if (this.contains(audio.id) || this.reader !== reader) return
    // One recording is no list: the account's own is on its way, and has it.
    if (!this.list.value) {
      this.taken = [...this.taken, audio]
      return
    }
    if (place < this.items.length) this.isArranged = true
    this.show([...this.items.slice(0, place), audio, ...this.items.slice(place)])
  }

  private withdraw(id: number, reader: string) {
    if (this.contains(id) && this.reader === reader) this.show(this.items.filter((item) => item.id !== id))
  }

  private show(items: readonly SavedAudio[]) {
    this.list.put(items)
    this.follow(items)
  }

  private follow(items: readonly SavedAudio[]) {
    this.needs.analytics.updateProfile({
      Tiene_Audios_Guardados: items.length > 0,
      Cantidad_Audios_Guardados: items.length,
    })
    this.needs.memory.write(this.reader, { items, isArranged: this.isArranged })
  }

  private inReadersOrder(items: readonly SavedAudio[]) {
    if (!this.isArranged) return items
    const places = new Map(this.items.map(({ id }, place) => [id, place]))
    const placeOf = ({ id }: SavedAudio) => places.get(id) ?? places.size
    return [...items].sort((a, b) => placeOf(a) - placeOf(b))
  }

  /**
   * In the order of the reader's wishes. A list that is on its way would not know of this one: it is asked for anew, as is
   * one that could not be had.
   */
  private tell(change: () => Promise<void>): Promise<void> {
    const told = this.changes.then(forSameReader(this.needs.session, change))
    this.changes = told.catch(() => {})
    const { value, isLoading, failure } = this.list
    if (isLoading || failure || !value) {
      this.list.forget()
      if (value) this.list.put(value)
      void this.load()
    }
    return told
  }

  private fail(message: string, error: unknown): false {
    log.debug(`[PLAYLIST] ${message}: ${error}`)
    if (!concernsNobody(error, this.needs.session)) runInAction(() => (this.errorMessage = message))
    return false
  }
}
