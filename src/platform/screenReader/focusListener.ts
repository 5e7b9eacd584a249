import type { ViewInstance } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/** Leads a reader who listens, or moves by keyboard, to a place in the page. */
export function focusListener(place: ViewInstance) {
  const element = elementOf(place)
  if (element.tabIndex < 0) element.tabIndex = -1
  element.focus({ preventScroll: true })
}
