import type { ElectionCandidate } from '../model/ElectionResults'
import { normalizeKey } from '../model/names'

/** The feeds' own numbers for the candidates, and their numbers on the ballot. */
const numbersByCode = {
  live: { 1: 4, 2: 8, 3: 2, 4: 5, 5: 7, 6: 12, 7: 9, 8: 1, 9: 3, 10: 10, 11: 13, 12: 6, 13: 11 },
  planB: { 2: 7, 3: 2, 4: 12, 5: 9, 6: 4, 7: 5, 8: 8, 9: 13, 10: 6, 11: 1, 12: 10, 13: 11, 14: 3 },
} as const

export type Feed = keyof typeof numbersByCode

/** Who stands for election, as the app knows them: with their colour, picture and number, which no feed tells. */
export class Roster {
  private readonly byName: ReadonlyMap<string, ElectionCandidate>
  private readonly byImage: ReadonlyMap<string, ElectionCandidate>
  private readonly byNumber: ReadonlyMap<number, ElectionCandidate>

  constructor(readonly candidates: readonly ElectionCandidate[]) {
    this.byName = new Map(candidates.map((each) => [normalizeKey(each.name), each]))
    this.byNumber = new Map(candidates.map((each) => [each.number, each]))
    this.byImage = new Map(
      candidates.map((each) => [imageKey(each.imageUrl), each] as const).filter(([key]) => key !== ''),
    )
  }

  /** By name, also by the beginning of one, else by the feed's number for them. */
  inFeed(feed: Feed, name: string, code: number): ElectionCandidate | undefined {
    return this.named(name) ?? this.byNumber.get((numbersByCode[feed] as Record<number, number>)[code] ?? 0)
  }

  named(name: string): ElectionCandidate | undefined {
    return find(this.byName, normalizeKey(name))
  }

  exactlyNamed(name: string): ElectionCandidate | undefined {
    return this.byName.get(normalizeKey(name))
  }

  pictured(imageUrl: string): ElectionCandidate | undefined {
    return find(this.byImage, imageKey(imageUrl))
  }
}

function find<Value>(index: ReadonlyMap<string, Value>, wanted: string): Value | undefined {
  if (wanted === '') return undefined
  const exact = index.get(wanted)
  if (exact) return exact
  for (const [key, value] of index) {
    // The app's own portraits are called by numbers, with which any other file may begin.
    if (/\D/.test(key) && (key.startsWith(wanted) || wanted.startsWith(key))) return value
  }
  return undefined
}

/** "…/retratos/ana_perez_posicion_2.png" shows the same person as "ana-perez.webp". */
function imageKey(url: string): string {
  const file = url.trim().split('/').pop() ?? ''
  return normalizeKey(file.replace(/\.[^.]*$/, '').replace(/_posicion_\d+$/, ''))
}
