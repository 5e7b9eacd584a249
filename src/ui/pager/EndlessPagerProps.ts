import type { ReactNode } from 'react'

export interface EndlessPagerProps {
  /** Any whole number: there is no first page and no last one. The pager glides to a new one. */
  page: number
  /** Another page has come to rest before the reader. */
  onPageChange: (page: number) => void
  /** The pages are moving: what is dear had better wait. */
  onMove?: () => void
  renderPage: (page: number) => ReactNode
  label: string
}

/** To each side of the first page. Nobody swipes that often, and browsers and phones can still count the pixels. */
export const endlessly = 1000

/**
 * Whether the page in sight is the reader's choice. What it needs then would only hold up the finger before it lies
 * still. Whoever flings past it gets the next pages in time all the same.
 */
export function isChosen(place: number, page: number): boolean {
  return Math.abs(place - Math.round(place)) < 0.01 || Math.abs(place - page) > 1
}
