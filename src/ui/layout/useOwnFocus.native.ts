import { useRef } from 'react'
import type { ViewInstance } from 'react-native'

/** Phones have no focus that a page could move. */
export const useOwnFocus = (_: () => void) => useRef<ViewInstance>(null)
