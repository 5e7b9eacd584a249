import type { ViewInstance } from 'react-native'
import { log } from '@/core/diagnostics/log'

interface LogoPlace {
  scale: number
  translateY?: number
  /** Where the middle of the header's own logo is. */
  headerCenter: number
  screenHeight: number
}

/** Tells a developer how far the logo is from the place in the header where it must land. */
export function logSplashLogoMetrics(
  logo: Pick<ViewInstance, 'measureInWindow'> | null,
  { scale, translateY = 0, headerCenter, screenHeight }: LogoPlace,
) {
  logo?.measureInWindow((_x, top, _width, height) => {
    if (!height) return
    const numbers = [
      `translateY=${translateY.toFixed(4)}`,
      `reductionScale=${scale.toFixed(4)}`,
      `targetCenterY=${headerCenter.toFixed(1)}`,
      `deltaCenterY=${(top + height / 2 - headerCenter).toFixed(1)}`,
      `screenH=${screenHeight.toFixed(1)}`,
    ]
    log.debug(numbers.join(', '))
  })
}
