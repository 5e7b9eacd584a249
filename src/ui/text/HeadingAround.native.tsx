import type { ReactNode } from 'react'

/** On phones a control has one role, and that of a link says more. */
export function HeadingAround({ children }: { level: number; name?: string; children: ReactNode }) {
  return children
}
