import type { ScrollViewProps } from 'react-native'

/** Browsers leave every row of a list in the page, and what moves sideways in it where its reader has it. */
export const useStripPlace = (_name?: string): Pick<ScrollViewProps, 'contentOffset' | 'onScroll'> => ({})
