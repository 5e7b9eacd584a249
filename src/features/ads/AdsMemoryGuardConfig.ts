import type { RemoteConfigService } from '@/core/config/RemoteConfigService'

/**
 * Frees the banners that nobody sees. Off, every banner loads at once and stays; on phones as long as its row, since their
 * lists take down what is far away.
 */
export interface AdsMemoryGuardConfig {
  readonly enabled: boolean
  /** The part of a slot that must be visible before it loads, up to 1. */
  readonly visibilityThreshold: number
  readonly offscreenDisposeDelay: number
}

type GuardSettings = Pick<RemoteConfigService, 'getFlag' | 'getClampedInt'>

export function loadAdsMemoryGuardConfig(config: GuardSettings): AdsMemoryGuardConfig {
  const percent = config.getClampedInt('google_ads_visibility_load_threshold_percent', 1, 100)
  const delay = config.getClampedInt('google_ads_offscreen_dispose_delay_ms', 1000, 60_000)
  return {
    enabled: config.getFlag('google_ads_memory_guard_enabled'),
    visibilityThreshold: percent / 100,
    offscreenDisposeDelay: delay,
  }
}
