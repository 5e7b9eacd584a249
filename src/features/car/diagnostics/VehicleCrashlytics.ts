import type { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import { errorName, errorText } from '@/core/diagnostics/reports/errorText'
import { ApiException } from '@/core/network/failures/ApiException'
import type { CarSystem } from '@/platform/car/Car'
import type { CarList } from '../CarItem'
import {
  type Fields,
  type VehicleDiagnosticRecord,
  type VehicleMode,
  type VehicleRecoveryStrategy,
  vehicleRecordMap,
} from './VehicleDiagnosticRecord'
import { classifyVehicleFailure } from './vehicleFailure'

/** Of a list that the newsroom has sent. */
export interface FetchedCount {
  readonly received: number
  readonly withAudio: number
  /** What of it a car offers. */
  readonly returned: number
}

/** What a car was given, and how much the device had kept. */
interface Payload {
  readonly returned: number
  readonly kept: number
  readonly strategy: VehicleRecoveryStrategy
  readonly context: Fields
}

export const makers: Record<CarSystem, string> = { android_auto: 'Android Auto', carplay: 'CarPlay' }
const fetches: Record<CarList, string> = { home: 'home', threeMin: 'express', playlist: 'playlist' }

/** What happens between the app and a car, for the crash reports: steps as breadcrumbs, and what left a driver without sound. */
export class VehicleCrashlytics {
  constructor(
    private readonly errors: Pick<ErrorReportingService, 'addBreadcrumb' | 'reportDomainError'>,
    private readonly system: CarSystem,
  ) {}

  breadcrumb(event: string, mode: VehicleMode, fields: Fields = {}) {
    this.errors.addBreadcrumb(`vehicle_${event}`, {
      vehicle_platform: this.system,
      vehicle_mode: mode,
      ...fields,
    })
  }

  /** `problem` continues the name of the car's maker. */
  recordError(error: unknown, problem: string, record: VehicleDiagnosticRecord) {
    const { action, mode, isFatal: fatal = false } = record
    const failureReason = record.failureReason ?? classifyVehicleFailure(error)
    this.breadcrumb('error', mode, {
      action,
      fatal,
      ...vehicleRecordMap(this.system, { ...record, failureReason }),
    })
    const reason = `${makers[this.system]} ${problem}`
    void this.errors.reportDomainError(error, { feature: `vehicle_${this.system}`, action, reason, fatal })
  }

  /** The car goes on with the front page that it had. */
  reportSyncFailure(error: unknown) {
    const screen = 'BoardsNewsView'
    this.errors.addBreadcrumb('home_vehicle_sync_failed', {
      sync_stage: `update_${this.system}_cache`,
      platform: this.system === 'carplay' ? 'ios' : 'android',
      force_refresh: true,
      origin_view: screen,
    })
    void this.errors.reportDomainError(error, {
      feature: 'home_vehicle_sync',
      screen,
      action: 'sync_cache',
      userImpact: 'degraded_experience',
      failureReason: 'vehicle_cache_sync_failed',
      recoveryState: 'user_retry_required',
      owner: 'app',
      severity: 'P3',
      reason: 'Boards home vehicle sync failed',
    })
  }

  reportFetchResult(list: CarList, { received, withAudio, returned }: FetchedCount) {
    const why =
      received === 0
        ? 'empty_backend_payload'
        : withAudio === 0
          ? 'items_without_audio_url'
          : 'items_filtered_by_audio_policy'
    this.note({
      ...ofFetch(list, 'fetch_result'),
      action: `headless_fetch_${fetches[list]}_result`,
      userImpact: returned > 0 ? 'none' : 'no_audio_list',
      failureReason: returned > 0 ? undefined : why,
      itemsReceived: received,
      itemsWithAudioUrl: withAudio,
      itemsAfterFilter: returned,
      itemsReturned: returned,
      context: { pipeline_phase: 'filter' },
    })
  }

  /** With something else to hear it is a step like any other. */
  reportFetchFailure(
    list: CarList,
    error: unknown,
    { strategy, context }: Pick<Payload, 'strategy' | 'context'>,
  ) {
    const isRecovered = strategy !== 'none'
    const record: VehicleDiagnosticRecord = {
      ...ofFetch(list, isRecovered ? 'recovered_with_fallback' : undefined),
      recoveryStrategy: strategy,
      userImpact: isRecovered ? 'partial_audio_list' : 'no_audio_list',
      failureReason: classifyVehicleFailure(error),
      httpStatus: error instanceof ApiException ? error.statusCode || undefined : undefined,
      context: {
        pipeline_phase: 'fetch',
        ...(isRecovered && {
          error_type: errorName(error),
          error_summary: errorText(error).split('\n')[0]!.trim().slice(0, 120),
        }),
        ...context,
      },
    }
    if (isRecovered) this.note(record, `${record.action}_recovered_failure`)
    else this.recordError(error, `headless fetch ${fetches[list]} failed`, record)
  }

  /** Nobody is signed in, so nobody was asked. */
  reportLocked(context: Fields) {
    this.note(
      {
        ...ofFetch('playlist', 'expected_playlist_session_gate'),
        userImpact: 'no_audio_list',
        failureReason: 'playlist_requires_session',
        context: { ...context, session_present: false },
      },
      'headless_playlist_requires_session',
    )
  }

  reportPayloadReturned({ returned, kept, strategy, context }: Payload) {
    const impact = strategy === 'none' ? 'none' : 'fallback_audio_list'
    this.note({
      ...ofRequest('get_news_payload_returned', 'payload_summary'),
      recoveryStrategy: strategy,
      userImpact: returned === 0 ? 'no_audio_list' : impact,
      itemsReturned: returned,
      fallbackItems: kept,
      context: { pipeline_phase: 'payload_delivery', ...context },
    })
  }

  /** The newsroom was slower than a car may wait. */
  reportLateNews(budget: number, reason: string, { returned, kept, context }: Omit<Payload, 'strategy'>) {
    const hasItems = returned + kept > 0
    this.note({
      ...ofRequest('get_news_refresh_budget_exceeded', 'refresh_budget_exceeded'),
      recoveryStrategy: hasItems ? 'persisted_snapshot' : 'none',
      userImpact: hasItems ? 'fallback_audio_list' : 'no_audio_list',
      failureReason: 'network_timeout',
      itemsReturned: returned,
      fallbackItems: kept,
      context: { ...context, reason, budget_ms: budget, current_payload: returned, persisted: kept },
    })
  }

  reportNoNews({ kept, context }: Pick<Payload, 'kept' | 'context'>) {
    const isAndroid = this.system === 'android_auto'
    const [event, why] = isAndroid
      ? ['get_news_empty_after_refresh', 'empty_payload_after_refresh']
      : ['get_news_empty_payload', 'empty_payload']
    this.note({
      ...ofRequest(event!, why!),
      userImpact: 'no_audio_list',
      failureReason: 'cache_empty',
      itemsReturned: 0,
      fallbackItems: kept,
      context: { ...context, has_persisted: kept > 0 },
    })
  }

  private note(record: VehicleDiagnosticRecord, event = record.action) {
    this.breadcrumb(event, record.mode, vehicleRecordMap(this.system, record))
  }
}

const ofFetch = (list: CarList, suppressionReason?: string): VehicleDiagnosticRecord => ({
  action: `headless_fetch_${fetches[list]}`,
  mode: 'headless',
  originLayer: 'app_data',
  surface: 'source_fetch',
  source: list,
  suppressionReason,
})

const ofRequest = (action: string, suppressionReason: string): VehicleDiagnosticRecord => ({
  action,
  mode: 'app',
  originLayer: 'app_domain',
  surface: 'get_news',
  source: 'mixed',
  suppressionReason,
})
