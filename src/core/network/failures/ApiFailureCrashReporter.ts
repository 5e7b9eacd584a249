import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { type MeasuredApp, performanceUserType } from '@/core/diagnostics/performance/performanceAttributes'
import { appIdentityKeys } from '@/core/diagnostics/reports/buildIdentity'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import { hostOf, isListedHost, type PerformanceEndpointInfo } from '../client/endpointInfo'
import { type FailureReporter, reportApiFailure } from './ApiDiagnostics'
import { sizeBucket } from './apiFailureFacts'

interface FinishedRequest {
  readonly url: string
  readonly method: string
  readonly endpoint: PerformanceEndpointInfo
  /** 0 when no answer came. */
  readonly status: number
  readonly errorType: string
  readonly requestSize: number
  readonly responseSize?: number
}

const prefix = 'performance_api_failure_crashlytics' as const
const reportedCategories = ['user', 'auth', 'preferences']
const defaultStatuses = [401, 404, 503, 504, 0]

class PerformanceApiFailureException extends Error {
  override readonly name = 'PerformanceApiFailureException'
}

/** Turns a small share of the failed account, login and preference calls into crash reports. Off by default. */
export class ApiFailureCrashReporter {
  private reportsThisSession = 0

  constructor(
    private readonly reporter: FailureReporter,
    private readonly config: Pick<RemoteConfigService, 'getFlag' | 'getInt' | 'getShare' | 'getStringList'>,
    private readonly app: MeasuredApp,
    private readonly random: () => number = Math.random,
  ) {}

  async reportIfNeeded(request: FinishedRequest): Promise<void> {
    if (!this.shouldReportApiFailure(request)) return
    // Counted before the hand-over, so that failures arriving together cannot pass the maximum.
    this.reportsThisSession++
    try {
      await this.report(request)
    } catch (error) {
      this.reportsThisSession--
      throw error
    }
  }

  private shouldReportApiFailure({ url, status, endpoint }: FinishedRequest): boolean {
    return (
      this.config.getFlag(`${prefix}_enabled`) &&
      this.reportsThisSession < this.config.getInt(`${prefix}_max_per_session`) &&
      this.statuses().includes(status) &&
      reportedCategories.includes(endpoint.category) &&
      isListedHost(hostOf(url), this.config.getStringList(`${prefix}_allowed_hosts`)) &&
      this.sampleRate() > this.random()
    )
  }

  private statuses(): number[] {
    const published = this.config
      .getStringList(`${prefix}_statuses`)
      .filter((item) => /^[+-]?\d+$/.test(item))
    return published.length > 0 ? published.map(Number) : defaultStatuses
  }

  private sampleRate(): number {
    return this.config.getShare(`${prefix}_sample_rate_${this.app.platform === 'ios' ? 'ios' : 'android'}`)
  }

  private async report(request: FinishedRequest): Promise<void> {
    const { method } = request
    const template = endpointTemplateOf(request.url) ?? 'unknown'
    const context = apiFailureReportContext(request, template, this.app)
    const reason = `${method} ${request.endpoint.name} returned ${request.status}`
    const isClientFault = request.status >= 1 && request.status <= 499
    const descriptor = new ErrorDescriptor({
      feature: 'performance_api_failure',
      action: method.toLowerCase(),
      originLayer: 'app_data',
      endpointTemplate: template,
      httpStatus: request.status,
      isRecovered: false,
      userImpact: 'degraded_experience',
      failureReason: context.error_type,
      recoveryState: 'not_recovered',
      owner: 'backend',
      severity: isClientFault ? 'P3' : 'P2',
      reportPolicy: 'sampled',
      context,
    })
    const error = new PerformanceApiFailureException(reason)
    await reportApiFailure(this.reporter, { descriptor, error, reason, fields: context })
  }
}

function apiFailureReportContext(request: FinishedRequest, template: string, app: MeasuredApp) {
  const installed = app.installedPackage()
  const { release_channel, build_number, bundle_id } = appIdentityKeys(installed, app.platform)
  return {
    endpoint_template: template,
    method: request.method,
    status_code: String(request.status),
    endpoint_category: request.endpoint.category,
    endpoint_name: request.endpoint.name,
    error_type: request.errorType,
    user_type: performanceUserType(app),
    platform: app.platform,
    release_channel,
    app_version: installed.version ?? '1.0.0',
    build_number,
    bundle_id,
    response_size_bucket: sizeBucket(request.responseSize ?? 0),
    request_size_bucket: sizeBucket(request.requestSize),
  }
}
