import { log } from '@/core/diagnostics/log'
import { DIAGNOSTICS_SCHEMA_VERSION, ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import { errorText } from '@/core/diagnostics/reports/errorText'
import { ApiException } from './ApiException'
import { classifyApiFailure, isActionableApiFailure } from './apiFailureClassification'
import {
  bodyParseErrorType,
  bodySizeInBytes,
  encodedJson,
  requestIdOf,
  responseSizeBucket,
  sanitizeApiFailureFields,
  sizeBucket,
} from './apiFailureFacts'
import { ApiCallTracker, logFailure, logRequest, logResponse } from './requestLog'

/** What the client knows about it, whoever has made it. Sizes are in bytes. */
export interface CallFacts {
  requestSize?: number
  responseSize?: number
  requestId?: string
}

/** What is known about a call that failed. */
export interface FailedCall extends CallFacts {
  method?: string
  statusCode?: number
  responseBody?: string
  /** The part of the app that asked. */
  feature?: string
  /** The caller has something else to show. */
  recovered?: boolean
  /** Whether the failure is worth a record at all; true when left out. */
  report?: boolean
}

export type FailureReporter = Pick<ErrorReporter, 'recordError' | 'logEventWithFields'>

/**
 * Leaves the traces of every call: a block in the developer's log and, where something is worth
 * keeping, a breadcrumb or a crash report. Nothing here ever fails the call itself.
 */
export class ApiDiagnostics {
  private readonly calls: ApiCallTracker

  constructor(
    private readonly reporter: FailureReporter,
    clock: () => number = Date.now,
  ) {
    this.calls = new ApiCallTracker(clock)
  }

  trackApiRequest(method: string, url: string, headers?: Record<string, string>, body?: unknown) {
    guarded('Error logging request', () => {
      const isDuplicate = this.calls.recordCall(method, url)
      if (isDuplicate) {
        this.breadcrumb('API Request', 'duplicate_api_call', {
          method,
          endpoint_template: endpointTemplateOf(url) ?? 'unknown',
        })
      }
      logRequest({ method, url, headers, body, isDuplicate })
    })
  }

  reportHttpErrorResponse(url: string, status: number, headers?: Headers, body?: string) {
    guarded('Error logging response', () => {
      if (status >= 400) {
        this.breadcrumb('API Response', 'http_error_response', {
          endpoint_template: endpointTemplateOf(url) ?? 'unknown',
          status_code: status,
          request_id: requestIdOf(headers),
          response_size_bucket: responseSizeBucket(body),
        })
      }
      logResponse(url, status, body)
    })
  }

  reportApiError(url: string, error: unknown, call: FailedCall = {}) {
    guarded('Error logging API error', () => {
      const responseBody = errorResponseBody(error, call.responseBody)
      if (call.report ?? true) this.record(url, error, { ...call, responseBody })
      logFailure(url, errorText(error), responseBody)
    })
  }

  private record(url: string, error: unknown, call: FailedCall) {
    const { feature = 'api_client', recovered = false, responseBody, requestId, requestSize = 0 } = call
    const response_size_bucket = sizeBucket(call.responseSize ?? bodySizeInBytes(responseBody))
    const status = call.statusCode ?? (error instanceof ApiException ? error.statusCode : undefined) ?? 0
    const method = (call.method ?? 'UNKNOWN').toUpperCase()
    const template = endpointTemplateOf(url)
    const failure = { error, recovered, responseBody, status, url }
    const { policy, failureReason, recoverable } = classifyApiFailure(failure)
    const wantsReport = policy === 'reportToCrashlytics'

    if (!wantsReport || !isActionableApiFailure(failure)) {
      this.breadcrumb(
        'api_failure_suppressed',
        wantsReport ? 'legacy_non_actionable_api_guard' : failureReason,
        {
          feature,
          origin_layer: 'app_data',
          action: method,
          endpoint_template: template,
          http_status: status,
          request_id: requestId,
          failure_reason: failureReason,
          is_recovered: recovered,
          response_size_bucket,
        },
      )
      return
    }

    const isBackendFault = status >= 500
    const descriptor = new ErrorDescriptor({
      feature,
      originLayer: 'app_data',
      action: method,
      endpointTemplate: template,
      httpStatus: status,
      requestId,
      isRecovered: recovered,
      userImpact: recovered ? 'degraded_experience' : 'content_not_loaded',
      failureReason,
      recoveryState: recovered ? 'recovered_with_fallback' : 'not_recovered',
      owner: isBackendFault ? 'backend' : 'app',
      severity: isBackendFault ? 'P2' : 'P3',
      context: { failure_reason: failureReason, report_policy: 'report' },
    })
    const fields = {
      api_method: method,
      response_size_bucket,
      request_size_bucket: requestSize > 0 ? sizeBucket(requestSize) : undefined,
      body_parse_error_type: bodyParseErrorType(error),
      api_failure_recoverable: recoverable,
    }
    const reason = `API Error: ${method} ${template ?? url} returned ${status}`
    reportApiFailure(this.reporter, { descriptor, error, reason, fields }).catch((fault) =>
      log.debug(`Error logging API error: ${fault}`),
    )
  }

  private breadcrumb(event: string, suppressionReason: string, fields: Record<string, unknown>) {
    this.reporter.logEventWithFields(event, {
      diagnostics_schema_version: DIAGNOSTICS_SCHEMA_VERSION,
      ...fields,
      report_policy: 'breadcrumb_only',
      suppression_reason: suppressionReason,
    })
  }
}

function errorResponseBody(error: unknown, body?: string): string | undefined {
  if (body !== undefined) return body
  if (!(error instanceof ApiException) || !error.data) return undefined
  return encodedJson(error.data) ?? String(error.data)
}

function guarded(failureLabel: string, write: () => void) {
  try {
    write()
  } catch (error) {
    log.debug(`${failureLabel}: ${error}`)
  }
}

interface ApiFailureReport {
  readonly descriptor: ErrorDescriptor
  readonly error: unknown
  readonly reason: string
  readonly fields: Record<string, unknown>
}

/** Sends the failure of a call as a crash report, with a breadcrumb that holds its facts. */
export async function reportApiFailure(
  reporter: FailureReporter,
  { descriptor, error, reason, fields }: ApiFailureReport,
): Promise<void> {
  const extra = sanitizeApiFailureFields(fields)
  if (Object.keys(extra).length > 0) {
    reporter.logEventWithFields('api_failure', {
      ...descriptor.toMap(),
      reason,
      endpoint_template: endpointTemplateOf(descriptor.fields.endpointTemplate),
      report_policy: 'report',
      ...extra,
    })
  }
  await reporter.recordError(error, descriptor, { reason, fatal: false })
}
