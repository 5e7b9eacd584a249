import type { GestureResponderEvent, ViewInstance } from 'react-native'

let last: ViewInstance | undefined

/** For controls that open something over the page: readers who listen come back to them afterwards. */
export function notePress({ currentTarget }: GestureResponderEvent) {
  if (typeof currentTarget === 'object') last = currentTarget
}

/** Entries of menus tell nothing: whatever they lead on to was opened by the control from which the menu hangs. */
export const pressedControl = () => last
