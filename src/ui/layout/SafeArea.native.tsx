import { type ReactNode, useMemo } from 'react'
import { Platform } from 'react-native'
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import type { Insets } from './geometry'

export { useSafeAreaInsets as useSafeInsets }

export function SafeAreaRoot({ children }: { children: ReactNode }) {
  const isPad = Platform.OS === 'ios' && Platform.isPad
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {isPad ? <BelowWindowButtons>{children}</BelowWindowButtons> : children}
    </SafeAreaProvider>
  )
}

/** An iPad lays the buttons of a smaller window over its upper corner, which it calls safe all the same. */
function BelowWindowButtons({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets({ cornerAdaptation: 'vertical' })
  return <InnerInsets covered={{ top }}>{children}</InnerInsets>
}

/** For content whose edges are taken by bars of the app: what the phone covers there is the bars' concern. */
export function InnerInsets({ covered, children }: { covered: Partial<Insets>; children: ReactNode }) {
  const { top, right, bottom, left } = { ...useSafeAreaInsets(), ...covered }
  // The same object for the same distances: a new one has React look through every page for whoever reads it.
  const inner = useMemo(() => ({ top, right, bottom, left }), [top, right, bottom, left])
  return <SafeAreaInsetsContext.Provider value={inner}>{children}</SafeAreaInsetsContext.Provider>
}
