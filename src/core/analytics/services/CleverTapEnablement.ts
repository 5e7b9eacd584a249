import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

const switchKey = 'clevertap_enabled'

/** The newspaper can switch the service off at once, and on again for the next start of the app. */
export class CleverTapEnablement {
  private enabled: boolean

  constructor(private readonly preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>) {
    this.enabled = preferences.getBool(switchKey) ?? true
  }

  get isUsable() {
    return this.enabled
  }

  /** What was published; nothing when nobody has published it. */
  applyRemote(value: boolean | undefined) {
    if (value === undefined) return
    if (!value) this.enabled = false
    void this.preferences.setBool(switchKey, value)
    log.debug(`[CLEVERTAP_RC] ${switchKey} source=remote value=${value}`)
  }
}
