import { AccessibilityInfo, Platform, type ViewInstance } from 'react-native'
import { isListening } from './isListening'

/** Leads a reader who listens to a control. Android knows by itself where they were before a window opened. */
export function focusListener(control: ViewInstance) {
  if (Platform.OS === 'ios' && isListening()) AccessibilityInfo.sendAccessibilityEvent(control, 'focus')
}
