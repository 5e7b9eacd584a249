import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { localIsoText } from '@/core/time/localIsoText'
import type { MenuItem } from '../model/MenuItem'
import { buildSnapshot, type StripSnapshot, snapshotFromText } from '../model/stripSnapshot'

const snapshotKey = 'cintillo_personalization_v1'
const customizedKey = 'cintillo_order_customized_v1'
export const stripKeys = [snapshotKey, customizedKey]

type Preferences = Pick<
  SharedPreferencesService,
  'getBool' | 'getText' | 'setBool' | 'setText' | 'remove' | 'isReady'
>

/** Keeps the reader's order and choice of sections on the device. */
export class StripMemory {
  constructor(
    private readonly preferences: Preferences,
    private readonly clock: () => number = Date.now,
  ) {}

  get isOrderCustomized(): boolean {
    return this.preferences.getBool(customizedKey) ?? false
  }

  read(): StripSnapshot | undefined {
    const text = this.preferences.getText(snapshotKey)
    const snapshot = text ? snapshotFromText(text) : undefined
    if (text && !snapshot) log.debug('MenuHomeProvider: Error leyendo snapshot local del cintillo: ilegible')
    return snapshot
  }

  async save(items: readonly MenuItem[], isOrderCustomized: boolean): Promise<void> {
    if (!this.preferences.isReady) return
    const snapshot = { ...buildSnapshot(items), saved_at: localIsoText(this.clock()) }
    const isKept = await this.preferences.setText(snapshotKey, JSON.stringify(snapshot))
    if (!isKept) log.debug('SharedPreferencesService: Error saving cintillo personalization: no se guardó')
    await this.preferences.setBool(customizedKey, isOrderCustomized)
  }

  async forget(): Promise<void> {
    await this.preferences.remove(snapshotKey)
    await this.preferences.remove(customizedKey)
  }
}
