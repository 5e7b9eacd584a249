import type { ReactNode } from 'react'
import { ApiErrorHandler } from '@/core/network/failures/ApiErrorHandler'
import type { PositionQuestionNeeds } from '@/core/position/PositionQuestion'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { Account } from '@/features/account/Account'
import { ContentRepository } from '@/features/articles/data/ContentRepository'
import { LiveArticleTracker } from '@/features/articles/data/LiveArticleTracker'
import { ArticleFontSize } from '@/features/articles/store/ArticleFontSize'
import { DetailArticleProvider } from '@/features/articles/store/DetailArticleProvider'
import type { CarService } from '@/features/car/CarService'
import { ExpressNewsDatasource } from '@/features/express/data/ExpressNewsDatasource'
import { ExpressNewsProvider } from '@/features/express/store/ExpressNewsProvider'
import { MyNewsDatasource } from '@/features/myNews/data/MyNewsDatasource'
import type { SectionNotificationsProps } from '@/features/myNews/MyNewsScope'
import { MyNewsProvider } from '@/features/myNews/store/MyNewsProvider'
import { SavedArticlesRepository } from '@/features/saved/data/SavedArticlesRepository'
import { SavedCopies } from '@/features/saved/data/SavedCopies'
import { SavedArticlesProvider } from '@/features/saved/SavedArticlesProvider'
import { SaveForLater } from '@/features/saved/SaveForLater'
import { SectionFeeds } from '@/features/sections/data/SectionFeeds'
import { SectionsNewsProvider } from '@/features/sections/store/SectionsNewsProvider'
import { openKeptFiles } from '@/platform/keptFiles/openKeptFiles'
import { openPosition } from '@/platform/position/openPosition'
import { preloadNetworkImage } from '@/ui/pictures/preloadNetworkImage'
import { renderSectionNotifications, renderTextSize } from '../screens/otherPieces'
import { AudienceParts } from './AudienceParts'
import { AudioParts } from './AudioParts'
import { accountNeeds } from './accountNeeds'
import { boardAudio } from './boardAudio'
import { openCoachMarks, showHomeAround } from './coachMarks'
import { LinkParts } from './LinkParts'
import { lateScopes } from './lateScopes'
import { MadeOnce } from './MadeOnce'
import { NotificationParts } from './NotificationParts'
import { notifiedAudio, notifiedSaving } from './notificationServices'
import { openUpdates } from './openUpdates'
import { PlaylistParts } from './playlistServices'
import type { Services } from './Services'
import { nest } from './scopes'
import { WebObjects } from './WebObjects'

/**
 * The other half of `Services`: all that the front page can do without. Its code comes after the first screen, or with
 * the first one that needs it.
 */
export class LateServices extends MadeOnce {
  readonly account: Account
  readonly audio: AudioParts
  readonly renderTextSize = renderTextSize
  /** There once a car has asked for the app. */
  car: Pick<CarService, 'forget'> | undefined

  constructor(readonly app: Services) {
    super()
    this.audio = new AudioParts(app)
    this.account = new Account(accountNeeds(this))
    this.account.config.printConfiguration()
    // Also when it was in another tab. A sign-out in this one tells it once more, and waits for them: see `accountNeeds`.
    this.session.onChange((isSignedIn) => void app.happenings.tell('readerChanged', { isSignedIn }))
    app.happenings.listen({
      readerChanged() {
        app.menu.recallOrder()
        return app.translation.value?.recallReader()
      },
    })
    // Before that, nobody knows whose session has ended.
    app.preferences.ensureInitialized().then(this.forgetFormerListener, () => {})
    void this.account.recall()
  }

  /** Nobody goes on with what somebody else was listening to, or had floating above the pages. */
  readonly endPlaying = () => {
    this.audio.player.stopAndClearPlayer()
    this.app.filmOverlay.close()
  }

  /** Whoever's session has ended by itself goes on listening, until somebody else comes. */
  private readonly forgetFormerListener = () => {
    const { keptSession } = this.app
    const whose = () => keptSession.reader?.uid ?? keptSession.awaited
    let reader = whose()
    this.session.onChange(() => {
      const former = reader
      reader = whose()
      if (former === undefined || former === reader) return
      this.endPlaying()
      this.playlist.forget()
    })
  }

  /** A screen within everything that it gets from the app. */
  around(screen: ReactNode): ReactNode {
    return nest(
      this.once('scopes', () => lateScopes(this)),
      screen,
    )
  }

  /** Listening on the cards of the front page. */
  get boardAudio() {
    return this.once('boardAudio', () => boardAudio(this))
  }

  /** One-time hints. */
  get coachMarks() {
    return this.once('coachMarks', () => openCoachMarks(this.app))
  }
  showHomeAround() {
    return showHomeAround(this)
  }

