import { log } from '@/core/diagnostics/log'
import { identityServerKey, type KeptSession } from '@/core/session/KeptSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { isJsonObject } from '@/core/text/json'

interface Needs {
  kept: Pick<KeptSession, 'isSignedIn' | 'refreshToken' | 'renewTokens'>
  preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>
  /** The reader has signed out here, whatever others remember. */
  hasLeft: boolean
  ask: () => Promise<unknown>
  renew: () => Promise<unknown>
}

/** Whoever signs in takes it away: a full storage forgets them, too. */
export const askedKey = 'session_asked_for'

/**
 * A browser that knows nobody asks once whether it has only forgotten its reader. Where the session could not be renewed
 * then, that is all there is left to do.
 */
export async function recallSession({ kept, preferences, hasLeft, ask, renew }: Needs): Promise<void> {
  const isNobody = () => !kept.isSignedIn && kept.refreshToken === ''
  if (kept.isSignedIn || hasLeft || (isNobody() && preferences.getBool(askedKey))) return
  try {
    if (isNobody()) {
      const answer = await ask()
      // Meanwhile somebody may have signed in.
      if (!isNobody() || !isJsonObject(answer)) return
      const { refreshToken, isFromIdentityServer } = answer
      if (typeof refreshToken !== 'string') return void preferences.setBool(askedKey, true)
      void preferences.setBool(identityServerKey, isFromIdentityServer === true)
      kept.renewTokens('', refreshToken)
    }
    await renew()
  } catch (error) {
    log.debug(`La sesión guardada no se pudo consultar: ${error}`)
  }
}
