import { log } from '@/core/diagnostics/log'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import { errorName, errorText } from '@/core/diagnostics/reports/errorText'
import { firstMatchingMarker, serverPhrases } from '@/core/diagnostics/reports/serverPhrases'
import type { GlobalBannerStore } from '../banner/GlobalBannerStore'
import type { Connection } from '../connection/Connection'
import type { FailureReporter } from './ApiDiagnostics'
import { failureKindOf, isForWantOfConnection } from './ApiException'
import { describeRequestError } from './describeRequestError'
import { failureMessages } from './readerMessages'

/**
 * For failures that the reader meets while waiting for something: says in Spanish what went wrong,
 * raises the banner at the top and reports what is worth a report.
 */
export class ApiErrorHandler {
  constructor(
    private readonly banners: Pick<GlobalBannerStore, 'showOffline' | 'showError' | 'hideError'>,
    private readonly reporter: FailureReporter,
    private readonly connection: Pick<Connection, 'isDeviceOffline'> = { isDeviceOffline: true },
  ) {}

  /** The message for the reader. A text is a message already. */
  handleError(error: unknown): string {
    const kind = failureKindOf(error)
    if (kind === 'cancelled') return failureMessages.cancelled
    const details = typeof error === 'string' ? `Error de mensaje directo: ${error}` : errorText(error)
    writeFrame(typeof error === 'string' ? details : `Detalles técnicos: ${details}`)

    if (isForWantOfConnection(error)) this.banners.showOffline()
    else {
      log.debug(`[GLOBAL_ERROR_BANNER] origin=${errorName(error)} details=${details}`)
      this.banners.showError()
    }

    this.report(error, details)
    return this.readerMessage(error)
  }

  /** What the reader waits for has come, at the first try or a later one. */
  noteSuccess() {
    this.banners.hideError()
  }

  private readerMessage(error: unknown): string {
    // A text is a message already, and so is what the code itself says of other faults.
    return failureKindOf(error) ? describeRequestError(error, this.connection.isDeviceOffline) : String(error)
  }

  private report(error: unknown, details: string) {
    if (!isReportableApiHandlerError(error)) return
    const descriptor = new ErrorDescriptor({
      feature: 'api_error_handler',
      action: 'handle_error',
      originLayer: 'app_data',
      userImpact: 'degraded_experience',
      failureReason: failureKindOf(error) === 'request' ? 'http_exception' : 'unexpected_api_handler_failure',
      recoveryState: 'user_retry_required',
      owner: 'app',
      severity: 'P3',
      context: { error_type: errorName(error), error_details: details },
    })
    void this.reporter.recordError(error, descriptor, { reason: 'API Error Handler' })
  }
}

/** Trouble of the network, damaged answers and what servers refuse by their own rules are nobody's fault here. */
function isReportableApiHandlerError(error: unknown): boolean {
  const kind = failureKindOf(error)
  if (kind === 'connection' || kind === 'timeout' || kind === 'format') return false
  return firstMatchingMarker(errorText(error).toLowerCase(), serverPhrases) === undefined
}

function writeFrame(line: string) {
  log.debug('========= ERROR TÉCNICO =========')
  log.debug(line)
  log.debug('=================================')
}
