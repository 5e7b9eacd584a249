import type { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import { sanitizeApiFailureFields } from './apiFailureFacts'

export type FailureReporter = Pick<ErrorReporter, 'recordError' | 'logEventWithFields'>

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
      endpoint_template: endpointTemplateOf(descriptor.endpointTemplate),
      report_policy: 'report',
      ...extra,
    })
  }
  await reporter.recordError(error, descriptor, { reason, fatal: false })
}
