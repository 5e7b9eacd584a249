import { reaction } from 'mobx'
import { useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { useBackButton } from '@/navigation/useBackButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { WebPage } from '@/ui/webPage/WebPage'
import type { WebPageControls } from '@/ui/webPage/WebPageProps'
import { buildYouTubeEmbedUrl } from '../links/videoLinks'
import { useVideo } from '../VideoScope'
import { type Box, filmBox } from './filmBox'
import { filmPage } from './sourceOfFilm'
import { useBackground } from './useBackground'
import { useFullScreen } from './useFullScreen'
import type { VideoPlayback } from './VideoPlayback'

export interface FilmPageProps {
  /** As the video platform calls it. */
  film: string
  playback: VideoPlayback
  title: string
  /** Width by height of the film. */
  shape: number
  /** The platform's own buttons. Without them the page takes no touches: whoever draws others gets them. */
  showControls?: boolean
  /** Whether the film is shown whole, or fills its place. */
  fit?: 'contain' | 'cover'
  /** Goes on by itself when the reader comes back to the app. */
  resumeAfterBackground?: boolean
}

/** The platform's page with one film. */
export function FilmPage(props: FilmPageProps) {
  const { film, playback, title, shape, showControls = true, fit = 'contain' } = props
  const { playerOrigin, home, openOutside, overlay } = useVideo()
  const { top: covered } = useSafeInsets()
  const place = useRef<ViewInstance>(null)
  const page = useRef<WebPageControls>(null)
  const [room, setRoom] = useState<Box>()
  /** More than one when the phone had to end the page and load it again. */
  const [loads, setLoads] = useState(0)
  const embedAddress = useCallback(
    (around: string) => buildYouTubeEmbedUrl(film, { showControls, playerOrigin, home: around }),
    [film, showControls, playerOrigin],
  )
  // What the phone covers changes when it is turned; the page must not begin anew for that.
  const [content] = useState(() => filmPage({ embedAddress, home, covered }))

  useEffect(() => playback.open((message) => loads > 0 && page.current?.send(message)), [playback, loads])
  useFullScreen(place, playback)
  useEffect(() => reaction(() => playback.isFullScreen, overlay.setFullScreen), [playback, overlay])
  useBackground(playback, props.resumeAfterBackground ?? false)
  useBackButton(
    useCallback(() => {
      const { isFullScreen } = playback
      if (isFullScreen) page.current?.send('leaveFullScreen')
      return isFullScreen
    }, [playback]),
  )
  return (
    <View
      ref={place}
      style={[StyleSheet.absoluteFill, styles.middle]}
      pointerEvents={showControls ? 'auto' : 'none'}
      onLayout={({ nativeEvent: { layout } }) => setRoom({ width: layout.width, height: layout.height })}
    >
      {room && room.width > 0 && room.height > 0 && (
        <View style={[styles.middle, showControls ? room : filmBox(room, shape, fit)]}>
          <View style={showControls ? styles.page : styles.barePage}>
            <WebPage
              ref={page}
              {...content}
              title={title}
              maySound
              onMessage={playback.hear}
              onLoad={() => setLoads((before) => before + 1)}
              onError={() => playback.fail()}
              mayOpen={(address, { isTap }) => {
                // What comes with a film, such as an advertisement, leads nobody out of the app by itself.
                if (isTap) openOutside(address)
                return false
              }}
            />
          </View>
        </View>
      )}
    </View>
  )
}

/** As high as the platform's line with the film's name, which it shows even without its buttons. */
const titleHeight = 60

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  page: StyleSheet.absoluteFill,
  // The film stays in the middle of its page, its name falls outside.
  barePage: { position: 'absolute', left: 0, right: 0, top: -titleHeight, bottom: -titleHeight },
})
