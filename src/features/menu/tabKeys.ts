import type { ViewProps } from 'react-native'

const steps: Readonly<Record<string, (index: number, count: number) => number>> = {
  ArrowRight: (index, count) => (index + 1) % count,
  ArrowLeft: (index, count) => (index - 1 + count) % count,
  Home: () => 0,
  End: (_, count) => count - 1,
}

/** For a list of tabs: arrow keys move from one to the next, Enter or blank opens it. */
export const tabKeys = {
  onKeyDown(event: KeyboardEvent) {
    const { key, currentTarget } = event
    const step = steps[key]
    if (!step) return
    const tabs = [...(currentTarget as HTMLElement).querySelectorAll<HTMLElement>('[role="tab"]')]
    const focused = tabs.indexOf(document.activeElement as HTMLElement)
    if (focused < 0) return
    event.preventDefault()
    tabs[step(focused, tabs.length)]?.focus()
  },
} as unknown as ViewProps
