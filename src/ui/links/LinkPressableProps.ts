import type { PressableProps, Role } from 'react-native'

export interface LinkPressableProps extends Omit<PressableProps, 'role' | 'onPress'> {
  /** Where the link leads, as the feed has it, or a location of the app. */
  address?: string
  role?: Role
  /** How the app itself gets there. */
  onPress: () => void
}