  // Who reads

  get session(): ReaderSession {
    return this.account.session
  }

  // Links and pages of the web

  get linkParts() {
    return this.once('linkParts', () => new LinkParts(this))
  }
  get web() {
    return this.once('web', () => new WebObjects(this))
  }
  /** Nothing where the app is always the newest. */
  get updates() {
    return this.once('updates', () => openUpdates(this.app))
  }
  get notifications() {
    return this.once('notifications', () => new NotificationParts(this))
  }
  get notifiedAudio() {
    return this.once('notifiedAudio', () => notifiedAudio(this))
  }
  /** Nothing while the newspaper doesn't offer it. */
  get notifiedSaving() {
    return this.app.saving && this.once('notifiedSaving', () => notifiedSaving(this))
  }
  /** What pages need to ask the reader where they are. */
  get position(): PositionQuestionNeeds {
    return this.once('position', () => ({
      position: openPosition(),
      preferences: this.app.preferences,
      config: this.app.config,
      tellAnswer: (isGranted, source) => this.audience.place?.syncLocationPermission(isGranted, source),
    }))
  }
  get audience() {
    return this.once('audience', () => new AudienceParts(this))
  }

  // Articles

  get content() {
    return this.once('content', () => {
      const { api, banner, connection, errorReporter, lifetimes, preferences } = this.app
      const errors = new ApiErrorHandler(banner, errorReporter, connection)
      return new ContentRepository(api, lifetimes, new LiveArticleTracker(preferences), errors)
    })
  }
  get articles() {
    return this.once(
      'articles',
      () =>
        new DetailArticleProvider({
          repository: this.content,
          onOpened: ({ id, title, url, section }) => {
            void this.app.happenings.tell('articleOpened', { id, title, url, section })
            void this.sections.getNewsBySection(section)
            this.audio.summary.prepare(id)
          },
          connection: this.app.connection,
          keptArticle: (id) => this.savedCopies.articleOf(id),
        }),
    )
  }
  get fontSize() {
    return this.once('fontSize', () => new ArticleFontSize(this.app.preferences, this.app.analytics))
  }

  // What the reader keeps

  /** The newspaper's servers, asked in the reader's name. */
  get readerApi() {
    return this.once('readerApi', () => {
      const { app, session } = this
      const api = app.clientFor(app.environment.get('API_AUTH') ?? '', (...request) =>
        session.fetch(...request),
      )
      session.onChange(() => api.invalidateUrl(''))
      return api
    })
  }
  get savedCopies() {
    return this.once('savedCopies', () => {
      const { api, site } = this.app
      return new SavedCopies({
        files: openKeptFiles('saved'),
        api,
        preparePicture: (picture) => preloadNetworkImage({ ...picture, origins: [site.origin] }),
      })
    })
  }
  /** "Guardar", where the newspaper offers it. */
  get saving() {
    return this.once('saving', () => {
      const { analytics, router, snackBars } = this.app
      return new SaveForLater({ saved: this.saved, session: this.session, snackBars, router, analytics })
    })
  }
  get saved() {
    return this.once('saved', () => {
      const { session, readerApi: api, savedCopies: copies } = this
      const { analytics, connection, environment, errorReporter: reporter } = this.app
      const repository = new SavedArticlesRepository({ api, environment, reporter })
      return new SavedArticlesProvider({ session, repository, copies, connection, analytics })
    })
  }
  get playlist() {
    return this.once('playlist', () => new PlaylistParts(this))
  }

  // The topics that the reader follows

  get myNews() {
    return this.once('myNews', () => {
      const { session, readerApi: api } = this
      const { analytics, connection, environment, lifetimes, preferences } = this.app
      return new MyNewsProvider({
        datasource: new MyNewsDatasource({ api, environment, lifetimes }),
        preferences,
        session,
        connection,
        analytics,
        onChosen: ({ chosen, all }) =>
          this.notifications.topics.syncTopicTags({ selected: chosen, deselected: all }),
      })
    })
  }
  readonly renderSectionNotifications = (props: SectionNotificationsProps) =>
    renderSectionNotifications(this.notifications, props)

  // The bulletin and sections

  get express() {
    return this.once('express', () => {
      const { api, lifetimes, preferences } = this.app
      return new ExpressNewsProvider({ feed: new ExpressNewsDatasource(api, lifetimes), preferences })
    })
  }
  get sections() {
    return this.once('sections', () => {
      const { api, environment, lifetimes } = this.app
      return new SectionsNewsProvider(new SectionFeeds(api, lifetimes, environment.get('VIAJAR_BOARDS_PATH')))
    })
  }
}
