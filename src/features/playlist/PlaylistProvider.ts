import { makeAutoObservable, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import { ApiException } from '@/core/network/failures/ApiException'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { PlaylistMemory } from './data/PlaylistMemory'
import type { PlaylistRepository } from './data/PlaylistRepository'
import type { SavedAudio } from './data/SavedAudio'

interface Needs {
  session: Pick<ReaderSession, 'isSignedIn' | 'reader' | 'onChange'>
  repository: Pick<PlaylistRepository, 'getPlaylist' | 'saveAudio' | 'removeAudio'>
  memory: PlaylistMemory
  analytics: Pick<AnalyticsService, 'ensureUsage' | 'recordUsage' | 'updateProfile'>
}

/** What the reader wants to hear, in the order in which they want to hear it. */
export class PlaylistProvider {
  items: readonly SavedAudio[] = []
  /** The account or this phone has told: without entries it is an empty list. */
  isKnown = false
  isLoading = false
  /** Why the account could not be asked; the list may be an older one. */
  failure: unknown = undefined
  /** What to tell a reader whose latest wish was not fulfilled. */
  errorMessage: string | undefined = undefined
  private isArranged = false
  private readonly latest = new Latest()
  /** What the account is being told, one thing after the other. */
  private changes: Promise<unknown> = Promise.resolve()

  constructor(private readonly needs: Needs) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    needs.session.onChange((isSignedIn) => {
      if (isSignedIn) void this.load()
      else this.forget()
    })
  }

  contains(id: number): boolean {
    return this.items.some((item) => item.id === id)
  }

  async load(): Promise<void> {
    const { session, memory, repository } = this.needs
    if (!session.isSignedIn) return this.forget()
    const isCurrent = this.latest.start()
    this.isLoading = true
    const kept = this.items.length === 0 ? memory.read(this.reader) : undefined
    if (kept) {
      this.items = kept.items
      this.isKnown = true
      this.isArranged = kept.isArranged
    }
    try {
      await this.changes
      const items = await repository.getPlaylist()
      if (!isCurrent()) return
      runInAction(() => this.show(this.inReadersOrder(items)))
      if (items.length > 0) this.needs.analytics.ensureUsage('playlist', items.length)
    } catch (error) {
      log.debug(`[PLAYLIST] ${error}`)
      if (isCurrent()) runInAction(() => (this.failure = error))
    } finally {
      if (isCurrent()) runInAction(() => (this.isLoading = false))
    }
  }

  /** True when it is on the list then. What comes back after it was taken away gets its old place. */
  async addAudio(audio: SavedAudio, place = this.items.length): Promise<boolean> {
    const { reader } = this
    this.errorMessage = undefined
    if (this.contains(audio.id)) return true
    try {
      await this.tell(() => this.needs.repository.saveAudio(audio))
    } catch (error) {
      const isInvalid =
        error instanceof ApiException && error.data?.failure_reason === 'invalid_playlist_resource'
      return this.fail(
        isInvalid
          ? 'No pudimos guardar el audio porque el contenido no tiene información válida'
          : 'No pudimos guardar el audio en la lista',
        error,
      )
    }
    runInAction(() => this.insert(audio, place, reader))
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
      return true
    } catch (error) {
      runInAction(() => this.insert(audio, place, reader))
      return this.fail('No se pudo eliminar el audio de la lista', error)
    }
  }

  /** The reader's own order. The account knows none, so the device keeps it. */
  setItems(items: readonly SavedAudio[]) {
    this.isArranged = true
    this.show(items)
  }

  forget() {
    this.latest.cancel()
    this.items = []
    this.isKnown = false
    this.isArranged = false
    this.isLoading = false
    this.failure = undefined
    this.errorMessage = undefined
    this.needs.memory.clear()
  }

  private get reader() {
    return this.needs.session.reader?.uid ?? ''
  }

  /** Unless somebody else reads by now. */
  private insert(audio: SavedAudio, place: number, reader: string) {
    if (this.contains(audio.id) || this.reader !== reader) return
    if (place < this.items.length) this.isArranged = true
    this.show([...this.items.slice(0, place), audio, ...this.items.slice(place)])
  }

  private show(items: readonly SavedAudio[]) {
    this.items = items
    this.isKnown = true
    this.failure = undefined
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

  /** In the order of the reader's wishes. A list that is on its way would not know of this one: it is asked for anew. */
  private tell(change: () => Promise<void>): Promise<void> {
    const told = this.changes.then(change)
    this.changes = told.catch(() => {})
    if (this.isLoading) void this.load()
    return told
  }

  private fail(message: string, error: unknown): false {
    log.debug(`[PLAYLIST] ${message}: ${error}`)
    runInAction(() => (this.errorMessage = message))
    return false
  }
}
