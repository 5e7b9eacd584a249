import {
  ErrorDescriptor,
  ErrorOriginLayer,
  ErrorOwner,
  ErrorRecoveryState,
  ErrorSeverity,
  ErrorUserImpact,
} from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'

const feature = 'article_audio'

/** The phone would not let the app sound: the reader can try again, and we want to know how often that is. */
export function reportRefusal(
  reporter: Pick<ErrorReporter, 'recordError' | 'logDiagnosticEvent'>,
  reason: 'lifecycle' | 'activation',
  source: string,
  error?: unknown,
) {
  if (reason === 'lifecycle') {
    const fields = { feature, source, lifecycle_state: 'paused' }
    return void reporter.logDiagnosticEvent('audio_play_skipped_lifecycle', { fields })
  }
  const descriptor = new ErrorDescriptor({
    feature,
    action: source,
    originLayer: ErrorOriginLayer.nativeBridge,
    isRecovered: true,
    userImpact: ErrorUserImpact.playbackFailed,
    failureReason: 'platform_audio_session_activation_failed',
    recoveryState: ErrorRecoveryState.userRetryRequired,
    owner: ErrorOwner.platform,
    severity: ErrorSeverity.p3,
  })
  void reporter.recordError(error, descriptor, { reason: 'audio_play_activation_failed' })
}
