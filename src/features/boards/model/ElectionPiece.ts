import type { ElectionPageVariant } from '../freeHtml/electionPages'

/** What the elections have on the pages of others. Their code comes only where there is one. */
export type ElectionPiece = { readonly kind: 'results'; readonly source: ElectionPageVariant }
