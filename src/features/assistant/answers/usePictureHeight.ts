import { useScreen } from '@/ui/theme'

/** Of a picture as wide as the answer. */
export function usePictureHeight(): number {
  const { width, isTablet, isLow } = useScreen()
  if (!isTablet || isLow) return 200
  return width >= 900 ? 320 : 280
}
