import { Loaded } from '@/core/async/Loaded'
import type { Connection } from '@/core/network/connection/Connection'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { ContentRepository } from '../data/ContentRepository'
import type { SideModule } from '../data/SideModule'

export interface ArticleNeeds {
  repository: ContentRepository
  now?: () => number
  /** An article is there to be read; what its readers may want next can be made ready. */
  onOpened?: (article: ArticleDetail) => void
  connection?: Pick<Connection, 'reloadOnReturn'>
}

/** All that the screen of one article shows. */
export class ArticlePage {
  readonly text: Loaded<ArticleDetail>
  /** The lists that stand under every article of its section. */
  readonly lists: Loaded<readonly SideModule[], string>

  constructor(
    readonly id: number,
    { repository, now: clock, onOpened, connection }: ArticleNeeds,
  ) {
    this.text = new Loaded((_, isForced) => repository.getArticleDetail(id, isForced), {
      lifetime: () => repository.lifetimeOf(id),
      clock,
      onAnswer: (article, { isForced }) => {
        void (isForced ? this.lists.refresh() : this.lists.ask())
        onOpened?.(article)
      },
    })
    this.lists = new Loaded((section, isForced) => repository.getSectionsArticle(section, isForced), {
      question: () => this.text.value?.section,
      connection,
    })
  }
}
