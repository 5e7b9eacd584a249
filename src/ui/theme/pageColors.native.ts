import type { Theme } from './theme'

/** The system bars follow the theme by themselves: see `useSystemBars`. */
export function paintPage(_theme: Theme) {}

export function crossFade(change: () => void) {
  change()
}
