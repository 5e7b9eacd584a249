import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'

/** By the first word of the button's name. */
const places: Record<string, { feature: string; screen: string }> = {
  playlist: { feature: 'playlist_audio', screen: 'PlaylistView' },
  simple: { feature: 'article_audio', screen: 'SimpleAudioPlayer' },
}
const playerPage = { feature: 'article_audio', screen: 'AudioPlayerArticleView' }

/** The phone would not let the app sound: the reader can try again, and we want to know how often that is. */
export function reportRefusal(
  reporter: Pick<ErrorReporter, 'recordError' | 'logDiagnosticEvent'>,
  reason: 'lifecycle' | 'activation',
  source: string,
  error?: unknown,
) {
  const place = places[source.split('_')[0]!] ?? playerPage
  const feature = source === 'manual_play_express' ? 'express_audio' : place.feature
  if (reason === 'lifecycle') {
    const fields = { feature, screen: place.screen, source, lifecycle_state: 'paused' }
    return void reporter.logDiagnosticEvent('audio_play_skipped_lifecycle', { fields })
  }
  const descriptor = new ErrorDescriptor({
    feature,
    screen: place.screen,
    action: source,
    originLayer: 'native_bridge',
    isRecovered: true,
    userImpact: 'playback_failed',
    failureReason: 'platform_audio_session_activation_failed',
    recoveryState: 'user_retry_required',
    owner: 'platform',
    severity: 'P3',
  })
  void reporter.recordError(error, descriptor, { reason: 'audio_play_activation_failed' })
}
