import { AccessibilityInfo } from 'react-native'

/** Phones answer a moment later, and tell of every change. */
let isOn = false
const remember = (answer: boolean) => {
  isOn = answer
}
AccessibilityInfo.isScreenReaderEnabled().then(remember, () => {})
AccessibilityInfo.addEventListener('screenReaderChanged', remember)

/** The reader has the screen read aloud. */
export function isListening(): boolean {
  return isOn
}
