/** The phone's status bar and navigation bar, and the ways in which it may be held. */
export interface SystemBars {
  show(): void
  /** The bars are transparent over this ground, with icons that stand out from what lies behind each of them. */
  match(ground: string, isDark: { head: boolean; foot: boolean }): void
  allowOrientations(allowed: 'upright' | 'all'): void
}
