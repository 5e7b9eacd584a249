import { ErrorDescriptor, type ErrorDescriptorFields } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'

export type AuthReporter = Pick<ErrorReporter, 'recordError'>

/** A failure that concerns who is signed in. */
export function reportAuthError(
  reporter: AuthReporter,
  error: unknown,
  action: string,
  reason: string,
  fields: Partial<ErrorDescriptorFields> = {},
) {
  const descriptor = new ErrorDescriptor({
    feature: 'auth',
    action,
    originLayer: 'app_domain',
    userImpact: 'session_lost',
    recoveryState: 'user_retry_required',
    severity: 'P2',
    owner: 'app',
    isRecovered: false,
    ...fields,
  })
  void reporter.recordError(error, descriptor, { reason })
}
