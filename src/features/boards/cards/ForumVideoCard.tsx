import { useEffect } from 'react'
import { log } from '@/core/diagnostics/log'
import type { Article } from '@/features/news/model/Article'
import { filmShape } from '@/features/video/links/filmShape'
import { extractYouTubeVideoId } from '@/features/video/links/videoLinks'
import { FittedFilm } from '@/features/video/player/FittedFilm'
import { StillWithPlay } from '@/features/video/player/StillWithPlay'
import { useVideoPlayback } from '@/features/video/player/useVideoPlayback'
import { YouTubePlayer } from '@/features/video/player/YouTubePlayer'
import { useRowState } from '@/ui/lists/useRowState'
import { cardMediaOf } from '../model/itemMedia'

/** The video of a forum, which plays in the card. The newsroom may let it begin by itself, then without sound. */
export function ForumVideoCard({ article }: { article: Article }) {
  const { title, videoUrl, autoplay } = article
  const [isOpen, setOpen] = useRowState(`open ${videoUrl}`, autoplay)
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, when the card is made
  useEffect(() => logForumVideo(article), [])
  const film = extractYouTubeVideoId(videoUrl) ?? ''
  const { picture } = cardMediaOf(article)
  const shape = filmShape(videoUrl, picture)
  return (
    <FittedFilm shape={shape}>
      {isOpen ? (
        <OpenVideo
          key={film}
          isAsked={!autoplay}
          film={film}
          link={videoUrl}
          title={title}
          still={picture}
          shape={shape}
        />
      ) : (
        <StillWithPlay picture={picture} label={`Reproducir video: ${title}`} onPress={() => setOpen(true)} />
      )}
    </FittedFilm>
  )
}

type OpenVideoProps = Record<'film' | 'link' | 'title' | 'still', string> & {
  shape: number
  isAsked: boolean
}

/** Unless the reader has opened it, it begins by itself, without sound. */
function OpenVideo({ isAsked, ...shown }: OpenVideoProps) {
  const playback = useVideoPlayback(shown.film, { isAsked, isMuted: !isAsked })
  return <YouTubePlayer {...shown} playback={playback} />
}

function logForumVideo({ title, videoUrl, autoplay }: Article) {
  const rule = '═'.repeat(40)
  const lines = [
    rule,
    'FORUM VIDEO DEBUG:',
    `News Title: ${title}`,
    `Video URL: "${videoUrl}"`,
    `Video URL is null: ${videoUrl === ''}`,
    `Video URL is empty: ${videoUrl === ''}`,
    `Video URL length: ${videoUrl.length}`,
    `Should AutoPlay: ${autoplay}`,
    rule,
  ]
  for (const line of lines) log.debug(line)
}
