/** `copied`: the browser has no share sheet, so the text lies on the clipboard. */
export type ShareOutcome = 'shared' | 'copied' | 'unavailable'

export interface ShareOptions {
  subject?: string
  /** The control that was tapped: tablets point at it. */
  anchor?: unknown
  /** Hears why nothing could be shared, not even by the clipboard. */
  onFailure?: (error: unknown) => void
}
