import type { FrameKind, FrameRules } from './frameRules'

/** On phones each page has a view of its own, and none gets the keyboard without a touch. */
export function useFrameLife(_kind: FrameKind): 'stays' | FrameRules['whenCovered'] {
  return 'stays'
}
