/** The phone's status bar and navigation bar, and the ways in which it may be held. */
export interface SystemBars {
  show(): void
  /** The bars are transparent over this ground, with icons that stand out from it. */
  match(ground: string, isDark: boolean): void
  allowOrientations(allowed: 'upright' | 'all'): void
}
