import type { Box } from '@/ui/layout/geometry'

/** The window that stays bright, on the screen. */
export interface SpotlightProps extends Box {
  radius: number
}
