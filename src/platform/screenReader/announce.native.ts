import { AccessibilityInfo, Platform } from 'react-native'

/** Says what has just come up. Android hears it from the live region on the screen; iOS knows none. */
export function announce(text: string) {
  if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text)
}
