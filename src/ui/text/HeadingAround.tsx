import { createElement, type ReactNode } from 'react'

interface HeadingAroundProps {
  level: number
  children: ReactNode
}

const style = { display: 'contents' }

/** Readers who listen jump from heading to heading; a link can be one without being a second thing to hear. */
export function HeadingAround({ level, children }: HeadingAroundProps) {
  return createElement('div', { role: 'heading', 'aria-level': level, style }, children)
}
