import { type RefObject, useEffect } from 'react'
import type { ViewInstance } from 'react-native'
import type { VideoPlayback } from './VideoPlayback'

/** On phones the page around the film tells it like everything else. */
export function useFullScreen(_place: RefObject<ViewInstance | null>, playback: VideoPlayback) {
  useEffect(() => () => playback.setFullScreen(false), [playback])
}
