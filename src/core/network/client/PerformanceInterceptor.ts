import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import type { PerformanceService } from '@/core/diagnostics/performance/PerformanceService'
import { sanitizeTraceAttributes } from '@/core/diagnostics/performance/traceAttributes'
import type { HttpMetric } from '@/platform/performance/PerformanceMonitor'
import { type ApiFailureKind, failureKindOf } from '../failures/ApiException'
import type { ApiFailureCrashReporter } from '../failures/ApiFailureCrashReporter'
import type { ApiResponse } from './ApiResponse'
import {
  classifyEndpoint,
  cleanMetricUrl,
  hostOf,
  isListedHost,
  type PerformanceEndpointInfo,
} from './endpointInfo'
import { requestPayloadSize } from './requestBody'

interface ActiveMetric {
  readonly url: string
  readonly method: string
  readonly endpoint: PerformanceEndpointInfo
  readonly requestSize: number
  readonly metric: HttpMetric
  readonly started: Promise<void>
}

interface RequestOutcome {
  /** 0 when no answer came. */
  readonly status: number
  readonly response?: ApiResponse
  readonly error?: unknown
}

/** Times the requests to our own hosts. No failure of measuring ever reaches a request. */
export class PerformanceInterceptor {
  constructor(
    private readonly performance: Pick<PerformanceService, 'enabled' | 'newHttpMetric'>,
    private readonly config: Pick<RemoteConfigService, 'getFlag' | 'getStringList'>,
    private readonly siteDomain: string,
    private readonly failures?: Pick<ApiFailureCrashReporter, 'reportIfNeeded'>,
  ) {}

  /** Nothing when the request is not measured. */
  onRequestStart(url: string, method: string, body?: unknown): ActiveMetric | undefined {
    try {
      if (!this.isMeasured(url)) return undefined
      const cleanedUrl = cleanMetricUrl(url)
      const metric = this.performance.newHttpMetric(cleanedUrl, method)
      if (!metric) return undefined
      const endpoint = classifyEndpoint(url, this.siteDomain)
      const requestSize = requestPayloadSize(body)
      if (requestSize > 0) metric.setRequestPayloadSize(requestSize)
      log.debug(`📊 PerformanceInterceptor: HTTP trace iniciado: ${method} ${cleanedUrl}`)
      return { url, method, endpoint, requestSize, metric, started: startMetric(metric) }
    } catch (error) {
      log.debug(`📊 PerformanceInterceptor: Error iniciando HTTP trace: ${error}`)
      return undefined
    }
  }

  async onRequestEnd(active: ActiveMetric | undefined, outcome: RequestOutcome): Promise<void> {
    // What has been published since may want none.
    if (!active || !this.isMeasured(active.url)) return
    const { metric, endpoint } = active
    const { status, response } = outcome
    try {
      await active.started
      const failureKind = failureKindOf(outcome.error)
      const errorType = httpErrorType(status, failureKind)
      const responseSize = response?.size
      metric.setResponseCode(status)
      if (responseSize !== undefined) metric.setResponsePayloadSize(responseSize)
      const contentType = response?.headers.get('content-type')
      if (contentType) metric.setResponseContentType(contentType)
      // These fill the five places that there are; who reads, and in which build, the named traces tell.
      putAttributes(metric, {
        endpoint_category: endpoint.category,
        endpoint_name: endpoint.name,
        request_status: httpRequestStatus(status, failureKind),
        error_type: errorType,
        ...(response && { cache_hit: 'false' }),
      })
      await this.reportFailure(active, { status, errorType, responseSize })
      await metric.stop()
      log.debug(`📊 PerformanceInterceptor: HTTP trace finalizado: ${active.method} - ${status}`)
    } catch (error) {
      log.debug(`📊 PerformanceInterceptor: Error finalizando HTTP trace: ${error}`)
    }
  }

  isHostAllowedForHttpMetrics(url: string): boolean {
    const host = hostOf(url)
    if (host === '') return false
    if (this.config.getFlag('performance_http_allow_third_party')) return true
    return isListedHost(host, this.config.getStringList('performance_http_allowed_hosts'))
  }

  private isMeasured(url: string) {
    return (
      this.performance.enabled &&
      this.config.getFlag('performance_http_enabled') &&
      this.isHostAllowedForHttpMetrics(url)
    )
  }

  private async reportFailure(
    active: ActiveMetric,
    end: { status: number; errorType: string; responseSize?: number },
  ) {
    try {
      await this.failures?.reportIfNeeded({ ...active, ...end })
    } catch (error) {
      log.debug(`📊 PerformanceInterceptor: API failure reporter skipped: ${error}`)
    }
  }
}

async function startMetric(metric: HttpMetric): Promise<void> {
  try {
    await metric.start()
  } catch (error) {
    log.debug(`📊 PerformanceInterceptor: Error iniciando HTTP trace: ${error}`)
  }
}

function putAttributes(metric: HttpMetric, attributes: Record<string, string>) {
  for (const [name, value] of Object.entries(sanitizeTraceAttributes(attributes))) {
    try {
      metric.putAttribute(name, value)
    } catch (error) {
      log.debug(`[performance_interceptor] Ignored error: ${error}`)
    }
  }
}

export function httpRequestStatus(status: number, kind?: ApiFailureKind): 'success' | 'cancelled' | 'error' {
  // Whoever says what they have already is told that it still holds.
  if ((status >= 200 && status <= 299) || status === 304) return 'success'
  return kind === 'cancelled' ? 'cancelled' : 'error'
}

const errorTypes: Partial<Record<ApiFailureKind, string>> = {
  timeout: 'timeout',
  connection: 'network',
  format: 'parsing',
}

export function httpErrorType(status: number, kind?: ApiFailureKind): string {
  if (status >= 500) return 'http_5xx'
  if (status >= 400) return 'http_4xx'
  return (kind && errorTypes[kind]) ?? 'unknown'
}
