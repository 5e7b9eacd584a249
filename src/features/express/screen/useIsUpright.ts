import { useScreen } from '@/ui/theme'

/**
 * On a tablet on its side the news stand upright in the middle, with their words on the picture: across its edges they
 * would be hard to read. A phone on its side has no height for that.
 */
export function useIsUpright(): boolean {
  const { isLandscapeTablet, height } = useScreen()
  return isLandscapeTablet && height >= 600
}
