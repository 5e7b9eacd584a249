import { makeAutoObservable } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { Loaded } from '@/core/async/Loaded'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException, failureKindOf } from '@/core/network/failures/ApiException'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { whyItFailed } from '@/core/network/failures/readerMessages'
import { concernsNobody } from '@/core/session/concernsNobody'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { minutes } from '@/core/time/durations'
import type { SavedArticle } from './data/SavedArticle'
import type { SavedArticlesRepository } from './data/SavedArticlesRepository'
import type { SavedCopies } from './data/SavedCopies'

interface Needs {
  session: Pick<ReaderSession, 'isSignedIn' | 'ensureSignedIn' | 'onChange'>
  repository: Pick<SavedArticlesRepository, 'list' | 'add' | 'remove'>
  copies: Pick<SavedCopies, 'list' | 'follow' | 'clear'>
  connection?: Pick<Connection, 'reloadOnReturn'>
  analytics: Pick<AnalyticsService, 'updateProfile'>
}

/** The reader's other devices change it too; but nobody is asked at every look. */
const goodFor = 15 * minutes

/** What the reader keeps to read later. */
export class SavedArticlesProvider {
  readonly list: Loaded<readonly SavedArticle[], true>
  /** Why the reader's last wish could not be fulfilled. */
  errorMessage: string | undefined = undefined
  /** When the list last came from elsewhere, and articles on the screen may have changed their mark by themselves. */
  arrivedAt = Number.NEGATIVE_INFINITY

  constructor(private readonly needs: Needs) {
    const { connection, repository, session } = needs
    this.list = new Loaded(
      async () => {
        if (!this.list.value) await this.showCopies()
        return repository.list().catch((error) => {
          log.debug(`Error al cargar los artículos guardados: ${error}`)
          throw error
        })
      },
      {
        question: () => session.isSignedIn || undefined,
        lifetime: () => goodFor,
        connection,
        onAnswer: (items, { before }) => {
          this.noteArrival(items, before)
          this.follow(items)
        },
      },
    )
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    session.onChange((isSignedIn) => {
      if (isSignedIn) void this.ensureLoaded()
      else this.forget()
    })
  }

  get items(): readonly SavedArticle[] {
    return this.list.value ?? []
  }

  private get ids(): ReadonlySet<number> {
    return new Set(this.items.map(({ id }) => id))
  }

  isSaved(id: number): boolean {
    return this.ids.has(id)
  }

  /** So that what the reader has saved is marked wherever it stands. */
  ensureLoaded(): Promise<void> {
    return this.list.ask()
  }

  /** Anew, unless the list is on its way already. */
  loadSavedArticles(): Promise<void> {
    return this.list.isLoading ? this.list.ask() : this.list.refresh()
  }

  /** True when the article is saved then. Whoever isn't signed in is asked to, and finds it saved afterwards. */
  async saveArticle(article: SavedArticle): Promise<boolean> {
    const { session, repository } = this.needs
    this.errorMessage = undefined
    if (article.id <= 0 || article.url.trim() === '') {
      this.errorMessage = 'No pudimos guardar el artículo porque el contenido no tiene información válida'
      return false
    }
    if (!(await session.ensureSignedIn())) return false
    // Without one, nobody knows what else the reader has saved.
    if (!this.list.value) await this.ensureLoaded()
    try {
      await repository.add(article)
    } catch (error) {
      // The session had ended without anybody noticing: the reader signs in once more, and the wish holds. Whoever has
      // signed out themselves wants nothing more.
      const hasEnded = error instanceof ApiException && error.statusCode === 401
      if (!session.isSignedIn) return hasEnded && this.saveArticle(article)
      this.fail('Error al guardar el artículo', error)
      return false
    }
    const { items } = this
    const replaced = items.map((item) => (item.id === article.id ? article : item))
    this.change(this.isSaved(article.id) ? replaced : [article, ...items])
    return true
  }

  async removeSavedArticle(id: number): Promise<boolean> {
    try {
      await this.needs.repository.remove(id)
      this.change(this.items.filter((item) => item.id !== id))
      return true
    } catch (error) {
      this.fail('Error al eliminar el artículo', error)
      return false
    }
  }

  /** The rest follows from the account's answer, which also knows what another tab or device has saved meanwhile. */
  private change(items: readonly SavedArticle[]) {
    // A list that is on its way may not know of the change.
    this.list.forget()
    this.list.put(items)
    void this.list.refresh()
    this.errorMessage = undefined
  }

  /** What the device has of them is there at once, also without a network. */
  private async showCopies() {
    const kept = await this.needs.copies.list()
    if (kept.length === 0) return
    this.noteArrival(kept)
    this.list.put(kept)
  }

  private noteArrival(items: readonly SavedArticle[], before: readonly SavedArticle[] = []) {
    const known = new Set(before.map(({ id }) => id))
    if (items.some(({ id }) => !known.has(id))) this.arrivedAt = Date.now()
  }

  /** The reader's account has them now: what else goes by it. */
  private follow(items: readonly SavedArticle[]) {
    const { analytics, copies } = this.needs
    void copies.follow(items)
    analytics.updateProfile({
      Tiene_Articulos_Guardados: items.length > 0,
      Cantidad_Articulos_Guardados: items.length,
    })
  }

  private fail(what: string, error: unknown) {
    log.debug(`[SAVED] ${what}: ${error}`)
    if (concernsNobody(error, this.needs.session)) return
    // The words for a single status are made for forms.
    const why = failureKindOf(error) === 'status' ? whyItFailed('status', false) : describeRequestError(error)
    this.errorMessage = `${what}: ${why}`
  }

  private forget() {
    this.list.forget()
    this.errorMessage = undefined
    void this.needs.copies.clear()
  }
}
