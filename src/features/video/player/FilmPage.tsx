import { reaction } from 'mobx'
import { memo, useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useFrameLife } from '@/ui/webPage/useFrameLife'
import { WebPage } from '@/ui/webPage/WebPage'
import type { WebPageControls } from '@/ui/webPage/WebPageProps'
import { buildYouTubeEmbedUrl } from '../links/videoLinks'
import { useVideo } from '../VideoScope'
import { FilmFrame } from './FilmFrame'
import { type Box, filmPageBox } from './filmBox'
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
  /** The film's turn has not come yet: the page has nothing to load. */
  isWaiting?: boolean
}

/** The platform's page with a film. Given another one, it is the same page that shows it. */
export const FilmPage = memo(function FilmPage(props: FilmPageProps) {
  const { film, playback, title, shape, showControls = true, fit = 'contain', isWaiting = false } = props
  const { playerOrigin, home, openOutside, overlay } = useVideo()
  const { top: covered } = useSafeInsets()
  const place = useRef<ViewInstance>(null)
  const page = useRef<WebPageControls>(null)
  const [room, setRoom] = useState<Box>()
  // Neither another film nor a turned phone, which covers more or less of the page, may have the page begin anew.
  const [{ content, frame }] = useState(() => {
    const embedAddress = (around: string) =>
      buildYouTubeEmbedUrl(film, { showControls, playerOrigin, home: around })
    return {
      content: filmPage({ embedAddress, home, covered }),
      frame: new FilmFrame(film, (message) => page.current?.send(message)),
    }
  })

  const isAway = useFrameLife('film') === 'ends'
  useEffect(() => {
    if (isWaiting || isAway) return
    return frame.show(film, playback)
  }, [frame, film, playback, isWaiting, isAway])
  useEffect(() => (isAway ? frame.ended() : undefined), [frame, isAway])
  useFullScreen(place, playback)
  useEffect(() => reaction(() => playback.isFullScreen, overlay.setFullScreen), [playback, overlay])
  useBackground(playback, props.resumeAfterBackground ?? false)
  return (
    <View
      ref={place}
      style={[StyleSheet.absoluteFill, styles.middle]}
      pointerEvents={showControls ? 'auto' : 'none'}
      onLayout={({ nativeEvent: { layout } }) => setRoom({ width: layout.width, height: layout.height })}
    >
      {room && room.width > 0 && room.height > 0 && (
        <View style={[styles.middle, showControls ? room : filmPageBox(room, shape, fit, !playback.shape)]}>
          <View style={showControls ? styles.page : styles.barePage}>
            <WebPage
              ref={page}
              // By its own name: to another browser's the platform would give what this one may not be able to show.
              kind="film"
              {...content}
              title={title}
              maySound
              onMessage={frame.hear}
              onLoad={frame.loaded}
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
})

/** As high as the platform's line with the film's name, which it shows even without its buttons. */
const titleHeight = 60

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  page: StyleSheet.absoluteFill,
  // The film stays in the middle of its page, its name falls outside.
  barePage: { position: 'absolute', left: 0, right: 0, top: -titleHeight, bottom: -titleHeight },
})
