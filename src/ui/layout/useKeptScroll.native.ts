import { useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

/** Phones never load the app anew under the reader's eyes: a page stays as it was left. */
export const useKeptScroll = (_page: string) => useRef<ScrollViewInstance>(null)
