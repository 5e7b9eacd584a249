import { contentTypeDisplayName } from '@/core/analytics/contentTypeDisplayName'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import { audioProbe, UrlAvailabilityChecker } from '@/core/network/client/UrlAvailabilityChecker'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { AudioEvents } from '@/features/audio/AudioEvents'
import { followListening } from '@/features/audio/player/followListening'
import { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import { PlayerMemory } from '@/features/audio/player/PlayerMemory'
import { PlayerReports } from '@/features/audio/player/PlayerReports'
import { AudioPolicy } from '@/features/audio/policy/AudioPolicy'
import { ArticleSummaryDatasource } from '@/features/audio/summary/ArticleSummaryDatasource'
import { SummaryService } from '@/features/audio/summary/SummaryService'
import { daysOf } from '@/features/express/ExpressEvents'
import { accessParameters, articleParameters } from '@/features/news/detail/articleParameters'
import { openAudioOutput } from '@/platform/audio/openAudioOutput'
import { openKeptText } from '@/platform/keptText/openKeptText'
import { callOtherTabs } from '@/platform/otherTabs/callOtherTabs'
import { waitOnQuietPages } from '../waitOnQuietPages'
import type { Services } from './Services'

/** Everything that is heard, and the rules for it. */
export class AudioParts {
  readonly floor = new SoundFloor((onCall) => callOtherTabs('sound', onCall))
  readonly player: GlobalAudioService
  readonly policy: AudioPolicy
  /** Which recordings really exist. */
  readonly recordings: UrlAvailabilityChecker
  readonly events: AudioEvents
  readonly summaries: ArticleSummaryDatasource
  readonly summary: SummaryService

  constructor(app: Services) {
    const {
      analytics,
      api,
      config,
      connection,
      connectivity,
      environment,
      errorReporter,
      lifecycle,
      lifetimes,
      router,
    } = app
    this.player = new GlobalAudioService({
      output: openAudioOutput(),
      lifecycle,
      connectivity,
      hasInternet: () => app.internet.hasInternet(),
      floor: this.floor,
      memory: new PlayerMemory(openKeptText('player')),
      reports: new PlayerReports(errorReporter, lifecycle),
    })
    waitOnQuietPages(this.player, router)
    this.policy = new AudioPolicy({
      publishedRules: () => config.getString('audio_policy_rules'),
      siteDomain: environment.siteDomain,
      audioBaseUrl: environment.get('API_URL_AUDIO') ?? '',
    })
    this.recordings = new UrlAvailabilityChecker(audioProbe(), lifetimes, connection)
    this.events = new AudioEvents(analytics, describeHeard(app))
    followListening(this.player, this.events)
    this.summaries = new ArticleSummaryDatasource(api, lifetimes, environment)
    this.summary = new SummaryService({
      summaries: this.summaries,
      player: this.player,
      events: this.events,
      whenRecorded: (...question) => this.recordings.whenKnown(...question),
    })
  }
}

/** Neither the player nor a summary knows more of an article than its title. */
const describeHeard = (app: Services) => (newsId: number | undefined, isBulletin: boolean) => {
  const { express, articles } = app.late.value ?? {}
  if (!newsId) return {}
  if (isBulletin) {
    const item = express?.items.find(({ id }) => id === newsId)
    const type = formatAnalyticsLabel(contentTypeDisplayName(item?.type ?? ''))
    return { ...accessParameters(item), ...daysOf(item), ...(type && { Articulo_Tipo_Contenido: type }) }
  }
  const article = articles?.page(newsId).text.value
  return article ? articleParameters(article) : {}
}
