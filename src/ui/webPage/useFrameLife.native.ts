import type { FrameKind } from './frameRules'

/** On phones each page has a view of its own, and none gets the keyboard without a touch. */
export function useFrameLife(_kind: FrameKind): 'stays' | 'sleeps' | 'ends' {
  return 'stays'
}
