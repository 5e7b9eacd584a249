import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { localIsoText } from '@/core/time/localIsoText'
import { log } from '../log'
import type { MeasuredApp } from './performanceAttributes'
import { samplingBucket } from './performanceSampling'

interface EnablementSources {
  readonly app: MeasuredApp
  readonly config: Pick<RemoteConfigService, 'getFlag' | 'getShare' | 'lastFetchTime'>
  readonly preferences: Pick<SharedPreferencesService, 'ensureInitialized' | 'getText' | 'setText'>
  readonly clock?: () => number
  readonly random?: () => number
}

const KEYS = {
  decision: 'performance_monitoring_enabled',
  evaluatedAt: 'performance_last_evaluation',
  installId: 'performance_install_id',
}
const VALID_FOR_MS = 24 * 60 * 60 * 1000

/**
 * Measuring costs battery and data, so only a sample of the readers' installations is measured. An
 * installation keeps its decision for a day; a developer's build is always measured.
 */
export class PerformanceEnablement {
  private readonly clock: () => number
  private readonly random: () => number

  constructor(private readonly sources: EnablementSources) {
    this.clock = sources.clock ?? Date.now
    this.random = sources.random ?? Math.random
  }

  async decide(): Promise<boolean> {
    const { app, config, preferences } = this.sources
    if (!app.isProductionEnvironment()) {
      log.debug('📊 Performance: ENABLED (Development mode)')
      return true
    }
    try {
      if (app.platform === 'ios' && !config.getFlag('performance_ios_prod_enabled')) {
        log.debug('📊 Performance: DISABLED (iOS production remote-config gate)')
        return false
      }
      await preferences.ensureInitialized()
      const decision = preferences.getText(KEYS.decision)
      if (decision === undefined || this.needsReevaluation()) return await this.evaluate()
      log.debug(`📊 Performance: ${decision === 'true' ? 'ENABLED' : 'DISABLED'} (Cached decision)`)
      return decision === 'true'
    } catch (error) {
      log.debug(`📊 Performance: Error evaluando sampling, usando false por defecto: ${error}`)
      return false
    }
  }

  private needsReevaluation(): boolean {
    const text = this.sources.preferences.getText(KEYS.evaluatedAt)
    if (text === undefined) return true
    const evaluatedAt = Date.parse(text)
    if (Number.isNaN(evaluatedAt)) {
      log.debug(`📊 Performance: Error parseando fecha de última evaluación: ${text}`)
      return true
    }
    return this.clock() - evaluatedAt >= VALID_FOR_MS
  }

  private async evaluate(): Promise<boolean> {
    const { app, config } = this.sources
    if (config.getFlag('performance_sampling_force_disable')) {
      await this.store(false)
      log.debug('📊 Performance: DISABLED (force disable from RC)')
      return false
    }
    const tier = app.savedTier() ?? 'free'
    const rate = config.getShare(
      `performance_sampling_rate_${tier}_${app.platform === 'ios' ? 'ios' : 'android'}`,
    )
    const bucket = samplingBucket(await this.installId(), tier, app.platform)
    const isEnabled = rate > bucket
    await this.store(isEnabled)
    const share = `${(rate * 100).toFixed(1)}% sampling, bucket=${bucket.toFixed(3)}`
    log.debug(`📊 Performance: ${isEnabled ? 'ENABLED' : 'DISABLED'} (${tier.toUpperCase()} user (${share}))`)
    return isEnabled
  }

  /** As long as nobody knows what the newsroom has published, it is for this start only. */
  private async store(isEnabled: boolean) {
    if (this.sources.config.lastFetchTime === undefined) return
    await this.sources.preferences.setText(KEYS.decision, String(isEnabled))
    await this.sources.preferences.setText(KEYS.evaluatedAt, localIsoText(this.clock()))
  }

  private async installId(): Promise<string> {
    const known = this.sources.preferences.getText(KEYS.installId)
    if (known) return known
    const made = newPerformanceInstallId(this.random)
    await this.sources.preferences.setText(KEYS.installId, made)
    return made
  }
}

/** Sixteen random bytes; they only spread installations over the sample. */
function newPerformanceInstallId(random: () => number): string {
  const bytes = Array.from({ length: 16 }, () => Math.floor(random() * 256))
  return btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
}
