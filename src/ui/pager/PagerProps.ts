import type { ReactNode } from 'react'
import type { PagerPosition } from './PagerPosition'

export interface PagerProps {
  count: number
  index: number
  /** The reader has come to rest on another page. */
  onIndexChange: (index: number) => void
  renderPage: (index: number, isCurrent: boolean) => ReactNode
  keyOf?: (index: number) => string
  /** Of the pager's width, that a page takes. Less than all of it shows the edge of the next one. */
  share?: number
  /** Follows the finger, for an underline or dots. */
  position?: PagerPosition
  /** Name and way of use for screen readers. A single page has nothing to turn to. */
  label?: string
  hint?: string
}
