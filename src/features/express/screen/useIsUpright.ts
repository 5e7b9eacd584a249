import { useScreen } from '@/ui/theme'

/** On a tablet on its side the news stand upright in the middle. A phone on its side has no height for that. */
export function useIsUpright(): boolean {
  const { isLandscapeTablet, height } = useScreen()
  return isLandscapeTablet && height >= 600
}
