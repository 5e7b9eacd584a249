import { useRef } from 'react'
import type { ViewInstance } from 'react-native'

/** Phones have no focus that a page could move. */
export const useOwnFocus = (_onEscape: () => void, _origin?: string) => useRef<ViewInstance>(null)
