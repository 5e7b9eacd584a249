import { createElement, type ReactNode } from 'react'

interface HeadingAroundProps {
  level: number
  /** What the list of headings reads out, where the link itself says more. */
  name?: string
  children: ReactNode
}

const style = { display: 'contents' }

/** Readers who listen jump from heading to heading; a link can be one without being a second thing to hear. */
export function HeadingAround({ level, name, children }: HeadingAroundProps) {
  return createElement(
    'div',
    { role: 'heading', 'aria-level': level, 'aria-label': name || undefined, style },
    children,
  )
}
