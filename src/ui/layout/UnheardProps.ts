import type { ReactNode } from 'react'

export interface UnheardProps {
  /** There is a button among it, which browsers must not keep from anybody. */
  hasControl?: boolean
  children: ReactNode
}
