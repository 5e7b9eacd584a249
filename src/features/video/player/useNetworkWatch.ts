import { useEffect } from 'react'
import { useVideo } from '../VideoScope'
import type { VideoPlayback } from './VideoPlayback'

/** A film without a network says so at once, and comes by itself when the network does. */
export function useNetworkWatch(playback: VideoPlayback) {
  const { connectivity } = useVideo()
  useEffect(() => {
    void connectivity.hasNetwork().then((hasNetwork) => {
      if (!hasNetwork && playback.state === 'loading') playback.fail('offline')
    })
    return connectivity.subscribe((hasNetwork) => {
      const cameNothing = playback.fault === 'offline' || playback.fault === 'unreachable'
      if (hasNetwork && cameNothing) playback.retry()
    })
  }, [connectivity, playback])
}
