import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'

interface Rejection {
  readonly feature: string
  /** Of the server that refuses, whole. */
  readonly address: string
  readonly failureReason: string
  readonly status: number | undefined
}

/** The account takes some things by its own rules only, and the reader is told. That is nobody's fault. */
export function reportRejection(
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>,
  event: string,
  { feature, address, failureReason, status }: Rejection,
) {
  reporter.logDiagnosticEvent(event, {
    suppressionReason: 'expected_user_or_content_rejection',
    descriptor: new ErrorDescriptor({
      feature,
      originLayer: 'app_data',
      endpointTemplate: endpointTemplateOf(address) ?? 'unknown',
      httpStatus: status,
      failureReason,
      isRecovered: true,
      recoveryState: 'user_retry_required',
      userImpact: 'degraded_experience',
      owner: 'user',
      severity: 'P4',
    }),
  })
}
