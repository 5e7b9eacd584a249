import type { ReactNode } from 'react'

export interface EndlessPagerProps {
  /** Any whole number: there is no first page and no last one. The pager glides to a new one. */
  page: number
  /** Another page fills most of the screen. */
  onPageChange: (page: number) => void
  renderPage: (page: number) => ReactNode
  label: string
}

/** To each side of the first page. Nobody swipes that often, and browsers and phones can still count the pixels. */
export const endlessly = 1000
