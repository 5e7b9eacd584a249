import { log } from '@/core/diagnostics/log'
import type { Firebase } from '@/platform/firebase/Firebase'
import type { EventParameters } from '../Told'

type Sdk = Pick<Firebase, 'logEvent' | 'setUserProperty' | 'setUserId'>

/** Counts everything that readers do. */
export class FirebaseAnalytics {
  constructor(private readonly sdk: Sdk) {
    // Earlier versions counted by these.
    void this.setUserProperty('tipo_Autenticacion', null)
    void this.setUserProperty('tipo_autenticacion', null)
  }

  logEvent(name: string, parameters: EventParameters) {
    const { Articulo_Page_Path, Articulo_Redactor_Visible, ...told } = parameters
    if (log.isEnabled)
      log.debug(`[ANALYTICS_LOG] Logged event "${name}" with parameters: ${JSON.stringify(told)}`)
    return guarded('Error logging event', () => this.sdk.logEvent(name, told))
  }

  setUserProperty(name: string, value: string | null) {
    log.debug(`[ANALYTICS_LOG] User property "${name}" set to "${value}"`)
    return guarded('Error setting user property', () => this.sdk.setUserProperty(name, value))
  }

  setUserId(pseudonym: string | null) {
    return guarded('Error setting user ID', () => this.sdk.setUserId(pseudonym))
  }
}

async function guarded(message: string, work: () => Promise<unknown>) {
  try {
    await work()
  } catch (error) {
    log.debug(`${message}: ${error}`)
  }
}
