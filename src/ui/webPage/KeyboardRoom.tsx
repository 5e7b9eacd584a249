import type { ReactNode } from 'react'

/** Browsers bring what is written in into sight by themselves. */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  return children
}
