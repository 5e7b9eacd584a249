import { reaction } from 'mobx'
import { minutes } from '@/core/time/durations'
import type { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import type { Track } from '@/features/audio/player/Track'
import type { Router } from '@/navigation/Router'
import type { Route } from '@/navigation/routes'

/**
 * No player is shown there that could be stopped, and nobody types a password while they listen. Whoever opens the app
 * in a car only passes through the splash.
 */
export const isQuiet = ({ isAccount, isEntrance, name }: Route) =>
  Boolean(isAccount || (isEntrance && name !== 'splash'))

type Player = Pick<GlobalAudioService, 'isPlaying' | 'current' | 'holds' | 'pause' | 'playWithLifecycleCheck'>

/** After a longer silence nobody expects a voice. */
const patience = 10 * minutes

/** Where readers sign in the voice waits. Afterwards it goes on, whether they have signed in or not. */
export function waitOnQuietPages(player: Player, router: Pick<Router, 'stack'>) {
  let interrupted: Track | undefined
  let since = 0
  return reaction(
    // A car may have started the app before there is any page.
    () => router.stack.slice(-1).some(({ route }) => isQuiet(route)),
    (isWaiting) => {
      if (!isWaiting) {
        // The list around it may have come meanwhile.
        if (interrupted && Date.now() - since < patience && player.holds(interrupted))
          void player.playWithLifecycleCheck('after_sign_in')
        return
      }
      interrupted = player.isPlaying ? player.current : undefined
      since = Date.now()
      player.pause()
    },
  )
}
