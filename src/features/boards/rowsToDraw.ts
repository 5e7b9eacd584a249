import type { CardRow } from './arrangement/PlacedCard'

export const rowsToDraw = (rows: readonly CardRow[]): readonly CardRow[] => rows
