import { useEffect } from 'react'
import { useVideo } from '../VideoScope'
import type { VideoPlayback } from './VideoPlayback'

/** For observers. A film without a network says so at once, and comes by itself when the network does. */
export function useNetworkWatch(playback: VideoPlayback) {
  const { connectivity } = useVideo()
  const { fault } = playback
  // Also when the platform's page did not come: without a network it is not to blame.
  useEffect(() => {
    if (fault !== undefined && fault !== 'unreachable') return
    void connectivity.hasNetwork().then((hasNetwork) => {
      const isMissing = playback.state === 'loading' || playback.fault === 'unreachable'
      if (!hasNetwork && isMissing) playback.fail('offline')
    })
  }, [connectivity, playback, fault])
  useEffect(
    () => connectivity.subscribe((hasNetwork) => hasNetwork && playback.networkReturned()),
    [connectivity, playback],
  )
}
