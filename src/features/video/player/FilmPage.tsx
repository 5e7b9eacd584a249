import { useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBackButton } from '@/navigation/useBackButton'
import { WebPage } from '@/ui/webPage/WebPage'
import type { WebPageControls } from '@/ui/webPage/WebPageProps'
import { useVideo } from '../VideoScope'
import { filmPage } from './sourceOfFilm'
import type { VideoPlayback } from './VideoPlayback'

export interface FilmPageProps {
  /** As the video platform calls it. */
  film: string
  playback: VideoPlayback
  title: string
  /** The platform's own buttons. Without them the page takes no touches: whoever draws others gets them. */
  hasControls?: boolean
  /** An upright film fills a place that is narrower than itself. */
  isUpright?: boolean
}

/** The platform's page with one film. */
export function FilmPage({ film, playback, title, hasControls = true, isUpright = false }: FilmPageProps) {
  const { playerOrigin, home, openOutside } = useVideo()
  const page = useRef<WebPageControls>(null)
  /** More than one when the phone had to end the page and load it again. */
  const [loads, setLoads] = useState(0)
  const [isFullScreen, setFullScreen] = useState(false)

  useEffect(() => playback.open((message) => loads > 0 && page.current?.send(message)), [playback, loads])
  useBackButton(
    useCallback(() => {
      if (isFullScreen) page.current?.send('leaveFullScreen')
      return isFullScreen
    }, [isFullScreen]),
  )
  return (
    <View
      style={[StyleSheet.absoluteFill, !hasControls && styles.bare, isUpright && styles.upright]}
      pointerEvents={hasControls ? 'auto' : 'none'}
    >
      <View style={isUpright ? styles.uprightFilm : styles.film}>
        <WebPage
          ref={page}
          {...filmPage({ film, playerOrigin, home, hasControls })}
          title={title}
          maySound
          handlers={{ fullScreen: setFullScreen }}
          onMessage={playback.hear}
          onLoad={() => setLoads((before) => before + 1)}
          onError={() => playback.fail()}
          mayOpen={(address) => {
            openOutside(address)
            return false
          }}
        />
      </View>
    </View>
  )
}

/** As high as the platform's line with the film's name. */
const titleHeight = 60

const styles = StyleSheet.create({
  // The film stays in the middle, its name falls outside.
  bare: { top: -titleHeight, bottom: -titleHeight },
  film: { flex: 1 },
  upright: { alignItems: 'center' },
  uprightFilm: { height: '100%', aspectRatio: 9 / 16 },
})
