import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { isJsonObject, requiredMap, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import { wordsOf } from '@/features/news/model/jsonValues'
import { numberOf } from '../data/numbers'

export interface ClubCategoryShare {
  readonly category: string
  /** Of all that was saved. */
  readonly percentage: number
  readonly color: string
}

export interface ClubAllyUsage {
  readonly imageUrl: string
  readonly ally: string
  readonly category: string
  readonly saving: number
  readonly usageCount: number
}

/** What a member has saved with the club. */
export interface ClubUsageSummary {
  readonly totalSaving: number
  readonly categories: readonly ClubCategoryShare[]
  readonly allies: readonly ClubAllyUsage[]
}

/** By the number that the club has for a kind of benefits. */
export const categoryColors: Record<number, string> = {
  1: '#7D12FF',
  2: '#3A9CFF',
  3: '#D43131',
  4: '#4FB3D9',
  5: '#FFDA3A',
  6: '#6CB52D',
}
const otherColor = '#9E9E9E'

export function usageSummaryFromReply(json: unknown, at: (path: string) => string): ClubUsageSummary {
  const { cliente, categoriasPorcentaje, utilizacionesPorAliados } = requiredMap(json)
  return {
    totalSaving: numberOf(requiredMap(cliente).ahorroTotal),
    categories: readEach(categoriasPorcentaje, (share) => ({
      category: wordsOf(share.categoria),
      percentage: numberOf(share.porcentaje),
      color: categoryColors[numberOf(share.categoriaId)] ?? otherColor,
    })).filter(({ category }) => category !== ''),
    allies: readEach(utilizacionesPorAliados, (use) => ({
      imageUrl: at(textOf(use.imagen)),
      ally: wordsOf(use.aliado),
      category: wordsOf(use.categoria),
      saving: numberOf(use.ahorro),
      usageCount: numberOf(use.cantidadUtilizaciones),
    })).filter(({ ally }) => ally !== ''),
  }
}

const isEmptyMessage = (message: string) => /beneficiario inactivo|cliente no existe/.test(message)

/** The club says "not found" of members who have never used it: they have saved nothing yet. */
export function emptySavingsIn(status: number, json: unknown): ClubUsageSummary | undefined {
  if (status !== 404) return undefined
  const message = extractBackendErrorMessage(JSON.stringify(json), '').toLowerCase()
  const total = isJsonObject(json) && isJsonObject(json.cliente) ? json.cliente.ahorroTotal : undefined
  const hasLists = isJsonObject(json) && ('utilizacionesPorAliados' in json || 'categoriasPorcentaje' in json)
  const isUnused = total === 0 && !hasLists && message.includes('no ha realizado utilizaciones')
  if (!isEmptyMessage(message) && !isUnused) return undefined
  return { totalSaving: typeof total === 'number' ? total : 0, categories: [], allies: [] }
}

const sorted = <T>(list: readonly T[], size: (item: T) => number): T[] =>
  [...list].sort((one, other) => size(other) - size(one))

/** Where most was saved first. */
export const savingsEntries = (summary: ClubUsageSummary | undefined): readonly ClubAllyUsage[] =>
  sorted(summary?.allies ?? [], ({ saving }) => saving)

/** Where the member goes most often first. */
export const mostUsedAllies = (summary: ClubUsageSummary | undefined): readonly ClubAllyUsage[] =>
  sorted(
    savingsEntries(summary).filter(({ usageCount }) => usageCount > 0),
    ({ usageCount }) => usageCount,
  )

/** What the member saves most on first. */
export const mostUsedEntries = (summary: ClubUsageSummary | undefined): readonly ClubCategoryShare[] =>
  sorted(
    (summary?.categories ?? []).filter(({ percentage }) => percentage > 0),
    ({ percentage }) => percentage,
  )

/** Always with a decimal: the list rounds. */
export function preciseShare(percentage: number): string {
  const rounded = Number(percentage.toFixed(2))
  return `${Number.isInteger(rounded) ? rounded.toFixed(1) : rounded}%`
}
