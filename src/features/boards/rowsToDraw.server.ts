import type { CardRow } from './arrangement/PlacedCard'

/** Two fill a phone, and the first sight is over before anybody looks further. */
export const rowsToDraw = (rows: readonly CardRow[]): readonly CardRow[] => rows.slice(0, 2)
