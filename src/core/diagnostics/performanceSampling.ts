import { hashSha256Hex } from './hashSha256Hex'
import type { ReaderTier } from './performanceAttributes'

/** What diagnostics read of the remote configuration. */
export interface ConfigReader {
  getBool(key: string): boolean
  getInt(key: string): number
  getDouble(key: string): number
}

/** The share of installations that is measured, from 0 to 1. A published value outside that range is void. */
export function performanceSamplingRate(
  tier: ReaderTier,
  platform: string,
  config: Pick<ConfigReader, 'getDouble'>,
  builtInValues: Readonly<Record<string, unknown>>,
): number {
  const key = `performance_sampling_rate_${tier}_${platform}`
  const isKnown = key in builtInValues
  const rate = isKnown ? config.getDouble(key) : Number.NaN
  return rate >= 0 && rate <= 1 ? rate : Number(builtInValues[key] ?? 0.1)
}

/** Where an installation stands between 0 and 1: the same on every run, whatever the rate. */
export function samplingBucket(installId: string, tier: ReaderTier, platform: string): number {
  let hash = 0
  for (const unit of `${installId}|${tier}|${platform}`.split('')) {
    hash = (Math.imul(hash, 31) + unit.charCodeAt(0)) & 0x7fffffff
  }
  return (hash % 100_000) / 100_000
}

/** A short name for the current settings, so that error reports can be told apart by them. */
export function remoteConfigProfile(config: ConfigReader): string {
  try {
    const settings = {
      perf_force_disable: config.getBool('performance_sampling_force_disable'),
      perf_ios_prod_enabled: config.getBool('performance_ios_prod_enabled'),
      perf_http_enabled: config.getBool('performance_http_enabled'),
      perf_navigation_enabled: config.getBool('performance_navigation_enabled'),
      perf_api_failure_crashlytics_enabled: config.getBool('performance_api_failure_crashlytics_enabled'),
      perf_api_failure_crashlytics_max_per_session: Math.max(
        0,
        config.getInt('performance_api_failure_crashlytics_max_per_session'),
      ),
      cache_enabled: config.getBool('cache_enabled'),
    }
    return `v1:${hashSha256Hex(JSON.stringify(settings)).slice(0, 12)}`
  } catch {
    return 'unknown'
  }
}
