import { makeAutoObservable } from 'mobx'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

const storageKey = 'font_size_article'

export const fontSizeSteps = { smallest: -3, normal: 0, largest: 3 } as const

/** How much larger or smaller than normal the reader wants the text of articles, in points. */
export class ArticleFontSize {
  private chosen?: number = undefined

  constructor(private readonly preferences: Pick<SharedPreferencesService, 'getNumber' | 'setNumber'>) {
    makeAutoObservable<this, 'preferences'>(this, { preferences: false }, { autoBind: true })
  }

  get step(): number {
    const step = this.chosen ?? this.preferences.getNumber(storageKey) ?? fontSizeSteps.normal
    return Math.min(fontSizeSteps.largest, Math.max(fontSizeSteps.smallest, step))
  }

  /** False when nothing changed. */
  changeArticleFontSize(step: number): boolean {
    if (step === this.step) return false
    this.chosen = step
    void this.preferences.setNumber(storageKey, step)
    return true
  }
}
