import type { PlaylistShelf } from '@/features/audio/AudioScope'
import { MigrationMarks } from '@/features/playlist/data/MigrationMarks'
import { PlaylistMemory } from '@/features/playlist/data/PlaylistMemory'
import { PlaylistRepository } from '@/features/playlist/data/PlaylistRepository'
import { PlaylistEvents } from '@/features/playlist/PlaylistEvents'
import { PlaylistProvider } from '@/features/playlist/PlaylistProvider'
import type { PlaylistServices } from '@/features/playlist/PlaylistScope'
import { PlaylistPlayback } from '@/features/playlist/playback/PlaylistPlayback'
import { openKeptText } from '@/platform/keptText/openKeptText'
import type { Services } from './Services'

/** The reader's list of what they want to hear, and the way in which it is played. */
export class PlaylistParts {
  readonly playlist: PlaylistProvider
  readonly playback: PlaylistPlayback
  readonly events: PlaylistEvents

  constructor({
    analytics,
    audio,
    errorReporter: reporter,
    preferences,
    readerApi,
    session,
    site,
  }: Services) {
    const { player, policy, recordings, summaries } = audio
    this.events = new PlaylistEvents(analytics)
    this.playlist = new PlaylistProvider({
      session,
      repository: new PlaylistRepository({
        api: readerApi,
        reporter,
        migrations: new MigrationMarks(session, preferences),
        articleUrlOf: (id) => `${site.origin}/articulo/${id}`,
      }),
      memory: new PlaylistMemory(openKeptText('playlist')),
    })
    this.playback = new PlaylistPlayback({
      playlist: this.playlist,
      player,
      preferences,
      events: this.events,
      recordings: {
        articleUrlOf: (id) => policy.audioUrlOf({ id, audioUrl: '' }),
        summaryUrlOf: (id) => summaries.audioUrlOf(id),
        isAvailable: (url) => recordings.isAvailable(url),
      },
    })
  }

  /** The next reader of this device neither sees nor hears it. */
  forget = () => {
    this.playlist.forget()
    this.playback.forget()
  }
}

/** What the playlist's screens get from the app. Nothing of it is made before a reader wants it. */
export function playlistServices(services: Services): PlaylistServices {
  const { preferences, session } = services
  return {
    preferences,
    session,
    get playlist() {
      return services.playlist.playlist
    },
    get playback() {
      return services.playlist.playback
    },
    get events() {
      return services.playlist.events
    },
  }
}

/** The playlist as the player knows it. */
export function playlistShelf(services: Services): PlaylistShelf {
  const { audio, router, session } = services
  return {
    refresh: () => void services.playlist.playlist.load(),
    contains: (newsId) => services.playlist.playlist.contains(newsId),
    async add({ newsId = 0, title, articleUrl = '', image = '' }) {
      const { playlist } = services.playlist
      if (!session.isSignedIn) {
        audio.player.pause()
        if (!(await session.ensureSignedIn())) return 'notSignedIn'
      }
      const isAdded = await playlist.addAudio({ id: newsId, title, url: articleUrl, thumbnail: image })
      return isAdded ? 'added' : { failure: playlist.errorMessage ?? '' }
    },
    open: () => router.pushNamed('playlist'),
  }
}
