import { Text } from 'react-native'
import type { LinkTextProps } from './LinkTextProps'

export function LinkText({ address: _, ...text }: LinkTextProps) {
  return <Text role="link" {...text} />
}
