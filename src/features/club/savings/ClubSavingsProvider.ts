import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { TagsService } from '@/core/analytics/tags/TagsService'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import type { ClubClient } from '../data/ClubClient'
import type { ClubAuthProvider } from '../member/ClubAuthProvider'
import {
  type ClubUsageSummary,
  emptySavingsIn,
  mostUsedAllies,
  mostUsedEntries,
  usageSummaryFromReply,
} from './ClubUsageSummary'

interface Needs {
  client: Pick<ClubClient, 'ask' | 'picture'>
  members: Pick<ClubAuthProvider, 'document'>
  tags: Pick<TagsService, 'sendTags'>
  analytics: Pick<AnalyticsService, 'updateProfile'>
}

/** What the member has saved in the last six or twelve months. */
export class ClubSavingsProvider {
  summary: ClubUsageSummary | undefined = undefined
  isSixMonths = false
  isLoading = false
  failure: unknown = undefined
  private readonly latest = new Latest()

  constructor(private readonly needs: Needs) {
    makeAutoObservable<this, 'needs' | 'latest'>(
      this,
      { summary: observableRef, failure: observableRef, needs: false, latest: false },
      { autoBind: true },
    )
  }

  async setSavingsPeriod(isSixMonths: boolean): Promise<void> {
    this.isSixMonths = isSixMonths
    await this.loadSavings()
  }

  /** What is shown stays until there is something newer, but for another period, which has other figures. */
  async loadSavings(): Promise<void> {
    const { document } = this.needs.members
    if (!document) return
    const isCurrent = this.latest.start()
    const { isSixMonths } = this
    this.isLoading = true
    this.failure = undefined
    const settle = (changes: Partial<Pick<this, 'summary' | 'failure'>>) =>
      runInAction(() => Object.assign(this, changes, { isLoading: false }))
    try {
      const summary = await this.needs.client.ask({
        server: 'savings',
        path: '/api/Extractos/MiAhorro',
        body: {
          TipoDoc: document.type.id,
          Documento: document.number,
          CantidadMeses: isSixMonths ? 6 : 12,
        },
        refusal: 'Error al obtener información de ahorros',
        decode: (json) => usageSummaryFromReply(json, (path) => this.needs.client.picture(path)),
        decodeRefusal: emptySavingsIn,
      })
      if (!isCurrent()) return
      settle({ summary })
      this.tell(summary, isSixMonths ? 6 : 12)
    } catch (failure) {
      if (isCurrent()) settle({ summary: undefined, failure })
    }
  }

  forget() {
    this.latest.cancel()
    this.summary = undefined
    this.failure = undefined
    this.isLoading = false
    this.isSixMonths = false
  }

  /** The club's campaigns go by what members like. Nobody's savings wait for that. */
  private tell(summary: ClubUsageSummary, months: number) {
    const { tags, analytics } = this.needs
    const ally = mostUsedAllies(summary)[0]?.ally.trim()
    const category = mostUsedEntries(summary)[0]?.category.trim()
    const told = {
      ...(ally && { aliado_mas_usado: ally }),
      ...(category && { categoria_mas_usada: category }),
    }
    if (ally || category)
      tags.sendTags(told).catch((error) => log.debug(`The club's tags were not sent: ${error}`))
    analytics.updateProfile({
      [`Ahorro_${months}_Meses`]: summary.totalSaving,
      ...(ally && { [`Aliado_Mas_Usado_${months}_Meses`]: ally }),
    })
  }
}
