import { createElement, type ReactNode } from 'react'

interface HeadingAroundProps {
  level: number
  /** What the list of headings reads out, where the link itself says more. */
  name?: string
  /** For controls that belong to it. */
  id?: string
  children: ReactNode
}

const style = { display: 'contents' }

/** Readers who listen jump from heading to heading; a link can be one without being a second thing to hear. */
export function HeadingAround({ level, name, id, children }: HeadingAroundProps) {
  return createElement(
    'div',
    { id, role: 'heading', 'aria-level': level, 'aria-label': name || undefined, style },
    children,
  )
}
