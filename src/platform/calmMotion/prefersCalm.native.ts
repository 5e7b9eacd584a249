import { AccessibilityInfo } from 'react-native'

/** Phones answer a moment later, and tell of every change. */
let isCalm = false
const remember = (wish: boolean) => {
  isCalm = wish
}
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => {})
AccessibilityInfo.addEventListener('reduceMotionChanged', remember)

/** The reader has asked the device for as little movement as possible. */
export function prefersCalm(): boolean {
  return isCalm
}
