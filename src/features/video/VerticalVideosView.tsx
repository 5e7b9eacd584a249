import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Loaded } from '@/core/async/Loaded'
import { hours, seconds } from '@/core/time/durations'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useVisits } from '@/navigation/useVisits'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { darkTheme, FixedTheme } from '@/ui/theme'
import { VideoPager } from './pager/VideoPager'
import { useVideo } from './VideoScope'

const place = 'On_Video'
/** Whoever comes back sooner goes on where they were. */
const goodFor = 1 * hours
const options = { showInfo: true, compact: true, resumeAfterBackground: true, location: place }

/** "En Vídeo": the newspaper's short films, one to a screen, without an end. */
export const VerticalVideosView = observer(function VerticalVideosView() {
  usePageTitle('En Vídeo')
  const { analytics, feed } = useVideo()
  const [films] = useState(() => new Loaded(() => feed.fetchVideos(), { lifetime: () => goodFor }))
  const { value: videos, failure, ask, visit, begin } = films
  // A film goes on by itself, wherever its viewer comes from.
  useVisits((patience) => visit(Math.min(patience, 1 * seconds)), [visit])
  useReloadOnReturn(failure, ask)
  return (
    <FixedTheme value={darkTheme}>
      <View style={styles.screen}>
        {!videos ? (
          failure ? (
            <FailureMessage failure={failure} title="No pudimos cargar los videos" onRetry={ask} />
          ) : (
            <View style={styles.middle}>
              <Spinner size={40} color="#FFFFFF" />
            </View>
          )
        ) : videos.length === 0 ? (
          <MessagePage icon="video" title="No hay videos disponibles en este momento" />
        ) : (
          <VideoPager
            // Other films begin with the newest.
            key={videos.map(({ videoUrl }) => videoUrl).join()}
            videos={videos}
            flow="navbar_en_video"
            label="Videos cortos"
            options={options}
            onPage={(video, index) => {
              analytics.logShortVideo(video, place)
              if (index > 0) begin()
            }}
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
