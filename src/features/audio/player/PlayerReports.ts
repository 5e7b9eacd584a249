import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { DeviceLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { QueueOwner } from './GlobalAudioService'
import type { Track } from './Track'

/** How a recording could not be heard, though there was a network. */
export interface Breakage {
  owner: QueueOwner
  /** `short`: it was over at once. `silent`: it never answered. */
  why: 'failed' | 'short' | 'silent'
  /** The listener had pointed at it. */
  isPicked: boolean
  /** Seconds; 0 where the phone knows none. */
  duration: number
}

/** Tells the newspaper what its listeners could not hear. */
export class PlayerReports {
  constructor(
    private readonly reporter: Pick<ErrorReporter, 'recordError' | 'logDiagnosticEvent'>,
    private readonly lifecycle: Pick<DeviceLifecycle, 'state'>,
  ) {}

  /** The phone would not let the app sound: the reader can try again. `source` is the button. */
  refused(reason: 'lifecycle' | 'activation', source: string, owner: QueueOwner, error?: unknown) {
    const place = placeOf(owner, source)
    if (reason === 'lifecycle') {
      const fields = { ...place, source, lifecycle_state: this.lifecycle.state }
      return void this.reporter.logDiagnosticEvent('audio_play_skipped_lifecycle', { fields })
    }
    const descriptor = new ErrorDescriptor({
      ...place,
      action: source,
      originLayer: 'native_bridge',
      isRecovered: true,
      userImpact: 'playback_failed',
      failureReason: 'platform_audio_session_activation_failed',
      recoveryState: 'user_retry_required',
      owner: 'platform',
      severity: 'P3',
    })
    void this.reporter.recordError(error, descriptor, { reason: 'audio_play_activation_failed' })
  }

  broken({ newsId, title, url }: Track, breakage: Breakage) {
    const { owner, why, duration } = breakage
    const audio_info = `ID: ${newsId ?? 0}, Título: ${title}`
    const step = owner === 'playlist' && playlistStep(breakage)
    if (step) {
      const duration_seconds = Math.floor(duration)
      const fields = { audio_id: newsId, audio_title: title, audio_url: url, audio_info, duration_seconds }
      this.reporter.logDiagnosticEvent(step, { fields })
    }
    const descriptor = new ErrorDescriptor({
      ...placeOf(owner),
      action: 'play',
      originLayer: 'app_data',
      endpointTemplate: url,
      userImpact: 'playback_failed',
      failureReason: `recording_${why}`,
      owner: 'content',
      severity: 'P3',
    })
    const reason = `Error reproduciendo audio: ${audio_info}`
    void this.reporter.recordError(new Error(`A recording can't be heard: ${why}`), descriptor, { reason })
  }
}

function playlistStep({ why, isPicked, duration }: Breakage): string | undefined {
  if (why === 'failed') return undefined
  if (why === 'silent') return 'Playlist timeout validación audio'
  if (!isPicked) return 'Playlist duración inválida al completar'
  return duration > 0 ? 'Playlist duración inválida' : 'Playlist audio completado inmediato'
}

function placeOf(owner: QueueOwner, source = '') {
  if (owner === 'playlist' || source.startsWith('playlist'))
    return { feature: 'playlist_audio', screen: 'PlaylistView' }
  if (owner === 'summary') return { feature: 'article_summary_audio', screen: 'SimpleAudioPlayer' }
  const isBar = owner === 'block' || source.startsWith('simple')
  return {
    feature: owner === 'threeMin' ? 'express_audio' : 'article_audio',
    screen: isBar ? 'SimpleAudioPlayer' : 'AudioPlayerArticleView',
  }
}
