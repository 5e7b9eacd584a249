import type { GestureResponderEvent } from 'react-native'

/** Browsers know by themselves where a reader was before something opened. */
export function notePress(_: GestureResponderEvent) {}
