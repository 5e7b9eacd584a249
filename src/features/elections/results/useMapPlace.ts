import { usePageColumn } from '@/features/boards/usePageColumn'
import { readingWidth, space, useScreen } from '@/ui/theme'
import { useTwoColumns } from './useTwoColumns'

/** Width by height. */
const shape = 375 / 244

/**
 * Of the picture that leads to the map. It reaches from edge to edge of the ground on which the results stand, and never
 * fills a low window.
 */
export function useMapPlace(isInArticle: boolean) {
  const { width, height, isTablet } = useScreen()
  const column = usePageColumn().width
  const isBeside = useTwoColumns() && !isInArticle
  // What the ground leaves free at its sides.
  const edge = isBeside ? 0 : isInArticle ? space.s : isTablet ? space.l : space.m
  const room = isInArticle
    ? Math.min(width - (isTablet ? 160 : 40), readingWidth)
    : isBeside
      ? (column - 3 * space.l) / 2
      : isTablet
        ? column
        : width
  return { height: Math.round(Math.min(room / shape, height * 0.65)), marginHorizontal: -edge }
}
