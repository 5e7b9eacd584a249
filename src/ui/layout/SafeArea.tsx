import type { ReactNode } from 'react'
import type { Insets } from './Insets'

const none: Insets = { top: 0, bottom: 0, left: 0, right: 0 }

/** A browser keeps its own bars out of the page. */
export function SafeAreaRoot({ children }: { children: ReactNode }) {
  return children
}

/** What the phone's notch, status bar and home line cover. */
export function useSafeInsets(): Insets {
  return none
}

/** For content whose edges are taken by bars of the app: what the phone covers there is the bars' concern. */
export function InnerInsets({ children }: { covered: Partial<Insets>; children: ReactNode }) {
  return children
}
