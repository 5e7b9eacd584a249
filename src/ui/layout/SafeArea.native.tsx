import type { ReactNode } from 'react'
import { SafeAreaInsetsContext, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Insets } from './SafeArea'

export type { Insets } from './SafeArea'
export { SafeAreaProvider as SafeAreaRoot, useSafeAreaInsets as useSafeInsets }

/** For content whose edges are taken by bars of the app: what the phone covers there is the bars' concern. */
export function InnerInsets({ covered, children }: { covered: Partial<Insets>; children: ReactNode }) {
  const insets = useSafeAreaInsets()
  return (
    <SafeAreaInsetsContext.Provider value={{ ...insets, ...covered }}>
      {children}
    </SafeAreaInsetsContext.Provider>
  )
}
