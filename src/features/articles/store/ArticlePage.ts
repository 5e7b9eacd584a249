import { makeAutoObservable, observableRef } from 'mobx'
import { Latest } from '@/core/async/latest'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { SideModule } from '../data/SideModule'

/** `missing`: there is no such article. `unreachable`: it may be there, but no answer came. */
export type ArticleLoadError = 'missing' | 'unreachable'

/** All that the screen of one article shows. Only loads of that article write to it. */
export class ArticlePage {
  article?: ArticleDetail = undefined
  sections: readonly SideModule[] = []
  loadError?: ArticleLoadError = undefined
  /** Epoch milliseconds until which the article counts as new. */
  freshUntil = 0

  /** The load under way, if any. */
  load?: Promise<void> = undefined
  readonly latestLoad = new Latest()

  constructor(readonly id: number) {
    makeAutoObservable(this, {
      id: false,
      article: observableRef,
      sections: observableRef,
      freshUntil: false,
      load: observableRef,
      latestLoad: false,
    })
  }

  get isLoading(): boolean {
    return this.load !== undefined
  }
}
