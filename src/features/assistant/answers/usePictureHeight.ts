import { tabletWidth, useScreen } from '@/ui/theme'

/** Of a picture as wide as the answer. */
export function usePictureHeight(): number {
  const { width } = useScreen()
  if (width >= 900) return 320
  return width >= tabletWidth ? 280 : 200
}
