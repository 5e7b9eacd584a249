import type { PlaylistShelf } from '@/features/audio/AudioScope'
import { MigrationMarks } from '@/features/playlist/data/MigrationMarks'
import { PlaylistMemory } from '@/features/playlist/data/PlaylistMemory'
import { PlaylistRepository } from '@/features/playlist/data/PlaylistRepository'
import { PlaylistEvents } from '@/features/playlist/PlaylistEvents'
import { PlaylistProvider } from '@/features/playlist/PlaylistProvider'
import type { PlaylistServices } from '@/features/playlist/PlaylistScope'
import { PlaylistPlayback } from '@/features/playlist/playback/PlaylistPlayback'
import { openKeptText } from '@/platform/keptText/openKeptText'
import { onOtherTab } from '@/platform/preferences/onOtherTab'
import type { LateServices } from './LateServices'

const memoryName = 'playlist'

/** The reader's list of what they want to hear, and the way in which it is played. */
export class PlaylistParts {
  readonly playlist: PlaylistProvider
  readonly playback: PlaylistPlayback
  readonly events: PlaylistEvents

  constructor({ app, audio, readerApi, session }: LateServices) {
    const { analytics, connection, errorReporter: reporter, keptSession, preferences, site } = app
    const { player, policy, recordings, summaries } = audio
    this.events = new PlaylistEvents(analytics)
    this.playlist = new PlaylistProvider({
      analytics,
      connection,
      session,
      repository: new PlaylistRepository({
        api: readerApi,
        reporter,
        migrations: new MigrationMarks(session, preferences),
        articleUrlOf: (id) => `${site.origin}/articulo/${id}`,
      }),
      memory: new PlaylistMemory(openKeptText(memoryName), () => keptSession.awaited),
    })
    this.playback = new PlaylistPlayback({
      playlist: this.playlist,
      player,
      preferences,
      events: this.events,
      recordings: {
        articleUrlOf: (id) => policy.audioUrlOf({ id, audioUrl: '' }),
        summaryUrlOf: (id) => summaries.audioUrlOf(id),
        prepare: (url) => void recordings.whenKnown(url, () => {}),
      },
    })
    onOtherTab(memoryName, this.playlist.recall)
    // The reader may have left in another tab.
    session.onChange((isSignedIn) => isSignedIn || this.playback.forget())
  }

  /** The next reader of this device neither sees nor hears it. */
  forget = () => {
    this.playlist.forget()
    this.playback.forget()
  }
}

/** What the playlist's screens get from the app. Nothing of it is made before a reader wants it. */
export function playlistServices(late: LateServices): PlaylistServices {
  const { app, session } = late
  return {
    preferences: app.preferences,
    session,
    get playlist() {
      return late.playlist.playlist
    },
    get playback() {
      return late.playlist.playback
    },
    get events() {
      return late.playlist.events
    },
  }
}

/** The playlist as the player knows it. */
export function playlistShelf(late: LateServices): PlaylistShelf {
  const { session } = late
  const { router } = late.app
  return {
    refresh: () => void late.playlist.playlist.load(),
    contains: (newsId) => late.playlist.playlist.contains(newsId),
    async add({ newsId = 0, title, articleUrl = '', image = '' }) {
      const { playlist } = late.playlist
      if (!session.isSignedIn && !(await session.ensureSignedIn())) return 'notSignedIn'
      if (await playlist.addAudio({ id: newsId, title, url: articleUrl, thumbnail: image })) return 'added'
      const { errorMessage: failure } = playlist
      return failure ? { failure } : 'notSignedIn'
    },
    open: () => router.pushNamed('playlist'),
  }
}
