import { useScreen } from '@/ui/theme'

/** Below it each of two columns would be too narrow for two candidates side by side. */
const narrowest = 720

/** Whether the bulletin stands beside the candidates, on the front page. */
export function useTwoColumns(): boolean {
  const { width, isLandscapeTablet } = useScreen()
  return isLandscapeTablet && width >= narrowest
}
