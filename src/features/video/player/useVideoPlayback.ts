import { useState } from 'react'
import { useVideo } from '../VideoScope'
import { VideoPlayback, type VideoPlaybackOptions } from './VideoPlayback'

/** A film for as long as its screen lives. The one in the small window is taken up where it is. */
export function useVideoPlayback(film: string, options?: VideoPlaybackOptions): VideoPlayback {
  const { floor, overlay } = useVideo()
  const [playback] = useState(() =>
    overlay.shown?.film === film ? overlay.shown.playback : new VideoPlayback(floor, options),
  )
  return playback
}
