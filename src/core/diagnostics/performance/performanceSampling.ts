import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { hashSha256Hex } from '../reports/hashSha256Hex'
import type { ReaderTier } from './performanceAttributes'

/** Where an installation stands between 0 and 1: the same on every run, whatever the rate. */
export function samplingBucket(installId: string, tier: ReaderTier, platform: string): number {
  let hash = 0
  for (const unit of `${installId}|${tier}|${platform}`.split('')) {
    hash = (Math.imul(hash, 31) + unit.charCodeAt(0)) & 0x7fffffff
  }
  return (hash % 100_000) / 100_000
}

/** A short name for the current settings, so that error reports can be told apart by them. */
export function remoteConfigProfile(config: Pick<RemoteConfigService, 'getFlag' | 'getInt'>): string {
  try {
    const settings = {
      perf_force_disable: config.getFlag('performance_sampling_force_disable'),
      perf_ios_prod_enabled: config.getFlag('performance_ios_prod_enabled'),
      perf_http_enabled: config.getFlag('performance_http_enabled'),
      perf_navigation_enabled: config.getFlag('performance_navigation_enabled'),
      perf_api_failure_crashlytics_enabled: config.getFlag('performance_api_failure_crashlytics_enabled'),
      perf_api_failure_crashlytics_max_per_session: Math.max(
        0,
        config.getInt('performance_api_failure_crashlytics_max_per_session'),
      ),
      cache_enabled: config.getFlag('cache_enabled'),
    }
    return `v1:${hashSha256Hex(JSON.stringify(settings)).slice(0, 12)}`
  } catch {
    return 'unknown'
  }
}
