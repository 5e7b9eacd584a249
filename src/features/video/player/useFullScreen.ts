import { type RefObject, useEffect } from 'react'
import type { ViewInstance } from 'react-native'
import type { VideoPlayback } from './VideoPlayback'

/** The platform's page fills the screen by itself; the browser tells the app around it which frame does. */
export function useFullScreen(place: RefObject<ViewInstance | null>, playback: VideoPlayback) {
  useEffect(() => {
    const look = () => {
      const element = place.current as unknown as Element | null
      playback.setFullScreen(element?.contains(document.fullscreenElement) ?? false)
    }
    document.addEventListener('fullscreenchange', look)
    return () => {
      document.removeEventListener('fullscreenchange', look)
      playback.setFullScreen(false)
    }
  }, [place, playback])
}
