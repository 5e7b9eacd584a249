import { AccessibilityInfo } from 'react-native'

/** For what readers see without any words for it. */
export function say(text: string) {
  AccessibilityInfo.announceForAccessibility(text)
}
