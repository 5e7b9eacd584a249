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

const reactionTime = 600

/** `place`: what the analytics learn besides, of where it was saved. */
export interface ArticleSaving {
  isSaved(id: number): boolean
  toggle(article: Omit<SavedArticle, 'savedAt'>, place?: EventParameters): void
}

/** "Guardar", wherever it stands, and what the reader is told about it. */
export class SaveForLater implements ArticleSaving {
  constructor(private readonly needs: Needs) {}

  isSaved = (id: number) => this.needs.saved.isSaved(id)

  toggle = (article: Omit<SavedArticle, 'savedAt'>, place?: EventParameters) => {
    // The mark may appear while the finger is on its way: then the reader still meant to save.
    const isMarkSeen = Date.now() - this.needs.saved.arrivedAt > reactionTime
    void (isMarkSeen && this.isSaved(article.id) ? this.remove(article.id) : this.save(article, place))
  }

  private async save(article: Omit<SavedArticle, 'savedAt'>, place?: EventParameters) {
    const { saved, session, snackBars, router, analytics } = this.needs
    if (!session.isSignedIn) snackBars.showTimed('Debes estar logeado para guardar el artículo')
    const url = cleanSavedArticleUrl(article.url)
    if (await saved.saveArticle({ ...article, url, savedAt: new Date() })) {
      const Articulo_ID = String(article.id)
      analytics.logEvent('save_news', { Articulo_ID, article_saveMethod: 'APP', ...place })
      const link = { label: 'artículos guardados', onPress: () => router.pushNamed('saved-articles') }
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
