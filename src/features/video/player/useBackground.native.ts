import { useEffect } from 'react'
import { AppState, Platform } from 'react-native'
import { useVideo } from '../VideoScope'
import type { VideoPlayback } from './VideoPlayback'

/**
 * A film stops when the reader leaves the app, and stays so until a tap unless it `resumes`. One that the reader took
 * along goes on; phones of Apple take along by themselves what fills the screen.
 */
export function useBackground(playback: VideoPlayback, resumes: boolean) {
  const { overlay } = useVideo()
  useEffect(() => {
    let wasPlaying = false
    const isTakenAlong = () =>
      playback.isFloating || overlay.isInPhoneWindow || (Platform.OS === 'ios' && playback.isFullScreen)
    /** Nobody can touch a button there, so it goes on by itself after the lock screen. */
    const isInPhoneWindow = () => overlay.isInPhoneWindow && overlay.shown?.playback === playback
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') {
        if (wasPlaying && (resumes || isInPhoneWindow())) playback.goOn()
        playback.proveAfterReturn()
        wasPlaying = false
        return
      }
      // A call or the lock may have stopped the film before the app is truly gone.
      wasPlaying ||= playback.wantsToPlay
      if (state === 'background' && !isTakenAlong()) playback.pause()
    })
    return () => subscription.remove()
  }, [playback, resumes, overlay])
}
