import type { ReactNode } from 'react'
import { Column } from './Column'

/** Pictures and videos: from edge to edge on phones, as wide as the text on tablets. */
export function WideFrame({ children }: { children: ReactNode }) {
  return <Column isWide>{children}</Column>
}
