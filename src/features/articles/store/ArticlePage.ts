import { makeAutoObservable, observableRef } from 'mobx'
import { Latest } from '@/core/async/latest'
import { ApiException } from '@/core/network/failures/ApiException'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { SideModule } from '../data/SideModule'

/** All that the screen of one article shows. Only loads of that article write to it. */
export class ArticlePage {
  article?: ArticleDetail = undefined
  sections: readonly SideModule[] = []
  /** Why the last load failed. */
  loadError: unknown = undefined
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
      loadError: observableRef,
      freshUntil: false,
      load: observableRef,
      latestLoad: false,
    })
  }

  /** The newsroom says that there is no such article. */
  get isMissing(): boolean {
    return this.loadError instanceof ApiException && this.loadError.statusCode === 404
  }

  get isLoading(): boolean {
    return this.load !== undefined
  }
}
