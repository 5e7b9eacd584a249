import type { ErrorDescriptor } from './ErrorDescriptor'
import type { ErrorReporter } from './ErrorReporter'
import { hasUserVisibleImpact } from './errorClassification'
import { isInSample, type Judgement, type ReportedFailure, SAMPLE_RATE_PERCENT } from './failureJudgement'
import type { RecentFailures } from './RecentFailures'

type Breadcrumbs = Pick<ErrorReporter, 'logDiagnosticEvent' | 'logEventWithFields'>

/** Leaves a breadcrumb where it answers no, unless the descriptor wants none. */
export function isReportWanted(
  failure: ReportedFailure,
  judgement: Judgement,
  reporter: Breadcrumbs,
  recentFailures: RecentFailures,
): boolean {
  const { descriptor, effectiveFatal, noiseMarker, fingerprint, policy } = judgement
  const { reason } = failure
  const fatality = {
    requested_fatal: String(failure.requestedFatal),
    effective_fatal: String(effectiveFatal),
  }

  if (noiseMarker && !hasUserVisibleImpact(descriptor)) {
    const suppression_reason = `non_fatal_marker:${noiseMarker}`
    logSuppression(reporter, 'error_non_fatal_suppressed', descriptor, {
      reason,
      ...fatality,
      suppression_reason,
    })
    return false
  }
  if (policy === 'drop') return false
  if (policy === 'breadcrumb_only') {
    reporter.logDiagnosticEvent('error_report_policy_breadcrumb_only', {
      descriptor,
      policy,
      suppressionReason: descriptor.fields.suppressionReason ?? 'requested_breadcrumb_only',
      fields: { reason, error_fingerprint: fingerprint, ...fatality },
    })
    return false
  }
  if (policy === 'sampled' && !isInSample(fingerprint)) {
    reporter.logDiagnosticEvent('sampled_error_suppressed', {
      descriptor,
      policy,
      suppressionReason: 'sampled_out',
      fields: {
        reason,
        error_fingerprint: fingerprint,
        sample_rate_percent: String(SAMPLE_RATE_PERCENT),
      },
    })
    return false
  }
  const suppressedCount = recentFailures.note(fingerprint)
  if (suppressedCount === 0) return true
  logSuppression(reporter, 'duplicate_suppressed', descriptor, {
    reason,
    error_fingerprint: fingerprint,
    ...fatality,
    suppression_reason: 'duplicate_within_10s',
    suppressed_count: String(suppressedCount),
  })
  return false
}

function logSuppression(
  reporter: Breadcrumbs,
  event: string,
  descriptor: ErrorDescriptor,
  fields: Record<string, string>,
) {
  reporter.logEventWithFields(event, {
    ...descriptor.toMap(),
    feature: descriptor.fields.feature,
    origin_layer: descriptor.fields.originLayer,
    report_policy: 'breadcrumb_only',
    ...fields,
  })
}
