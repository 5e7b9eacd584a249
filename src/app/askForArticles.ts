import { reaction } from 'mobx'
import type { Services } from './services/Services'

/** Asks for an article as soon as its address is known: it is on its way while its screen is still being made. */
export function askForArticles({ router, late }: Pick<Services, 'router' | 'late'>): () => void {
  return reaction(
    () => router.current,
    ({ route, params }) => {
      const id = Number(params.idArticle)
      if (route.name === 'article-detail' && id > 0) {
        late.do(({ articles }) => articles.getDetailArticle(articles.page(id)))
      }
    },
    { fireImmediately: true },
  )
}
