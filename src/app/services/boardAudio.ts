import { when } from 'mobx'
import { articleTrack } from '@/features/audio/player/articleTrack'
import type { Entrance } from '@/features/audio/player/Track'
import { logHomeAudioObservation, startHomeAudioTrace } from '@/features/boards/audio/HomeAudioFlowTrace'
import {
  articlesToHear,
  buildHomeAudioQueueEntries,
  sameAudioArticle,
} from '@/features/boards/audio/homeAudioQueue'
import { lookForRecordings } from '@/features/boards/audio/lookForRecordings'
import type { BoardAudio } from '@/features/boards/BoardsScope'
import type { Article } from '@/features/news/model/Article'
import type { LateServices } from './LateServices'
import { whenRenewed } from './untilRecorded'

const patience = 10_000

/** Listening to the cards of the front page. Everything up to the first sound happens within the tap itself. */
export function boardAudio({ app, audio }: LateServices): BoardAudio {
  const { boardNews, router } = app
  const { player, policy, recordings } = audio
  const isKnownAvailable = (url: string) => recordings.isKnownAvailable(url)
  const trackOf = (article: Article, entrance?: Entrance) => ({
    ...articleTrack(article, policy.audioUrlOf(article)),
    entrance,
  })
  const queueAround = (tapped: Article) =>
    buildHomeAudioQueueEntries(boardNews.boards, tapped, { policy, isKnownAvailable })

  /** How much there is to hear is no matter of how soon the reader has tapped: what nobody has asked for yet joins later. */
  async function addLateAnswers(tapped: Article, entrance: Entrance) {
    let { queue } = player
    const join = () => {
      const articles = queueAround(tapped)
      // Until then the reader may have chosen something else, and the next edition may not have what they hear.
      if (player.queue !== queue || articles.length <= queue.length) return
      player.rearrange(articles.map((article) => trackOf(article, entrance)))
      queue = player.queue
    }
    const articles = articlesToHear(boardNews.boards, policy)
    // A story of another page is heard alone.
    if (!articles.some((article) => sameAudioArticle(article, tapped, policy))) return
    const urls = articles.map((article) => policy.audioUrlOf(article))
    const answers = await Promise.all(urls.map((url) => recordings.check(url)))
    join()
    for (const [index, url] of urls.entries()) if (!answers[index]) recordings.whenKnown(url, join)
  }

  return {
    recordingOf: (article, board, boardName) =>
      policy.isAudioQueueEntryAllowed(article, board, boardName) ? policy.audioUrlOf(article) : '',
    whenThere: lookForRecordings({
      recordings,
      edition: () => boardNews.lastUpdate,
      whenRenewed: (act) => whenRenewed(boardNews, act),
    }),

    play(tapped, source) {
      const isQueue = source === 'home_footer' || source === 'home_footer_inline'
      const trace = startHomeAudioTrace(tapped, {
        source,
        mode: isQueue ? 'home_queue' : 'single',
        audioUrl: policy.audioUrlOf(tapped),
      })
      logHomeAudioObservation(trace, 'tap_received')
      const articles = isQueue ? queueAround(tapped) : [tapped]
      const start = Math.max(
        0,
        articles.findIndex((article) => sameAudioArticle(article, tapped, policy)),
      )
      const isEpisode = source === 'home_audio_card'
      const queue = articles.map((article) => trackOf(article, isEpisode ? undefined : source))
      const isColumn = source === 'home_columnist' || source === 'home_editorial'
      player.replaceSharedQueue(queue, { start, owner: isColumn ? 'single' : 'home' })
      void player.playWithLifecycleCheck(isEpisode ? 'simple_audio_autoplay' : 'autoplay')
      if (isQueue) void addLateAnswers(tapped, source)
      // An episode is heard where it was found, in the small player.
      if (!isEpisode) router.pushNamed('audio-player-article')

      when(() => player.isPlaying && player.phase === 'ready', { timeout: patience }).then(
        () => logHomeAudioObservation(trace, 'playback_confirmed', { queue_length: queue.length }),
        () => logHomeAudioObservation(trace, 'playback_not_started', { phase: player.phase }),
      )
    },
  }
}
