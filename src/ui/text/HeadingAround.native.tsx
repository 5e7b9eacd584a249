import type { ReactNode } from 'react'

/** On phones a control has one role: cards are headings themselves. */
export function HeadingAround({
  children,
}: {
  level: number
  name?: string
  id?: string
  children: ReactNode
}) {
  return children
}
