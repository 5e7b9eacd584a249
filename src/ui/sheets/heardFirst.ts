import type { ViewInstance } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/**
 * For what a layer is about: a browser gives the focus to the first control, and readers who listen would hear how to
 * leave before they hear where they are.
 */
export const heardFirst = {
  tabIndex: -1,
  ref: (view: ViewInstance | null) => elementOf(view)?.setAttribute('autofocus', ''),
  // It does nothing that a keyboard could do.
  style: { outlineWidth: 0 },
} as const
