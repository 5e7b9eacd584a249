import { when } from 'mobx'
import { articleTrack } from '@/features/audio/player/articleTrack'
import { logHomeAudioObservation, startHomeAudioTrace } from '@/features/boards/audio/HomeAudioFlowTrace'
import { buildHomeAudioQueueEntries, sameAudioArticle } from '@/features/boards/audio/homeAudioQueue'
import type { BoardAudio } from '@/features/boards/BoardsScope'
import type { LateServices } from './LateServices'

const patience = 10_000

/** Listening to the cards of the front page. Everything up to the first sound happens within the tap itself. */
export function boardAudio({ app, audio }: LateServices): BoardAudio | undefined {
  const { boardNews, router } = app
  const { canPlay, player, policy, recordings } = audio
  if (!canPlay) return undefined
  return {
    recordingOf: (article, board, boardName) =>
      policy.isAudioQueueEntryAllowed(article, board, boardName) ? policy.audioUrlOf(article) : '',
    isAvailable: (url, options) => recordings.isAvailable(url, options),

    play(tapped, source) {
      const isQueue = source === 'home_footer'
      const trace = startHomeAudioTrace(tapped, {
        source,
        mode: isQueue ? 'home_queue' : 'single',
        audioUrl: policy.audioUrlOf(tapped),
      })
      logHomeAudioObservation(trace, 'tap_received')
      const isKnownAvailable = (url: string) => recordings.isKnownAvailable(url)
      const articles = isQueue
        ? buildHomeAudioQueueEntries(boardNews.boards, tapped, { policy, isKnownAvailable })
        : [tapped]
      const start = Math.max(
        0,
        articles.findIndex((article) => sameAudioArticle(article, tapped, policy)),
      )
      const queue = articles.map((article) => articleTrack(article, { url: policy.audioUrlOf(article) }))
      const isColumn = source === 'home_columnist' || source === 'home_editorial'
      player.replaceSharedQueue(queue, { start, owner: isColumn ? 'single' : 'home' })
      void player.playWithLifecycleCheck(source)
      // An episode is heard where it was found, in the small player.
      if (source !== 'home_audio_card') router.pushNamed('audio-player-article')

      when(() => player.isPlaying && player.phase === 'ready', { timeout: patience }).then(
        () => logHomeAudioObservation(trace, 'playback_confirmed', { queue_length: queue.length }),
        () => logHomeAudioObservation(trace, 'playback_not_started', { phase: player.phase }),
      )
    },
  }
}
