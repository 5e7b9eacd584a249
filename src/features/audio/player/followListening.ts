import { autorun } from 'mobx'
import type { AudioEvents } from '../AudioEvents'
import type { GlobalAudioService } from './GlobalAudioService'

/**
 * Tells of each recording that is heard and of each that is silenced, whichever button did it: one on a page, in the
 * small player or on the lock screen.
 */
export function followListening(
  player: Pick<GlobalAudioService, 'current' | 'index' | 'isPlaying' | 'phase'>,
  events: Pick<AudioEvents, 'started' | 'paused'>,
) {
  let heard: string | undefined
  return autorun(() => {
    const { current: track, index, isPlaying, phase } = player
    // Whoever has closed the player begins anew.
    if (!track) heard = undefined
    // On the way to the next one, or waiting for the network.
    if (!track || phase === 'loading') return
    const isKnown = track.url === heard
    heard = isPlaying ? track.url : undefined
    if (isPlaying && !isKnown) events.started({ track, index })
    if (!isPlaying && isKnown && phase === 'ready') events.paused({ track, index })
  })
}
