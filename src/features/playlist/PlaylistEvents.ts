import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { SavedAudio } from './data/SavedAudio'

/** The button that made an entry sound. */
export type PlaybackSource = 'playlist_header' | 'playlist_item' | 'playlist_shuffle' | 'playlist_controls'

/** Tells the analytics how the playlist is used. */
export class PlaylistEvents {
  constructor(
    private readonly analytics: Pick<
      AnalyticsService,
      'logEvent' | 'logScreenView' | 'recordUsage' | 'tellCampaigns'
    >,
  ) {}

  opened() {
    this.analytics.logScreenView('Playlist', 'PlaylistView')
    this.analytics.recordUsage('playlist')
  }

  played({ id, title }: SavedAudio, source: PlaybackSource, isSummary: boolean) {
    if (title)
      this.analytics.tellCampaigns(isSummary ? 'summary_played' : 'audio_played', {
        item_id: String(id),
        title,
        source,
      })
  }

  /** Places count from one. */
  moved({ id, title }: SavedAudio, from: number, to: number) {
    if (!title) return
    this.analytics.tellCampaigns('playlist_item_moved', {
      item_id: String(id),
      title,
      from_position: from + 1,
      to_position: to + 1,
      source: 'playlist',
    })
  }
}
