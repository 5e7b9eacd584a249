import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { youtubeWatchUrlOf } from '@/features/news/model/youtubeLinks'
import { filmShape } from '@/features/video/links/filmShape'
import { extractYouTubeVideoId } from '@/features/video/links/videoLinks'
import { FittedFilm } from '@/features/video/player/FittedFilm'
import { StillWithPlay } from '@/features/video/player/StillWithPlay'
import { useVideoPlayback } from '@/features/video/player/useVideoPlayback'
import { YouTubePlayer } from '@/features/video/player/YouTubePlayer'
import { useVideo } from '@/features/video/VideoScope'
import { useRouter } from '@/navigation/RouterScope'
import { useRowState } from '@/ui/lists/useRowState'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

export function YoutubeBlockView({ data, article }: BlockViewProps<'youtube'>) {
  const link = youtubeWatchUrlOf(data.text)
  const still = article.mainImageUrl
  // Only where the film is the article, the article's picture is taken from it.
  const shape = filmShape(link, article.type === 'video_detail' ? still : '')
  return <FilmInText link={link} still={still} shape={shape} article={article} />
}

export function VideoBlockView({ data, article }: BlockViewProps<'video'>) {
  const { videoUrl, image, title, description } = data
  return (
    <FilmInText
      link={videoUrl}
      still={image}
      shape={filmShape(videoUrl, image)}
      title={title}
      caption={description || title}
      article={article}
    />
  )
}

interface FilmInTextProps {
  link: string
  still: string
  shape: number
  title?: string
  caption?: string
  article: ArticleDetail
}

/** A still until the reader wants the film: the platform's page weighs more than the whole article. */
function FilmInText({ link, still, shape, title = '', caption = '', article }: FilmInTextProps) {
  const { openLink } = useArticles()
  const { overlay } = useVideo()
  const { roles } = useTheme()
  const note = useArticleText('note')
  const [openFilm, setOpenFilm] = useRowState<string | undefined>(`open ${link}`, undefined)
  const [floating] = useState(overlay.shown?.film)
  const film = extractYouTubeVideoId(link)
  const name = title || caption
  return (
    <View>
      <FittedFilm shape={shape}>
        {film && [openFilm, floating].includes(film) ? (
          <OpenFilm key={film} film={film} title={name || article.title} shape={shape} still={still} />
        ) : (
          <StillWithPlay
            picture={still}
            label={name ? `Reproducir video: ${name}` : 'Reproducir video'}
            onPress={() => (film ? setOpenFilm(film) : openLink(link))}
          />
        )}
      </FittedFilm>
      {caption !== '' && (
        <Text style={[note, styles.caption, { color: roles.text }]}>
          <TranslatableTextBuilder text={caption} />
        </Text>
      )}
    </View>
  )
}

interface OpenFilmProps {
  film: string
  title: string
  still: string
  shape: number
}

function OpenFilm(props: OpenFilmProps) {
  const playback = useVideoPlayback(props.film, { isAsked: true })
  const router = useRouter()
  // Without them that tab has the bulletin.
  const hasOthers = useVideo().config.getFlag('home_express_video_enabled')
  return (
    <YouTubePlayer
      {...props}
      playback={playback}
      enablePip
      onward={
        hasOthers ? { label: 'Ver otros videos', onPress: () => router.pushNamed('home-express') } : undefined
      }
    />
  )
}

const styles = StyleSheet.create({ caption: { marginTop: space.m } })
