import { articleTrack } from '@/features/audio/player/articleTrack'
import type { Entrance } from '@/features/audio/player/Track'
import type { AudioCandidate } from '@/features/audio/policy/AudioPolicy'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { placeName } from '@/features/news/model/placeName'
import type { LateServices } from './LateServices'
import { untilRecorded } from './untilRecorded'

const entrance: Entrance = 'section'

/** Listening to the article on the screen, and to its summary. */
export function articleAudio({ app, audio, sections }: LateServices) {
  const { boardNews, config, router } = app
  const { player, policy, recordings, summary } = audio

  const trackOf = (article: AudioCandidate & { title: string; image?: string }) =>
    articleTrack(article, policy.audioUrlOf(article))

  /** What is heard begins at once; the rest of its section comes around it, in the section's own order. */
  async function addSection(section: string, id: number) {
    const news = await sections.getNewsBySection(section, 'userInteraction')
    const { current, owner } = player
    if (!current || owner !== 'section' || current.newsId !== id) return
    const spoken = news.filter((item) => item.id === id || policy.isAudioEligibleArticle(item))
    const queue = spoken.map((item) => (item.id === id ? current : { ...trackOf(item), entrance }))
    player.rearrange(queue.includes(current) ? queue : [current, ...queue])
  }

  return {
    listen: {
      whenKnown(article: ArticleDetail, tell: (isAvailable: boolean) => void) {
        const candidate = candidateOf(article)
        if (policy.isAudioEligibleArticle(candidate))
          return untilRecorded(recordings, boardNews, policy.audioUrlOf(candidate), tell)
        tell(false)
        return () => {}
      },
      open(article: ArticleDetail) {
        const candidate = candidateOf(article)
        const isSingle =
          config.getFlag('article_detail_audio_single_playback_enabled') || article.section === ''
        const track = { ...trackOf(candidate), isFromDetail: true, ...(!isSingle && { entrance }) }
        // Whoever hears it already, as part of a list, keeps the list.
        const isHeard = player.holds(track) && player.queue.length > 1
        if (!isHeard) player.replaceSharedSource(track, isSingle ? 'single' : 'section')
        void player.playWithLifecycleCheck()
        router.pushNamed('audio-player-article')
        if (!isSingle && !isHeard) void addSection(article.section, article.id)
      },
    },
    summary: {
      open({ id, title, section, category, mainImageUrl: image }: ArticleDetail) {
        const album = placeName(category || section)
        summary.showSummaryBottomSheet({ id, title, section: section || category, album, image })
      },
    },
  }
}

/** The opened article as an entry of a list. */
const candidateOf = (article: ArticleDetail) => ({
  ...article,
  mediaUrl: article.url,
  image: article.mainImageUrl,
  audioUrl: '',
  text: '',
  template: '',
  hasAudio: true,
})
