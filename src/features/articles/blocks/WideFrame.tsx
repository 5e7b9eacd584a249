import type { ReactNode } from 'react'
import { useIsTablet } from '@/ui/theme'
import { Column } from './Column'

/** Pictures and videos: from edge to edge on phones, as wide as the text on tablets. */
export function WideFrame({ children }: { children: ReactNode }) {
  return useIsTablet() ? <Column>{children}</Column> : children
}
