import { createContext } from 'react'
import type { ViewInstance } from 'react-native'

/** Something in a list that a reader may be at: a whole row, or a thing that it tells apart from its others. */
export interface Landmark {
  row: string
  thing?: string
  view: ViewInstance
}

/** The row around a card. Phones can't ask a list what it holds: whatever may be read is noted here. */
export const RowOfList = createContext<{ name: string; landmarks: Set<Landmark> } | undefined>(undefined)
