import { observable, runInAction } from 'mobx'
import type { AnalyticsService, EventParameters } from '@/core/analytics/AnalyticsService'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { Router } from '@/navigation/Router'
import type { SnackBars } from '@/ui/overlays/SnackBars'
import { cleanSavedArticleUrl, type SavedArticle } from './data/SavedArticle'
import type { SavedArticlesProvider } from './SavedArticlesProvider'

interface Needs {
  saved: SavedArticlesProvider
  session: Pick<ReaderSession, 'isSignedIn'>
  snackBars: Pick<SnackBars, 'show' | 'showTimed' | 'showWithLink'>
  router: Pick<Router, 'pushNamed'>
  analytics: Pick<AnalyticsService, 'logEvent'>
}

/** So many milliseconds later a reader has seen that something is saved, and may want it gone. */
const reactionTime = 600

const invitation = 'Debes estar logeado para guardar el artículo'

/** `place`: what the analytics learn besides, of where it was saved. `toGuests`: what guests read first. */
export interface ArticleSaving {
  /** As its reader wishes, or, to be `certain`, as the account has it. */
  isSaved(id: number, certain?: boolean): boolean
  toggle(article: Omit<SavedArticle, 'savedAt'>, place?: EventParameters, toGuests?: string): void
}

/** "Guardar", wherever it stands, and what the reader is told about it. */
export class SaveForLater implements ArticleSaving {
  /** A second tap on these is none: the first one is still being done, or has only just been. */
  private readonly changing = new Set<number>()
  /** Whether these shall be saved. The mark answers the finger: on a slow line nothing else would for a while. */
  private readonly wishes = observable.map<number, boolean>()

  constructor(private readonly needs: Needs) {}

  isSaved = (id: number, certain = false) =>
    (certain ? undefined : this.wishes.get(id)) ?? this.needs.saved.isSaved(id)

  toggle = async (article: Omit<SavedArticle, 'savedAt'>, place?: EventParameters, toGuests = invitation) => {
    const { id } = article
    if (this.changing.has(id)) return
    this.changing.add(id)
    // The mark may appear while the finger is on its way: then the reader still meant to save.
    const isMarkSeen = Date.now() - this.needs.saved.arrivedAt > reactionTime
    const isUnwanted = isMarkSeen && this.isSaved(id)
    if (this.needs.session.isSignedIn) runInAction(() => this.wishes.set(id, !isUnwanted))
    else this.needs.snackBars.showTimed(toGuests)
    await (isUnwanted ? this.remove(id) : this.save(article, place))
    runInAction(() => this.wishes.delete(id))
    setTimeout(() => this.changing.delete(id), reactionTime)
  }

  private async save(article: Omit<SavedArticle, 'savedAt'>, place?: EventParameters) {
    const { saved, snackBars, router, analytics } = this.needs
    const url = cleanSavedArticleUrl(article.url)
    if (await saved.saveArticle({ ...article, url, savedAt: new Date() })) {
      const Articulo_ID = String(article.id)
      analytics.logEvent('save_news', { Articulo_ID, article_saveMethod: 'APP', ...place })
      const open = () => router.pushNamed('saved-articles')
      const link = { label: 'artículos guardados', icon: 'bookmark', onPress: open } as const
      snackBars.showWithLink('Agregado a', link, 'saved')
    } else if (saved.errorMessage) snackBars.showTimed(saved.errorMessage)
  }

  private async remove(id: number) {
    const { saved, snackBars } = this.needs
    if (await saved.removeSavedArticle(id))
      snackBars.show('Artículo eliminado de guardados', { about: 'saved' })
    else if (saved.errorMessage) snackBars.showTimed(saved.errorMessage)
  }
}
