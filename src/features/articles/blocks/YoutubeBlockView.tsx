import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { youtubeVideoOf } from '@/features/news/model/youtubeLinks'
import { filmOf } from '@/features/video/filmOf'
import { useVideoPlayback } from '@/features/video/player/useVideoPlayback'
import { VideoPlayer } from '@/features/video/player/VideoPlayer'
import { useVideo } from '@/features/video/VideoScope'
import { useArticles } from '../ArticlesScope'
import type { BlockViewProps } from './BlockView'
import { PlayCard } from './PlayCard'
import { WideFrame } from './WideFrame'

/** A still until the reader wants the film: the platform's page weighs more than the whole article. */
export function YoutubeBlockView({ data, article }: BlockViewProps<'youtube'>) {
  const { openLink } = useArticles()
  const { smallWindow } = useVideo()
  // By its name: on phones the next film in the list may get this very view.
  const [openFilm, setOpenFilm] = useState(smallWindow.shown?.film)
  const { watchUrl, isShort } = youtubeVideoOf(data.text)
  const film = filmOf(watchUrl)
  if (film && film === openFilm)
    return <Film key={film} film={film} title={article.title} isUpright={isShort} />
  return (
    <PlayCard
      picture={article.mainImageUrl}
      isUpright={isShort}
      label="Reproducir video"
      onPress={() => (film ? setOpenFilm(film) : openLink(watchUrl))}
    />
  )
}

function Film({ film, title, isUpright }: { film: string; title: string; isUpright: boolean }) {
  const playback = useVideoPlayback(film, { autoplay: true })
  return (
    <WideFrame>
      <View style={isUpright ? styles.upright : styles.wide}>
        <VideoPlayer film={film} playback={playback} title={title} mayLeave />
      </View>
    </WideFrame>
  )
}

const styles = StyleSheet.create({
  wide: { width: '100%', aspectRatio: 16 / 9 },
  upright: { width: '100%', aspectRatio: 9 / 16 },
})
