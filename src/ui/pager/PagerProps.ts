import type { ReactNode } from 'react'
import type { PagerPosition } from './PagerPosition'

export interface PagerProps {
  count: number
  index: number
  /** The reader has come to rest on another page. */
  onIndexChange: (index: number) => void
  renderPage: (index: number, isCurrent: boolean) => ReactNode
  keyOf?: (index: number) => string
  /** Follows the finger, for an underline or dots. */
  position?: PagerPosition
  /** Name and way of use for screen readers. A single page has nothing to turn to. */
  label?: string
  hint?: string
}
