import { articleTrack } from '@/features/audio/player/articleTrack'
import type { AudioCandidate } from '@/features/audio/policy/AudioPolicy'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { LateServices } from './LateServices'

/** Listening to the article on the screen, and to its summary. */
export function articleAudio({ app, audio, sections }: LateServices) {
  const { config, router } = app
  const { player, policy, recordings, summary } = audio

  const trackOf = (article: AudioCandidate & { title: string; image?: string }) =>
    articleTrack(article, policy.audioUrlOf(article))

  /** Begins at once; the rest of the section joins the queue when it has come. */
  async function addSection(section: string, current: AudioCandidate) {
    const news = await sections.getNewsBySection(section, 'userInteraction')
    const others = news.filter((item) => item.id !== current.id && policy.isAudioEligibleArticle(item))
    if (player.owner === 'section' && player.current?.newsId === current.id)
      player.rearrange([player.current, ...others.map(trackOf)])
  }

  return {
    listen: {
      whenKnown(article: ArticleDetail, tell: (isAvailable: boolean) => void) {
        const candidate = candidateOf(article)
        if (policy.isAudioEligibleArticle(candidate))
          return recordings.whenKnown(policy.audioUrlOf(candidate), tell)
        tell(false)
        return () => {}
      },
      open(article: ArticleDetail) {
        const candidate = candidateOf(article)
        const isSingle =
          config.getFlag('article_detail_audio_single_playback_enabled') || article.section === ''
        const track = { ...trackOf(candidate), isFromDetail: isSingle }
        // Whoever hears it already, as part of a list, keeps the list.
        const isHeard = player.holds(track.url) && player.queue.length > 1
        if (!isHeard) player.replaceSharedSource(track, isSingle ? 'single' : 'section')
        void player.playWithLifecycleCheck()
        router.pushNamed('audio-player-article')
        if (!isSingle && !isHeard) void addSection(article.section, candidate)
      },
    },
    summary: {
      open({ id, title, category, mainImageUrl }: ArticleDetail) {
        summary.showSummaryBottomSheet({ id, title, section: category, image: mainImageUrl })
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
