import type { TextProps } from 'react-native'

export interface LinkTextProps extends Omit<TextProps, 'role' | 'onPress'> {
  address: string
  onPress: () => void
}
