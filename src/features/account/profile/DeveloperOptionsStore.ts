import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { Firebase } from '@/platform/firebase/Firebase'

const key = 'firebase_debug_mode'

/** Lets a developer's phone show its events at once in the analytics console. Whole only after the next start. */
export class DeveloperOptionsStore {
  constructor(
    private readonly preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>,
    private readonly firebase: Pick<Firebase, 'setDebugMode'>,
  ) {}

  get isFirebaseDebugMode(): boolean {
    return this.preferences.getBool(key) ?? false
  }

  /** False when neither the app nor the phone took it. */
  async applyFirebaseDebugMode(isOn: boolean): Promise<boolean> {
    const isStored = await this.preferences.setBool(key, isOn)
    try {
      return (await this.firebase.setDebugMode(isOn)) || isStored
    } catch (error) {
      log.debug(`Error configurando Firebase Debug Mode: ${error}`)
      return isStored
    }
  }
}
