import { log } from '@/core/diagnostics/log'
import {
  ErrorDescriptor,
  ErrorOriginLayer,
  ErrorOwner,
  ErrorRecoveryState,
  ErrorSeverity,
  ErrorUserImpact,
} from '@/core/diagnostics/reports/ErrorDescriptor'
import { errorName } from '@/core/diagnostics/reports/errorText'
import type { GlobalBannerStore } from '../banner/GlobalBannerStore'
import { ApiException } from './ApiException'
import type { FailureReporter } from './apiFailureReport'
import { isConnectionFailure } from './connectionFailures'
import { handlerNoisePhrases } from './failurePhrases'
import { containsAny, technicalText } from './failureText'
import { failureMessages } from './readerMessages'

/**
 * For failures that the reader meets while waiting for something: says in Spanish what went wrong,
 * raises the banner at the top and reports what is worth a report.
 */
export class ApiErrorHandler {
  private bannerSuppressions = 0

  constructor(
    private readonly banners: Pick<GlobalBannerStore, 'showOffline' | 'showError'>,
    private readonly reporter: FailureReporter,
  ) {}

  /** The message for the reader. A text is a message already. */
  handleError(error: unknown): string {
    if (error instanceof ApiException && error.kind === 'cancelled') return error.message
    const details = typeof error === 'string' ? `Error de mensaje directo: ${error}` : technicalText(error)
    writeFrame(typeof error === 'string' ? details : `Detalles técnicos: ${details}`)

    if (typeof error !== 'string' && !isTimeout(error) && isConnectionFailure(error))
      this.banners.showOffline()
    else if (this.bannerSuppressions === 0) {
      log.debug(`[GLOBAL_ERROR_BANNER] origin=${errorName(error)} details=${details}`)
      this.banners.showError()
    }

    this.report(error, details, 'handle_error', 'API Error Handler')
    return readerMessage(error)
  }

  /** Records a failure that nobody waits for. */
  logError(error: unknown) {
    writeFrame(technicalText(error))
    this.report(error, technicalText(error), 'log_error', 'API Error Log')
  }

  /** While the work runs, a failure raises no error banner: its caller has another way to go on. */
  async withoutErrorBanners<T>(work: () => Promise<T>): Promise<T> {
    this.bannerSuppressions++
    try {
      return await work()
    } finally {
      this.bannerSuppressions--
    }
  }

  private report(error: unknown, details: string, action: string, reason: string) {
    if (!isReportableApiHandlerError(error, details)) return
    const descriptor = new ErrorDescriptor({
      feature: 'api_error_handler',
      action,
      originLayer: ErrorOriginLayer.data,
      userImpact: ErrorUserImpact.degradedExperience,
      failureReason: apiHandlerErrorType(error, details),
      recoveryState: ErrorRecoveryState.userRetryRequired,
      owner: ErrorOwner.app,
      severity: ErrorSeverity.p3,
      context: action === 'handle_error' ? { error_type: errorName(error), error_details: details } : {},
    })
    void this.reporter.recordError(error, descriptor, { reason, fatal: false })
  }
}

function isReportableApiHandlerError(error: unknown, details: string): boolean {
  if (isConnectionFailure(error, details)) return false
  return !containsAny(`${technicalText(error)} ${details}`.toLowerCase(), handlerNoisePhrases)
}

function apiHandlerErrorType(error: unknown, details: string): string {
  const text = `${technicalText(error)} ${details}`.toLowerCase()
  if (text.includes('<html') || text.includes('<!doctype html')) return 'invalid_html_payload'
  if (text.includes('formatexception')) return 'invalid_json'
  if (text.includes('timeout')) return 'timeout'
  if (error instanceof ApiException && error.kind === 'request') return 'http_exception'
  return 'unexpected_api_handler_failure'
}

function readerMessage(error: unknown): string {
  if (typeof error === 'string') return error
  if (error instanceof ApiException) return error.message
  if (isTimeout(error)) return failureMessages.timeout
  if (isConnectionFailure(error)) return failureMessages.connection
  return error instanceof SyntaxError ? failureMessages.format : String(error)
}

function isTimeout(error: unknown): boolean {
  if (error instanceof ApiException) return error.kind === 'timeout'
  return error instanceof Error && error.name === 'TimeoutError'
}

function writeFrame(line: string) {
  log.debug('========= ERROR TÉCNICO =========')
  log.debug(line)
  log.debug('=================================')
}
