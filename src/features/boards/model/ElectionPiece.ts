import type { Article } from '@/features/news/model/Article'
import type { ElectionPageVariant } from '../freeHtml/electionPages'

/** What the elections have on the pages of others. Their code comes only where there is one. */
export type ElectionPiece =
  | { readonly kind: 'results'; readonly source: ElectionPageVariant }
  /** Under the page of the results in an article. */
  | { readonly kind: 'articleResults' }
  /** Until the polls close. */
  | { readonly kind: 'countdown' }
  /** Where and how to vote. */
  | { readonly kind: 'votingInformation'; readonly article: Article }
  /** The questions that most readers have, each with its page. Where there are several groups of them, each has its name. */
  | { readonly kind: 'guides'; readonly articles: readonly Article[]; readonly group?: string }
  /** Leads to all of the coverage. */
  | { readonly kind: 'sectionCard' }
  | { readonly kind: 'newsletter' }
  | { readonly kind: 'questions' }
  /** Over the stories of an election. */
  | { readonly kind: 'logo' }
  /** Under them: at the foot of their board, or apart from what follows on the page. */
  | { readonly kind: 'end'; readonly isApart?: boolean }
