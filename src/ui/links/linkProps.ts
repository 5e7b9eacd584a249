import type { GestureResponderEvent } from 'react-native'

/** What makes a link out of something to press. */
export function linkProps(href: string | undefined, onPress: () => void) {
  return {
    ...(href !== undefined && { href }),
    onPress(event: GestureResponderEvent) {
      const click = event as unknown as MouseEvent
      // With one of these keys the reader asks the browser for a new tab or window.
      if (href !== undefined && (click.ctrlKey || click.metaKey || click.shiftKey)) return
      click.preventDefault()
      onPress()
    },
  }
}
