import { useRowState } from '@/ui/lists/useRowState'
import { useVideo } from '../VideoScope'
import { VideoPlayback, type VideoPlaybackOptions } from './VideoPlayback'

/**
 * A film for as long as its screen lives, also while a phone has taken down its row of a list. The one in the small window is
 * taken up where it is. A screen that lives longer than its films gives each a `turn` of its own; none is taken along from
 * there, and none comes back to it.
 */
export function useVideoPlayback(film: string, options?: VideoPlaybackOptions, turn?: number): VideoPlayback {
  const { floor, overlay } = useVideo()
  const create = () => {
    if (turn === undefined && overlay.shown?.film === film) return { turn, playback: overlay.shown.playback }
    const playback = new VideoPlayback(floor, options)
    // The link leads to no film: nobody need wait for one.
    if (film === '') playback.fail('nameless')
    return { turn, playback }
  }
  const [current, setCurrent] = useRowState(turn === undefined ? `film ${film}` : undefined, create)
  if (current.turn === turn) return current.playback
  const next = create()
  setCurrent(next)
  return next.playback
}
