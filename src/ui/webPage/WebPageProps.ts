import type { Ref } from 'react'

/** Called by a page's scripts; what it gives back (or throws) is the answer. */
export type PageHandler = (...args: never[]) => unknown

export interface WebPageControls {
  /** Reaches the page as the data of a "message" event. */
  send: (message: string) => void
}

export interface WebPageProps {
  ref?: Ref<WebPageControls>
  /** Read once for each value: to load the same page again, give the component another key. */
  source: { address: string } | { html: string /** On phones: whose page the text is. */; home?: string }
  /** Run before the page's own scripts, in every document that the page leads to. */
  scripts?: readonly string[]
  handlers?: Readonly<Record<string, PageHandler>>
  /** What the page says besides its calls. */
  onMessage?: (message: unknown) => void
  /** Films and sounds need no tap to begin. */
  maySound?: boolean
  /** Whether the page itself may go there; whoever says no may open the address elsewhere. Answers at once. */
  mayOpen?: (address: string) => boolean
  onLoad?: () => void
  onError?: (error: Error) => void
  /** What screen readers call the page. */
  title: string
}
