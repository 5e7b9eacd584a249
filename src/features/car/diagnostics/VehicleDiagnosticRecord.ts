import { DIAGNOSTICS_SCHEMA_VERSION, type ErrorOriginLayer } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { CarSystem } from '@/platform/car/Car'
import type { CarList } from '../CarItem'

export type Fields = Readonly<Record<string, unknown>>

/** Asked by a car or a driver, or done in the background. */
export type VehicleMode = 'app' | 'headless'
/** How a driver is served after something has failed. */
export type VehicleRecoveryStrategy = 'cache' | 'persisted_snapshot' | 'none'

/** What happened between the app and a car, in the words by which the reports are sorted. */
export interface VehicleDiagnosticRecord {
  readonly action: string
  readonly mode: VehicleMode
  readonly originLayer: ErrorOriginLayer
  readonly surface?: 'get_news' | 'source_fetch'
  /** One list, or what all of them give together. */
  readonly source?: CarList | 'mixed'
  readonly isFatal?: boolean
  readonly recoveryStrategy?: VehicleRecoveryStrategy
  readonly userImpact?: 'no_audio_list' | 'partial_audio_list' | 'fallback_audio_list' | 'none'
  readonly failureReason?: string
  readonly httpStatus?: number
  readonly itemsReceived?: number
  readonly itemsWithAudioUrl?: number
  readonly itemsAfterFilter?: number
  readonly itemsReturned?: number
  readonly fallbackItems?: number
  /** Why it is a step like any other, and no failure of its own. */
  readonly suppressionReason?: string
  readonly context?: Fields
}

const sources = {
  home: ['hoy', '/servicios/feeds/home'],
  threeMin: ['en_3_minutos', '/servicios/feeds/kv-express/10'],
  playlist: ['lista_reproduccion', '/user-area/resource?type=audio'],
  mixed: ['mixed', undefined],
} as const

export function vehicleRecordMap(system: CarSystem, record: VehicleDiagnosticRecord): Fields {
  const { recoveryStrategy = 'none', suppressionReason, source, context } = record
  const [vehicleSource, endpoint] = source ? sources[source] : ['unknown', undefined]
  const known = {
    diagnostics_schema_version: DIAGNOSTICS_SCHEMA_VERSION,
    vehicle_platform: system,
    vehicle_mode: record.mode,
    vehicle_surface: record.surface ?? 'unknown',
    vehicle_action: record.action,
    vehicle_source: vehicleSource,
    origin_layer: record.originLayer,
    requested_fatal: record.isFatal ?? false,
    is_recovered: recoveryStrategy !== 'none',
    recovery_strategy: recoveryStrategy,
    user_impact: record.userImpact ?? 'none',
    report_policy: suppressionReason ? 'breadcrumb_only' : 'report',
    suppression_reason: suppressionReason,
    failure_reason: record.failureReason,
    endpoint_template: endpoint,
    http_status: record.httpStatus,
    items_received: record.itemsReceived,
    items_with_audio_url: record.itemsWithAudioUrl,
    items_after_filter: record.itemsAfterFilter,
    items_returned: record.itemsReturned,
    fallback_items: record.fallbackItems,
  }
  const texts = Object.entries(known).flatMap(([key, value]) =>
    value === undefined ? [] : [[key, String(value)]],
  )
  return { ...Object.fromEntries(texts), ...context }
}
