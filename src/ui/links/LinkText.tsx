import { Text } from 'react-native'
import { useLinkAddress } from './LinkAddresses'
import type { LinkTextProps } from './LinkTextProps'
import { linkProps } from './linkProps'

/** Words within a text that lead somewhere. */
export function LinkText({ address, onPress, ...text }: LinkTextProps) {
  const href = useLinkAddress(address)
  return <Text role="link" {...text} {...linkProps(href, onPress)} />
}
