import { log } from '@/core/diagnostics/log'
import type { Firebase } from '@/platform/firebase/Firebase'
import type { EventParameters } from '../Told'

type Sdk = Pick<Firebase, 'logEvent' | 'setUserProperty' | 'setUserId'>

/** Letters. What is longer is dropped without a word: the beginning of six tags says more than none. */
const longest = { parameter: 100, property: 36 }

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
    const cut = Object.entries(told).map(([key, value]) => [
      key,
      typeof value === 'string' ? value.slice(0, longest.parameter) : value,
    ])
    return guarded('Error logging event', () => this.sdk.logEvent(name, Object.fromEntries(cut)))
  }

  setUserProperty(name: string, value: string | null) {
    log.debug(`[ANALYTICS_LOG] User property "${name}" set to "${value}"`)
    return guarded('Error setting user property', () =>
      this.sdk.setUserProperty(name, value?.slice(0, longest.property) ?? null),
    )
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
