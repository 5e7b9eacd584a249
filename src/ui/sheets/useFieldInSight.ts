import type { ScrollViewProps } from 'react-native'

/** Browsers scroll to the field that is written in by themselves. */
export function useFieldInSight(): ScrollViewProps {
  return {}
}
