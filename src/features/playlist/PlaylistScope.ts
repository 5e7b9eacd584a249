import type { ReaderSession } from '@/core/session/ReaderSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { serviceScope } from '@/ui/serviceScope'
import type { PlaylistEvents } from './PlaylistEvents'
import type { PlaylistProvider } from './PlaylistProvider'
import type { PlaylistPlayback } from './playback/PlaylistPlayback'

/** What the playlist needs of the rest of the app. Its controls are the player's, which come with the audio feature. */
export interface PlaylistServices {
  playlist: PlaylistProvider
  playback: PlaylistPlayback
  events: PlaylistEvents
  session: Pick<ReaderSession, 'isSignedIn' | 'ensureSignedIn'>
  preferences: Pick<SharedPreferencesService, 'isReady' | 'getBool' | 'setBool'>
}

export const [PlaylistScope, usePlaylist] = serviceScope<PlaylistServices>('Playlist')
