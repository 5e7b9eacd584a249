import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import type { PerformanceService } from '@/core/diagnostics/performance/PerformanceService'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { errorName } from '@/core/diagnostics/reports/errorText'
import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'
import type { AdFailure, AdsSdk, BannerListener } from '@/platform/ads/AdsSdk'
import { type AdsMemoryGuardConfig, loadAdsMemoryGuardConfig } from './AdsMemoryGuardConfig'

interface AdsDeskNeeds {
  sdk: AdsSdk
  config: Pick<RemoteConfigService, 'getFlag' | 'getClampedInt'>
  performance: Pick<PerformanceService, 'startTrace' | 'stopTrace' | 'startupTraceAttributes'>
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>
}

const initTrace = 'startup_ad_init'
const noFill = 3

/** What all slots of the app share: the advertising service, started once, and the reports about it. */
export class AdsDesk {
  private initialising: Promise<boolean> | undefined

  constructor(private readonly needs: AdsDeskNeeds) {}

  /** Read at every occasion, so that a published change reaches the slots that are on screen. */
  get guard(): AdsMemoryGuardConfig {
    return loadAdsMemoryGuardConfig(this.needs.config)
  }

  /** Starts the service for the first slot that asks. A service that failed to start stays off for this run. */
  async initialise(adUnitId: string): Promise<boolean> {
    this.initialising ??= this.start()
    try {
      return await this.initialising
    } catch (error) {
      log.debug(`BannerAdWidget: error inicializando MobileAds: ${error}`)
      this.report('ads_mobile_init_failed', 'mobile_ads_initialize', 'ads_sdk_initialization_failed', {
        ad_unit_hash: unitHash(adUnitId),
        error_type: errorName(error),
      })
      return false
    }
  }

  createBanner(adUnitId: string, listener: BannerListener) {
    return this.needs.sdk.createBanner(adUnitId, {
      onLoaded: listener.onLoaded,
      onFailedToLoad: (failure) => {
        this.reportLoadFailure(adUnitId, failure)
        listener.onFailedToLoad(failure)
      },
    })
  }

  private async start(): Promise<boolean> {
    const { sdk, performance } = this.needs
    void performance.startTrace(initTrace, performance.startupTraceAttributes('pending'))
    try {
      await sdk.initialise()
      void performance.stopTrace(initTrace, performance.startupTraceAttributes('success'))
      return true
    } catch (error) {
      void performance.stopTrace(initTrace, performance.startupTraceAttributes('failure'))
      throw error
    }
  }

  private reportLoadFailure(adUnitId: string, { code, domain, message }: AdFailure) {
    this.report('ads_banner_load_failed', 'banner_load', code === noFill ? 'ad_no_fill' : 'ad_load_failed', {
      ad_unit_hash: unitHash(adUnitId),
      ad_error_code: code,
      ad_error_domain: domain,
      ad_error_message: message,
      ad_size: '300x250',
    })
  }

  private report(event: string, action: string, failureReason: string, fields: Record<string, unknown>) {
    const descriptor = new ErrorDescriptor({
      feature: 'ads',
      action,
      originLayer: 'app_data',
      isRecovered: true,
      userImpact: 'degraded_experience',
      failureReason,
      recoveryState: 'recovered_with_fallback',
      owner: 'sdk',
      severity: 'P4',
    })
    this.needs.reporter.logDiagnosticEvent(event, { descriptor, fields })
  }
}

/** Tells the units apart in reports without naming them. */
function unitHash(adUnitId: string): string {
  return hashSha256Hex(adUnitId).slice(0, 16)
}
