import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { usePage } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { radius, space } from '@/ui/theme'
import { useVideo } from '../VideoScope'
import { FilmPage, type FilmPageProps } from './FilmPage'
import { useBackground } from './useBackground'
import { useInSight } from './useInSight'
import { VideoFailure } from './VideoFailure'

interface VideoPlayerProps extends FilmPageProps {
  /** Goes on by itself when the reader comes back to the app. */
  resumes?: boolean
  /** The reader may take the film along in the small window. */
  mayLeave?: boolean
}

/** A film of the video platform, as large as its place. It plays only while it is seen. */
export const VideoPlayer = observer(function VideoPlayer(props: VideoPlayerProps) {
  const { film, playback, title, resumes = false, mayLeave = false } = props
  const { smallWindow } = useVideo()
  const { entry, isActive } = usePage()
  const place = useRef<ViewInstance>(null)
  const isSeen = useInSight(place) && isActive
  const isAway = smallWindow.shown?.playback === playback
  useEffect(() => {
    if (!isAway) playback.setSeen(isSeen)
  }, [playback, isSeen, isAway])
  useBackground(playback, resumes)

  return (
    <View ref={place} style={styles.place}>
      {isAway ? (
        <View style={styles.away}>
          <Button label="Ver el video aquí" kind="outlined" color="#FFFFFF" onPress={smallWindow.close} />
        </View>
      ) : playback.state === 'failed' ? (
        <VideoFailure film={film} playback={playback} />
      ) : (
        <FilmPage key={film} {...props} />
      )}
      {mayLeave && !isAway && playback.isPlaying && (
        <View style={styles.leave}>
          <IconButton
            icon="pictureInPicture"
            label="Seguir viendo en una ventana pequeña"
            color="#FFFFFF"
            onPress={() => smallWindow.open({ film, title, playback, page: entry })}
          />
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  away: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  leave: {
    position: 'absolute',
    top: space.s,
    right: space.s,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
})
