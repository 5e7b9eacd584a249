import { useScreen } from '@/ui/theme'

/** A page is never wider than this, however wide the window. */
const widestPage = 1180

/** Below it the columns of a tablet would hold two words to the line: boards are set as on a phone. */
const roomForColumns = 700

/** The column in which boards are set, and the white beside it. */
export function usePageColumn() {
  const { width: screen, isTablet, isLandscapeTablet } = useScreen()
  const hasColumns = screen >= roomForColumns
  const margin = isLandscapeTablet && hasColumns ? 48 : isTablet ? 32 : 20
  return { width: Math.min(screen, widestPage) - 2 * margin, margin, isTablet: hasColumns }
}
