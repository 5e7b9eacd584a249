import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Loaded } from '@/core/async/Loaded'
import { usePageTitle } from '@/navigation/usePageTitle'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { darkTheme, FixedTheme } from '@/ui/theme'
import { VideoPager } from './pager/VideoPager'
import { useVideo } from './VideoScope'

const place = 'On_Video'
const options = { showInfo: true, compact: true, resumeAfterBackground: true, location: place }

/** "En Vídeo": the newspaper's short films, one to a screen, without an end. */
export const VerticalVideosView = observer(function VerticalVideosView() {
  usePageTitle('En Vídeo')
  const { analytics, feed } = useVideo()
  const [films] = useState(() => new Loaded(() => feed.fetchVideos()))
  const { value: videos, failure, ask } = films
  useEffect(() => void ask(), [ask])
  return (
    <FixedTheme value={darkTheme}>
      <View style={styles.screen}>
        {failure ? (
          <FailureMessage failure={failure} title="No pudimos cargar los videos" onRetry={ask} />
        ) : !videos ? (
          <View style={styles.middle}>
            <Spinner size={40} color="#FFFFFF" />
          </View>
        ) : videos.length === 0 ? (
          <MessagePage icon="video" title="No hay videos disponibles en este momento" />
        ) : (
          <VideoPager
            videos={videos}
            flow="navbar_en_video"
            label="Videos cortos"
            options={options}
            onPage={(video) => analytics.logShortVideo(video, place)}
          />
        )}
      </View>
    </FixedTheme>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
