import type { ReactNode } from 'react'
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import type { Insets } from './Insets'

export { useSafeAreaInsets as useSafeInsets }

export function SafeAreaRoot({ children }: { children: ReactNode }) {
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
}

/** For content whose edges are taken by bars of the app: what the phone covers there is the bars' concern. */
export function InnerInsets({ covered, children }: { covered: Partial<Insets>; children: ReactNode }) {
  const insets = useSafeAreaInsets()
  return (
    <SafeAreaInsetsContext.Provider value={{ ...insets, ...covered }}>
      {children}
    </SafeAreaInsetsContext.Provider>
  )
}
