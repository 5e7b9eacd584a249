import { createContext, type ReactNode, useContext, useMemo, useSyncExternalStore } from 'react'
import { browserInsets } from '@/platform/browserInsets/browserInsets'
import type { Insets } from './geometry'

const none: Insets = { top: 0, bottom: 0, left: 0, right: 0 }
const InsetsContext = createContext<Insets>(none)

/** A browser keeps its own bars out of the page, but not the notch and the home line of the phone. */
export function SafeAreaRoot({ children }: { children: ReactNode }) {
  const insets = useSyncExternalStore(browserInsets.subscribe, browserInsets.current, () => none)
  return <InsetsContext value={insets}>{children}</InsetsContext>
}

/** What the phone's notch, status bar and home line cover. */
export const useSafeInsets = (): Insets => useContext(InsetsContext)

/** For content whose edges are taken by bars of the app: what the phone covers there is the bars' concern. */
export function InnerInsets({ covered, children }: { covered: Partial<Insets>; children: ReactNode }) {
  const { top, right, bottom, left } = { ...useSafeInsets(), ...covered }
  const inner = useMemo(() => ({ top, right, bottom, left }), [top, right, bottom, left])
  return <InsetsContext value={inner}>{children}</InsetsContext>
}
