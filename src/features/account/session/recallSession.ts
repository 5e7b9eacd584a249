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

const asked = 'session_asked_for'

/** A browser that knows nobody asks once whether it has only forgotten its reader. */
export async function recallSession({ kept, preferences, hasLeft, ask, renew }: Needs): Promise<void> {
  const isNobody = () => !kept.isSignedIn && kept.refreshToken === ''
  if (!isNobody() || hasLeft || preferences.getBool(asked)) return
  try {
    const answer = await ask()
    void preferences.setBool(asked, true)
    const session = isJsonObject(answer) ? answer : {}
    // Meanwhile somebody may have signed in.
    if (typeof session.refreshToken !== 'string' || !isNobody()) return
    void preferences.setBool(identityServerKey, session.isFromIdentityServer === true)
    kept.renewTokens('', session.refreshToken)
    await renew()
  } catch (error) {
    log.debug(`La sesión guardada no se pudo consultar: ${error}`)
  }
}
