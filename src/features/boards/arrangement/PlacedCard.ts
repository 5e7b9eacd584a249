import type { Article } from '@/features/news/model/Article'

/** The steps of a board's sequence. A pair takes the next two items. */
export type BoardFormat =
  | Exclude<CardFormat, 'format3' | 'emergencyStory' | 'besideAd' | 'iframe' | 'sponsored' | 'editorial'>
  | PairFormat
/** The forced pair keeps items with videos side by side as well. */
type PairFormat = 'formatRowPair' | 'formatRowPairForce'

export type CardFormat =
  | 'formatOpeningOne'
  | 'formatOpeningTwo'
  | 'formatEmergency'
  | 'formatEmergencyTwo'
  | 'format1'
  | 'format1PartnerPress'
  | 'format2'
  | 'format3'
  | 'format4'
  | 'format5'
  | 'format6'
  | 'formatColumnist'
  | 'formatGame'
  | 'formatVOzadi'
  | 'formatForum'
  | 'emergencyStory'
  | 'besideAd'
  | 'iframe'
  | 'sponsored'
  | 'editorial'

/** One card in its place: what it shows, and as what. */
export interface PlacedCard {
  readonly format: CardFormat
  readonly article: Article
  /** The right half of a pair. */
  readonly partner?: Article
  /** The rank in a numbered list. */
  readonly number?: number
  /** A plain row in a list: neither large nor with related links. */
  readonly isPlain?: boolean
}

/** Cards side by side; each cell holds a column of them. An empty cell keeps the others narrow. */
export interface CardRow {
  readonly cells: readonly (readonly PlacedCard[])[]
  /** White divides it from the row above, and its columns from each other. */
  readonly hasNoLines?: boolean
}
