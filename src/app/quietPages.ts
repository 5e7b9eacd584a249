import { reaction } from 'mobx'
import type { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import type { Router } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'

/** Entrances, and pages on which a password is typed. No player is shown there that could be stopped. */
export const quietPages: readonly RouteName[] = [
  'tour',
  'walkthrough',
  'login',
  'set-password',
  'register',
  'complete-register',
  'recovery-password',
  'recovery-confirmation',
  'keycloak-recovery-webview',
]

type Player = Pick<GlobalAudioService, 'isPlaying' | 'current' | 'holds' | 'pause' | 'playWithLifecycleCheck'>

/** On those pages the voice waits, and goes on afterwards whether anybody has signed in or not. */
export function waitOnQuietPages(player: Player, router: Pick<Router, 'current'>) {
  let interrupted = ''
  return reaction(
    () => quietPages.includes(router.current.route.name),
    (isQuiet) => {
      if (!isQuiet) {
        // By its address: the list around it may have come meanwhile.
        if (player.holds(interrupted)) void player.playWithLifecycleCheck('after_sign_in')
        return
      }
      interrupted = (player.isPlaying && player.current?.url) || ''
      player.pause()
    },
  )
}
