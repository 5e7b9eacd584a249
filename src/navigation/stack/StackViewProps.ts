import type { ReactNode } from 'react'
import type { Entry } from '../Router'

export interface StackViewProps {
  entries: readonly Entry[]
  /** How many pages at the bottom can't be swiped away: they are places of their own. */
  fixed?: number
  /** Nothing covers the whole stack. */
  isOnTop?: boolean
  /** The entry is no page itself but stands for a frame with pages of its own. */
  isFrame?: (entry: Entry) => boolean
  /** The colour under each page, seen while it moves. */
  ground: string
  render: (entry: Entry, isActive: boolean) => ReactNode
  /** The phone itself has closed this page: it was swiped away. */
  onClosed: (entry: Entry) => void
}
