import { holds, useColumn } from '@/ui/layout/columns'
import { useScreen } from '@/ui/theme'

/** Below it each of two columns would be too narrow for two candidates side by side. */
const narrowest = 720

/** Whether the bulletin stands beside the candidates, on the front page. */
export function useTwoColumns(): boolean {
  const { width, isLandscapeTablet } = useScreen()
  return isLandscapeTablet && width >= narrowest
}

/** Whether the two who lead stand side by side. Beside the bulletin they have half of the page. */
export function useLeadersInPair(): boolean {
  const { width } = useScreen()
  return holds(useColumn(useTwoColumns() ? width / 2 - 60 : width), 'slim')
}
