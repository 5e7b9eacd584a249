import { createContext } from 'react'
import type { ViewInstance } from 'react-native'

/** Something in a list that a reader may be at: a whole row, or a thing that it tells apart from its others. */
export interface Landmark {
  row: string
  thing?: string
  view: ViewInstance
}

export interface RowNotes {
  name: string
  /** Phones can't ask a list what it holds: whatever may be read is noted here. */
  landmarks: Set<Landmark>
  /** What readers have done in the rows: see `useRowState`. */
  kept: Map<string, unknown>
}

/** The row around a card. */
export const RowOfList = createContext<RowNotes | undefined>(undefined)
