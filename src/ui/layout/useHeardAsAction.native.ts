import { isListening } from '@/platform/screenReader/isListening'
import { useIsUnheard } from './useIsUnheard'

const silent = { importantForAccessibility: 'no-hide-descendants' } as const

/** Cards offer the buttons on them as actions of their own: readers who listen needn't stop at each button as well. */
export const useHeardAsAction = () => (useIsUnheard() && isListening() ? silent : {})
