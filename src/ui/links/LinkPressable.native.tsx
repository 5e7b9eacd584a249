import { Pressable } from 'react-native'
import type { LinkPressableProps } from './LinkPressableProps'

/** Phones know no addresses under a finger: a link is what leads somewhere. */
export function LinkPressable({ address: _, role = 'link', ...pressable }: LinkPressableProps) {
  return <Pressable role={role} {...pressable} />
}
