import type { ReactNode } from 'react'

export interface EndlessPagerProps {
  /** Any whole number: there is no first page and no last one. The pager glides to a new one. */
  page: number
  /** Another page has come to rest before the reader. */
  onPageChange: (page: number) => void
  /** The pages are moving: what is dear had better wait. */
  onMove?: () => void
  /**
   * A page that has gone leaves its place, and all that stands in it, to a new one: what is dear to make is used again. What
   * must begin afresh gets its page as key.
   */
  renderPage: (page: number) => ReactNode
  /** How many neighbours are there, to each side. */
  reach?: { before: number; after: number }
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

export const nextOnes = { before: 1, after: 1 }

/**
 * Which page stands in each place. All others keep theirs when the reader moves on by one, and no place ever changes its rank:
 * web pages don't survive being moved among their neighbours. What is new is made bit by bit (`settled` follows the page),
 * unless the reader is quicker.
 */
export function pagesInPlaces(page: number, settled: number, { before, after }: typeof nextOnes): number[] {
  const isThere = page >= settled - before && page <= settled + after
  const first = (isThere ? settled : page) - before
  const count = before + after + 1
  return Array.from({ length: count }, (_, place) => first + ((((place - first) % count) + count) % count))
}
