import type { ViewInstance } from 'react-native'

/** Leads a reader who listens, or moves by keyboard, to a place in the page. */
export function focusListener(place: ViewInstance) {
  const element = place as unknown as HTMLElement
  if (element.tabIndex < 0) element.tabIndex = -1
  element.focus({ preventScroll: true })
}
