import { Pressable } from 'react-native'
import { useLinkAddress } from './LinkAddresses'
import type { LinkPressableProps } from './LinkPressableProps'
import { linkProps } from './linkProps'

/**
 * Anything that leads somewhere. To the browser it is a link of its own kind: it opens in a new tab, its address can
 * be copied, search engines follow it. A plain press goes the app's way.
 */
export function LinkPressable({ address, role = 'link', onPress, ...pressable }: LinkPressableProps) {
  const href = useLinkAddress(address)
  return <Pressable role={role} {...pressable} {...linkProps(href, onPress)} />
}
