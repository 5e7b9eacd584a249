import { useEffect } from 'react'
import { AppState, Platform } from 'react-native'
import type { VideoPlayback } from './VideoPlayback'

/**
 * A film stops when the reader leaves the app. iOS sees to that by itself and spares the film in its small window;
 * Android's web views would go on sounding.
 */
export function useBackground(playback: VideoPlayback, resumes: boolean) {
  useEffect(() => {
    let wasPlaying = false
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') {
        wasPlaying = playback.wantsToPlay
        if (Platform.OS === 'android') playback.pause()
      } else if (state === 'active' && wasPlaying) {
        wasPlaying = false
        if (resumes) playback.play()
      }
    })
    return () => subscription.remove()
  }, [playback, resumes])
}
