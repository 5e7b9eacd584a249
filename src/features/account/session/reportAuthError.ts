import {
  ErrorDescriptor,
  type ErrorDescriptorFields,
  ErrorOriginLayer,
  ErrorOwner,
  ErrorRecoveryState,
  ErrorSeverity,
  ErrorUserImpact,
} from '@/core/diagnostics/reports/ErrorDescriptor'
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
    originLayer: ErrorOriginLayer.domain,
    userImpact: ErrorUserImpact.sessionLost,
    recoveryState: ErrorRecoveryState.userRetryRequired,
    severity: ErrorSeverity.p2,
    owner: ErrorOwner.app,
    isRecovered: false,
    ...fields,
  })
  void reporter.recordError(error, descriptor, { reason })
}
