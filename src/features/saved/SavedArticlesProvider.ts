import { makeAutoObservable, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException, failureKindOf } from '@/core/network/failures/ApiException'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { whyItFailed } from '@/core/network/failures/readerMessages'
import type { ReaderSession } from '@/core/session/ReaderSession'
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

/** What the reader keeps to read later. */
export class SavedArticlesProvider {
  items: readonly SavedArticle[] = []
  isLoading = false
  errorMessage: string | undefined = undefined
  /** Why the list could not be had. */
  failure: unknown = undefined
  /** When the list last came from elsewhere, and articles on the screen may have changed their mark by themselves. */
  arrivedAt = Number.NEGATIVE_INFINITY
  private readonly latest = new Latest()
  private loaded: Promise<void> | undefined

  constructor(private readonly needs: Needs) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    needs.session.onChange((isSignedIn) => {
      if (isSignedIn) void this.ensureLoaded()
      else this.forget()
    })
  }

  private get ids(): ReadonlySet<number> {
    return new Set(this.items.map(({ id }) => id))
  }

  isSaved(id: number): boolean {
    return this.ids.has(id)
  }

  /** Once for each reader, so that what they have saved is marked wherever it stands. */
  ensureLoaded(): Promise<void> {
    if (!this.needs.session.isSignedIn) return Promise.resolve()
    return this.loaded ?? this.loadSavedArticles()
  }

  /** Anew, unless the list is on its way already. */
  loadSavedArticles(): Promise<void> {
    if (!this.loaded || !this.isLoading) this.loaded = this.load()
    return this.loaded
  }

  private async load(): Promise<void> {
    const { repository, copies } = this.needs
    const isCurrent = this.latest.start()
    this.isLoading = true
    this.errorMessage = undefined
    this.failure = undefined
    if (this.items.length === 0) {
      const kept = await copies.list()
      if (isCurrent() && kept.length > 0) this.arrive(kept)
    }
    try {
      const items = await repository.list()
      if (!isCurrent()) return
      this.arrive(items)
      this.follow(items)
    } catch (error) {
      if (isCurrent()) {
        this.fail('Error al cargar los artículos guardados', error)
        runInAction(() => {
          this.failure = error
        })
        this.needs.connection?.reloadOnReturn(error, this.ensureLoaded)
        this.loaded = undefined
      }
    } finally {
      if (isCurrent())
        runInAction(() => {
          this.isLoading = false
        })
    }
  }

  /** True when the article is saved then. Whoever isn't signed in is asked to, and finds it saved afterwards. */
  async saveArticle(article: SavedArticle): Promise<boolean> {
    const { session, repository } = this.needs
    if (article.id <= 0 || article.url.trim() === '') {
      this.errorMessage = 'No pudimos guardar el artículo porque el contenido no tiene información válida'
      return false
    }
    if (!(await session.ensureSignedIn())) return false
    // A list that was asked for before would not have it yet.
    await this.ensureLoaded()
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
    const others = this.items.filter(({ id }) => id !== article.id)
    this.change(this.isSaved(article.id) ? this.replaced(article) : [article, ...others])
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

  private replaced(article: SavedArticle) {
    return this.items.map((item) => (item.id === article.id ? article : item))
  }

  private change(items: readonly SavedArticle[]) {
    const { isLoading } = this
    this.latest.cancel()
    this.isLoading = false
    this.show(items)
    this.follow(items)
    // The list that was on its way may not know of the change.
    if (isLoading) void this.loadSavedArticles()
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

  private arrive(items: readonly SavedArticle[]) {
    const known = this.ids
    if (items.some(({ id }) => !known.has(id))) this.arrivedAt = Date.now()
    this.show(items)
  }

  private show(items: readonly SavedArticle[]) {
    runInAction(() => {
      this.items = items
      this.errorMessage = undefined
    })
  }

  private fail(what: string, error: unknown) {
    log.debug(`[SAVED] ${what}: ${error}`)
    runInAction(() => {
      // The general words for a status name a button that isn't there.
      const why =
        failureKindOf(error) === 'status' ? whyItFailed('status', false) : describeRequestError(error)
      this.errorMessage = `${what}: ${why}`
    })
  }

  private forget() {
    this.latest.cancel()
    this.loaded = undefined
    this.items = []
    this.isLoading = false
    this.errorMessage = undefined
    void this.needs.copies.clear()
  }
}
