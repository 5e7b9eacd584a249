import { reaction } from 'mobx'
import { useCallback, useSyncExternalStore } from 'react'
import type { ViewStyle } from 'react-native'
import { useTranslation } from './TranslationScope'

const fromTheRight = new Set(['ar', 'ckb', 'dv', 'fa', 'he', 'ps', 'sd', 'ug', 'ur', 'yi'])
const reversed: ViewStyle = { flexDirection: 'row-reverse' }

/** For a row that begins with a mark and goes on with words: browsers begin Arabic at the right. */
export function useLineStart(): ViewStyle | undefined {
  const provider = useTranslation()
  const find = () => (provider?.isEnabled && fromTheRight.has(provider.target) ? reversed : undefined)
  // biome-ignore lint/correctness/useExhaustiveDependencies: `find` goes by the provider alone
  const follow = useCallback((tell: () => void) => reaction(find, tell), [provider])
  return useSyncExternalStore(follow, find, find)
}
