import { ErrorDescriptor, type ErrorDescriptorFields } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { errorName, errorText } from '@/core/diagnostics/reports/errorText'
import type { ApiException } from '@/core/network/failures/ApiException'

export type AuthReporter = Pick<ErrorReporter, 'logDiagnosticEvent' | 'recordError'>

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

/** The answer came and holds no session: that keeps out everybody, not only whoever has asked. */
export function reportDamagedSession(reporter: AuthReporter, address: string, error: ApiException) {
  const reason = '_fetchAndSaveUserInfo failed with invalid auth payload'
  const missing = error.data?.missing_fields
  reportAuthError(reporter, error, 'fetch_and_save_user_info', reason, {
    originLayer: 'app_data',
    endpointTemplate: address,
    httpStatus: 200,
    failureReason: 'invalid_auth_payload',
    owner: 'backend',
    context: {
      fetch_error_type: errorName(error),
      fetch_error_message: errorText(error),
      ...(Array.isArray(missing) && { missing_fields: missing.join(', ') }),
    },
  })
}
