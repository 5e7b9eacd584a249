import { makeAutoObservable, runInAction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { TagsService } from '@/core/analytics/tags/TagsService'
import { Loaded } from '@/core/async/Loaded'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import type { ClubClient } from '../data/ClubClient'
import type { ClubAuthProvider } from '../member/ClubAuthProvider'
import type { ClubDocument } from '../member/ClubUser'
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
  connection?: Pick<Connection, 'reloadOnReturn'>
}

/** What the member has saved in the last six or twelve months. */
export class ClubSavingsProvider {
  isSixMonths = false
  private readonly periods: Record<6 | 12, Loaded<ClubUsageSummary, ClubDocument>>

  constructor(private readonly needs: Needs) {
    this.periods = { 6: this.savingsOf(6), 12: this.savingsOf(12) }
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** The period that the member has chosen. */
  get shown(): Loaded<ClubUsageSummary, ClubDocument> {
    return this.periods[this.isSixMonths ? 6 : 12]
  }

  /** Rejects when half a year can't be had: then it is the year again. */
  async setSavingsPeriod(isSixMonths: boolean): Promise<void> {
    this.isSixMonths = isSixMonths
    const { shown } = this
    await shown.ask()
    if (!this.isSixMonths || shown !== this.shown || shown.value) return
    runInAction(() => {
      this.isSixMonths = false
    })
    // Nobody has asked for it yet where the member goes by another document since.
    if (!this.shown.value) void this.loadSavings()
    throw shown.failure
  }

  async loadSavings(): Promise<void> {
    await this.shown.ask()
  }

  forget() {
    this.periods[6].forget()
    this.periods[12].forget()
    this.isSixMonths = false
  }

  private savingsOf(months: 6 | 12) {
    const { client, connection, members } = this.needs
    return new Loaded(
      ({ type, number }: ClubDocument) =>
        client.ask({
          server: 'savings',
          path: '/api/Extractos/MiAhorro',
          body: { TipoDoc: type.id, Documento: number, CantidadMeses: months },
          refusal: 'Error al obtener información de ahorros',
          decode: (json) => usageSummaryFromReply(json, (path) => client.picture(path)),
          decodeRefusal: emptySavingsIn,
        }),
      { question: () => members.document, connection, onAnswer: (summary) => this.tell(summary, months) },
    )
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
