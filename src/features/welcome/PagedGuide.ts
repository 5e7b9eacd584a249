import { makeAutoObservable } from 'mobx'

/** Which page of a guide the reader is on. */
export class PagedGuide {
  currentPage = 0

  constructor(readonly pageCount: number) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get isLast() {
    return this.currentPage + 1 === this.pageCount
  }

  show(page: number) {
    if (page >= 0 && page < this.pageCount) this.currentPage = page
  }

  /** Whoever opens the guide again begins at its first page. */
  close() {
    this.currentPage = 0
  }
}
