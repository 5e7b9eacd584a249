import { VideoPlayback } from '@/features/video/player/VideoPlayback'
import { useVideo } from '@/features/video/VideoScope'
import { useElections } from '../ElectionsScope'

/**
 * The newsroom's broadcast, small above the map and wherever the reader goes from there. Nothing while there is none.
 * For observers.
 */
export function useLiveFilm() {
  const { overlay, floor } = useVideo()
  const film = useElections().settings.liveFilm
  if (!film) return undefined
  const { shown } = overlay
  const isOn = shown?.film === film
  return {
    isOn,
    toggle() {
      if (isOn) {
        shown.playback.pause()
        return overlay.hide()
      }
      overlay.show({
        film,
        title: 'Elecciones en vivo',
        shape: 16 / 9,
        playback: new VideoPlayback(floor, { isAsked: true }),
        side: 'left',
      })
    },
  }
}
