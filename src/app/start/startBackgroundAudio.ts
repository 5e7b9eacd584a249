import { wait } from '@/core/async/wait'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { StartupPhases } from './StartupPhases'

const action = 'audio_background_init'
const retryDelay = 1_200

/** Some phones can't bind the audio service in the first moment of a launch; a second try mostly works. */
const bindingMarkers = [
  'unable to bind to audioservice',
  'android.content.intent.maction',
  'intent.<init>(android.content.intent, int)',
]

function isAudioServiceBindError(error: unknown): boolean {
  const { code = '', message = '', details = '' } = (error ?? {}) as Record<string, unknown>
  const text = `${code} ${message} ${details}`.toLowerCase()
  return bindingMarkers.some((marker) => text.includes(marker))
}

/** News can be read without sound, so no failure here ends the start. */
export async function startBackgroundAudio(
  initialise: () => Promise<void>,
  phases: Pick<StartupPhases, 'record'>,
  reporter: Pick<ErrorReporter, 'recordError' | 'logDiagnosticEvent'>,
  pause: (milliseconds: number) => Promise<void> = wait,
): Promise<void> {
  try {
    await initialise()
    phases.record('audio_background_ready')
    return
  } catch (error) {
    if (!isAudioServiceBindError(error)) return giveUp(error, phases, reporter)
    phases.record('audio_background_retry_scheduled')
    const error_type = error instanceof Error ? error.name : typeof error
    reporter.logDiagnosticEvent('audio background retry scheduled', {
      fields: { feature: 'app_bootstrap', action, error_type },
    })
  }
  await pause(retryDelay)
  try {
    await initialise()
    phases.record('audio_background_ready_after_retry')
  } catch (error) {
    await giveUp(error, phases, reporter)
  }
}

async function giveUp(
  error: unknown,
  phases: Pick<StartupPhases, 'record'>,
  reporter: Pick<ErrorReporter, 'recordError'>,
) {
  const descriptor = new ErrorDescriptor({
    feature: 'app_bootstrap',
    action,
    originLayer: 'native_bridge',
    isRecovered: true,
    userImpact: 'degraded_experience',
    failureReason: 'audio_background_init_failed',
    recoveryState: 'recovered_with_default',
    owner: 'platform',
    severity: 'P3',
    reportPolicy: isAudioServiceBindError(error) ? 'sampled' : 'report',
    suppressionReason: 'sample_recovered_audio_background_bootstrap',
  })
  await reporter.recordError(error, descriptor, { reason: 'audio_background_init_failed_after_retry' })
  phases.record('audio_background_unavailable_after_retry')
}
