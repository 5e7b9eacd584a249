import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { clamp } from '@/core/numbers/clamp'

/** Frees the banners that nobody sees. Off, every banner loads at once and stays. */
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

export function clampFraction(fraction: number): number {
  return Number.isFinite(fraction) ? clamp(fraction, 0, 1) : 0
}

/** What the app is to the reader just now, as a phone tells it. */
export type AppPresence = 'resumed' | 'inactive' | 'hidden' | 'paused'

export function shouldReleaseForLifecycle({ enabled }: AdsMemoryGuardConfig, presence: AppPresence): boolean {
  return presence === 'paused' || (presence !== 'resumed' && enabled)
}

interface SlotFacts {
  hasBanner: boolean
  isLoading: boolean
  visibleFraction: number
}

export function canLoadAd(config: AdsMemoryGuardConfig, slot: SlotFacts): boolean {
  if (slot.hasBanner || slot.isLoading) return false
  return !config.enabled || clampFraction(slot.visibleFraction) >= config.visibilityThreshold
}

export function shouldDisposeOffscreen(
  config: AdsMemoryGuardConfig,
  slot: Pick<SlotFacts, 'hasBanner' | 'visibleFraction'>,
): boolean {
  return config.enabled && slot.hasBanner && clampFraction(slot.visibleFraction) <= 0
}
