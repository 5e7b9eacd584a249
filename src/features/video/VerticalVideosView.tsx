import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ApiException } from '@/core/network/failures/ApiException'
import type { Article } from '@/features/news/model/Article'
import { usePageTitle } from '@/navigation/usePageTitle'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { darkTheme, FixedTheme } from '@/ui/theme'
import { VideoPager } from './pager/VideoPager'
import { useVideo } from './VideoScope'

const place = 'On_Video'
const options = { showInfo: true, compact: true, resumeAfterBackground: true, location: place }

/** "En Vídeo": the newspaper's short films, one to a screen, without an end. */
export function VerticalVideosView() {
  usePageTitle('En Vídeo')
  const { analytics } = useVideo()
  const { videos, failure, load } = useShortVideos()
  return (
    <FixedTheme value={darkTheme}>
      <View style={styles.screen}>
        {failure ? (
          <MessagePage
            role="alert"
            icon={failure.isOffline ? 'offline' : 'warning'}
            title="No pudimos cargar los videos"
            message={
              failure.isOffline
                ? 'No hay conexión a internet. Cuando vuelva, esto se cargará solo.'
                : 'Tuvimos un problema de nuestro lado. Inténtalo de nuevo en un momento.'
            }
            action={{ label: 'Reintentar', onPress: load }}
          />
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
}

/** Loaded once when the screen opens; what failed for want of a network comes when that does. */
function useShortVideos() {
  const { feed, connectivity } = useVideo()
  const [videos, setVideos] = useState<readonly Article[]>()
  const [failure, setFailure] = useState<{ isOffline: boolean }>()
  const load = useCallback(() => {
    setFailure(undefined)
    feed
      .fetchVideos()
      .then(setVideos, (error) =>
        setFailure({ isOffline: error instanceof ApiException && error.kind === 'connection' }),
      )
  }, [feed])
  useEffect(load, [load])
  useEffect(
    () => (failure ? connectivity.subscribe((hasNetwork) => hasNetwork && load()) : undefined),
    [connectivity, failure, load],
  )
  return { videos, failure, load }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
