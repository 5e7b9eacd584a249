import { useState } from 'react'
import { View } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { filmShape } from '@/features/video/links/filmShape'
import { extractYouTubeVideoId } from '@/features/video/links/videoLinks'
import { useVideoPlayback } from '@/features/video/player/useVideoPlayback'
import { YouTubePlayer } from '@/features/video/player/YouTubePlayer'
import { useVideo } from '@/features/video/VideoScope'
import { useRouter } from '@/navigation/RouterScope'
import { useArticles } from '../ArticlesScope'
import { Caption } from './ArticleImageView'
import { PlayCard } from './PlayCard'
import { WideFrame } from './WideFrame'

interface FilmInTextProps {
  link: string
  still: string
  title?: string
  caption?: string
  article: ArticleDetail
}

/** A still until the reader wants the film: the platform's page weighs more than the whole article. */
export function FilmInText({ link, still, title = '', caption = '', article }: FilmInTextProps) {
  const { openLink } = useArticles()
  const { overlay } = useVideo()
  // By its name: on phones the next film in the list may get this very view.
  const [openFilm, setOpenFilm] = useState(overlay.shown?.film)
  const film = extractYouTubeVideoId(link)
  const shape = filmShape(link, still)
  if (film && film === openFilm) {
    const name = title || caption || article.title
    return (
      <View>
        <WideFrame>
          <OpenFilm key={film} film={film} title={name} shape={shape} still={still} />
        </WideFrame>
        <Caption caption={caption} />
      </View>
    )
  }
  return (
    <PlayCard
      picture={still}
      aspectRatio={shape}
      label={title || caption ? `Reproducir video: ${title || caption}` : 'Reproducir video'}
      caption={caption}
      onPress={() => (film ? setOpenFilm(film) : openLink(link))}
    />
  )
}

type OpenFilmProps = Record<'film' | 'title' | 'still', string> & { shape: number }

function OpenFilm({ shape, ...film }: OpenFilmProps) {
  const playback = useVideoPlayback(film.film, { isAsked: true })
  const router = useRouter()
  return (
    <View style={{ width: '100%', aspectRatio: shape }}>
      <YouTubePlayer
        {...film}
        playback={playback}
        shape={shape}
        enablePip
        onward={{ label: 'Ver otros videos', onPress: () => router.pushNamed('home-express') }}
      />
    </View>
  )
}
