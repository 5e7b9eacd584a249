import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import { seconds } from '@/core/time/durations'
import type { MenuItem } from '../model/MenuItem'
import { menuFromJson, UnusableMenu } from '../model/menuFromJson'

const endpoint = 'servicios/feeds/menu-secciones/v2'

interface MenuFeedNeeds {
  api: Pick<ApiClient, 'getJson'>
  lifetimes: Pick<CacheLifetimes, 'of'>
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>
}

/** The menu as the newsroom publishes it. */
export class MenuFeed {
  constructor(private readonly needs: MenuFeedNeeds) {}

  /** A reader who comes back after so long gets the newest menu. */
  get lifetime(): number {
    return this.needs.lifetimes.of('cache_ttl_menu_minutes')
  }

  /** Rejects when there is none that can be used. The failure is on record by then. */
  async menu({ forceRefresh = false } = {}): Promise<MenuItem[]> {
    try {
      return await this.needs.api.getJson(endpoint, menuFromJson, {
        forceRefresh,
        lifetime: this.lifetime,
        timeout: 50 * seconds,
        feature: 'home_menu',
        recovered: true,
      })
    } catch (error) {
      this.reportDefaultFallback(error)
      throw error
    }
  }

  private reportDefaultFallback(error: unknown) {
    const unusable =
      error instanceof ApiException && error.cause instanceof UnusableMenu ? error.cause : undefined
    const descriptor = new ErrorDescriptor({
      feature: 'home_menu',
      originLayer: 'app_data',
      endpointTemplate: endpointTemplateOf(`/${endpoint}`) ?? 'unknown',
      httpStatus: statusOf(error),
      failureReason: unusable?.reason ?? failureReason(error),
      isRecovered: true,
      recoveryState: 'recovered_with_default',
      userImpact: 'none',
      owner: 'backend',
      severity: 'P5',
    })
    const fields = { fallback_menu: 'default_fixed', remote_item_count: unusable?.itemCount }
    this.needs.reporter.logDiagnosticEvent('menu_sections_default_fallback', { descriptor, fields })
  }
}

const statusOf = (error: unknown) => (error instanceof ApiException ? error.statusCode : undefined)

function failureReason(error: unknown): string {
  if (error instanceof ApiException && error.kind === 'timeout') return 'menu_timeout_default_fallback'
  const status = statusOf(error) ?? 0
  return status < 1 ? 'menu_request_default_fallback' : `menu_http_${status}_default_fallback`
}
