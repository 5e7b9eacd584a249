import { ErrorOriginLayer } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import { errorName, errorText } from '@/core/diagnostics/reports/errorText'
import type { CarSystem } from '@/platform/car/Car'
import type { CarList } from '../CarItem'
import { classifyVehicleFailure } from './vehicleFailure'

/** Asked by a car or a driver, or done in the background. */
type Mode = 'app' | 'headless'
type Fields = Readonly<Record<string, unknown>>

interface Fetched {
  /** What the newsroom has sent. */
  readonly received: number
  /** What of it a car offers. */
  readonly returned: number
}

/** How a driver is served after something has failed. */
interface Fallback {
  readonly fallback: 'cache' | 'persisted_snapshot' | 'none'
  readonly context: Fields
}

const sources: Record<CarList, readonly [name: string, endpoint: string]> = {
  home: ['hoy', '/servicios/feeds/home'],
  threeMin: ['en_3_minutos', '/servicios/feeds/kv-express/10'],
  playlist: ['lista_reproduccion', '/user-area/resource?type=audio'],
}
const fetches: Record<CarList, string> = {
  home: 'headless_fetch_home',
  threeMin: 'headless_fetch_express',
  playlist: 'headless_fetch_playlist',
}

/** What happens between the app and a car, for the crash reports: steps as breadcrumbs, and what left a driver without sound. */
export class VehicleCrashlytics {
  constructor(
    private readonly errors: Pick<ErrorReportingService, 'addBreadcrumb' | 'reportDomainError'>,
    private readonly system: CarSystem,
  ) {}

  breadcrumb(event: string, mode: Mode, fields: Fields = {}) {
    this.errors.addBreadcrumb(`vehicle_${event}`, {
      vehicle_platform: this.system,
      vehicle_mode: mode,
      ...fields,
    })
  }

  recordError(
    action: string,
    error: unknown,
    { reason, mode = 'app', ...fields }: { reason: string; mode?: Mode } & Fields,
  ) {
    this.breadcrumb('error', mode, {
      vehicle_action: action,
      origin_layer: ErrorOriginLayer.domain,
      report_policy: 'report',
      failure_reason: classifyVehicleFailure(error),
      ...fields,
    })
    void this.errors.reportDomainError(error, { feature: `vehicle_${this.system}`, action, reason })
  }

  reportFetchResult(list: CarList, { received, returned }: Fetched) {
    const reason = received > 0 ? 'items_filtered_by_audio_policy' : 'empty_backend_payload'
    this.breadcrumb(`${fetches[list]}_result`, 'headless', {
      ...describe(list),
      user_impact: returned > 0 ? 'none' : 'no_audio_list',
      ...(returned === 0 && { failure_reason: reason }),
      items_received: received,
      items_returned: returned,
      suppression_reason: 'fetch_result',
    })
  }

  /** With something else to hear it is a step like any other. */
  reportFetchFailure(list: CarList, error: unknown, { fallback, context }: Fallback) {
    const action = fetches[list]
    const isRecovered = fallback !== 'none'
    const fields = {
      ...describe(list),
      is_recovered: isRecovered,
      recovery_strategy: fallback,
      user_impact: isRecovered ? 'partial_audio_list' : 'no_audio_list',
      ...context,
    }
    if (!isRecovered)
      return this.recordError(action, error, { reason: `Car ${action} failed`, mode: 'headless', ...fields })
    this.breadcrumb(`${action}_recovered_failure`, 'headless', {
      ...fields,
      failure_reason: classifyVehicleFailure(error),
      error_type: errorName(error),
      error_summary: errorText(error).split('\n')[0]!.trim().slice(0, 120),
      suppression_reason: 'recovered_with_fallback',
    })
  }

  /** What a car was given, and whether it came out of the device's memory. */
  reportPayloadReturned(returned: number, { fallback, context }: Fallback) {
    const isKept = fallback !== 'none'
    this.breadcrumb('get_news_payload_returned', 'app', {
      vehicle_surface: 'get_news',
      vehicle_source: 'mixed',
      recovery_strategy: fallback,
      is_recovered: isKept,
      user_impact: returned === 0 ? 'no_audio_list' : isKept ? 'fallback_audio_list' : 'none',
      items_returned: returned,
      suppression_reason: 'payload_summary',
      ...context,
    })
  }
}

const describe = (list: CarList) => ({
  vehicle_surface: 'source_fetch',
  vehicle_source: sources[list][0],
  endpoint_template: sources[list][1],
})
