import { createElement } from 'react'
import type { UnheardProps } from './UnheardProps'

const style = { display: 'contents' }

/** Inside a control that says all of it in its own words: seen, but not heard a second time. */
export function Unheard({ hasControl = false, children }: UnheardProps) {
  return createElement('div', { 'aria-hidden': !hasControl, style }, children)
}
