import { makeAutoObservable } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { clamp } from '@/core/numbers/clamp'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

const storageKey = 'font_size_article'

export const fontSizeSteps = { smallest: -3, normal: 0, largest: 3 } as const

/** How much larger or smaller than normal the reader wants the text of articles, in points. */
export class ArticleFontSize {
  private chosen?: number = undefined

  constructor(
    private readonly preferences: Pick<SharedPreferencesService, 'getNumber' | 'setNumber'>,
    private readonly analytics: Pick<AnalyticsService, 'logEvent' | 'updateProfile' | 'tellCampaigns'>,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get step(): number {
    const step = this.chosen ?? this.preferences.getNumber(storageKey) ?? fontSizeSteps.normal
    return clamp(step, fontSizeSteps.smallest, fontSizeSteps.largest)
  }

  changeArticleFontSize(step: number) {
    if (step === this.step) return
    this.chosen = step
    void this.preferences.setNumber(storageKey, step)
    this.analytics.updateProfile({ Tamano_Letra: step })
    this.analytics.tellCampaigns('font_size_changed', { font_size: step })
  }
}
