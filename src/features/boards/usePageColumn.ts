import { holds, useColumn } from '@/ui/layout/columns'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useScreen } from '@/ui/theme'

/** A page is never wider than this, however wide the window. */
const widestPage = 1180

/** The column in which boards are set, and the white beside it. */
export function usePageColumn() {
  const { width: screen, isTablet, isLandscapeTablet } = useScreen()
  // On a smaller one the columns of a tablet would hold two words to the line: boards are set as on a phone.
  const hasColumns = holds(useColumn(screen), 'page')
  // Held sideways, a phone may have its own buttons at one edge.
  const { left, right } = useSafeInsets()
  const margin = Math.max(isLandscapeTablet && hasColumns ? 48 : isTablet ? 32 : 20, left, right)
  const width = Math.min(screen, widestPage) - 2 * margin
  return { width, margin: (screen - width) / 2, isTablet: hasColumns }
}
