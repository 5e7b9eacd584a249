import { useState } from 'react'
import { useVideo } from '../VideoScope'
import { VideoPlayback, type VideoPlaybackOptions } from './VideoPlayback'

/** A film for as long as its screen lives. The one in the small window is taken up where it is. */
export function useVideoPlayback(film: string, options?: VideoPlaybackOptions): VideoPlayback {
  const { floor, overlay } = useVideo()
  const [playback] = useState(() => {
    if (overlay.shown?.film === film) return overlay.shown.playback
    const fresh = new VideoPlayback(floor, options)
    // The link leads to no film: nobody need wait for one.
    if (film === '') fresh.fail('removed')
    return fresh
  })
  return playback
}
