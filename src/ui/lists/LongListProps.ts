import type { ReactNode, Ref } from 'react'
import type { ListPlace } from './KeptPlaces'

export interface LongListHandle {
  scrollTo(offset: number, animated?: boolean): void
  /** Where the reader is; nothing while the list stands at its start. */
  place(): ListPlace | undefined
  returnTo(place: ListPlace): void
  /** Brings a row into the middle, unless the reader sees enough of it already. */
  reveal(row: string): void
}

export interface LongListProps<Item> {
  items: readonly Item[]
  keyOf: (item: Item, index: number) => string
  renderItem: (item: Item, index: number) => ReactNode
  header?: ReactNode
  footer?: ReactNode
  /** Height of a row before it was ever drawn; near is good enough. */
  estimatedHeight?: number
  /** About how many rows fill the screen; fewer make a list of tall rows appear sooner. */
  rowsOnScreen?: number
  onEndReached?: () => void
  /** Ends the pull when it resolves. */
  onRefresh?: () => Promise<unknown>
  onScroll?: (offset: number) => void
  /** The list's name for screen readers. */
  label?: string
  ref?: Ref<LongListHandle>
}
