import { carUse } from '@/core/analytics/reader/carUse'
import type { CleverTapService } from '@/core/analytics/services/CleverTapService'
import type { TagsService } from '@/core/analytics/tags/TagsService'
import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { minutes } from '@/core/time/durations'
import type { CarSystem } from '@/platform/car/Car'
import { makers } from './diagnostics/VehicleCrashlytics'

interface Needs {
  preferences: Pick<
    SharedPreferencesService,
    'getBool' | 'getNumber' | 'getText' | 'setBool' | 'setNumber' | 'setText'
  >
  tags: Pick<TagsService, 'sendTags' | 'deleteTags' | 'getTags'>
  /** Nothing where campaigns know no readers. */
  cleverTap: Pick<CleverTapService, 'pushProfileFragment'> | undefined
  clock(): number
}

const marks: Record<CarSystem, string> = {
  android_auto: 'android_auto_available_v1',
  carplay: 'carplay_available_v1',
}
/** Whoever stops for petrol is still on the same drive. */
const sameDrive = 5 * minutes
/** Tags of earlier versions of the app say the same of one kind of car. */
const earlierTag = 'android_auto_disponible'

/** Lets notifications and campaigns be aimed at drivers: whether this phone was in a car, how often and when. */
export class VehicleTagsService {
  constructor(private readonly needs: Needs) {}

  /** Whoever connects a phone has a car; a drive begins when its screen asks for news. */
  async markVehicleAvailable(system: CarSystem, { isDrive = false } = {}): Promise<void> {
    const { preferences } = this.needs
    if (!preferences.getBool(marks[system])) {
      void preferences.setBool(marks[system], true)
      log.debug(`VEHICLE_TAGS: ${makers[system]} marcado como disponible en el dispositivo`)
    }
    if (isDrive) this.recordUsage()
    await this.syncWithOneSignal()
  }

  private recordUsage() {
    const { preferences, clock } = this.needs
    const last = Date.parse(preferences.getText('usage_carplay_last_v1') ?? '')
    if (Math.abs(clock() - last) < sameDrive) return
    void preferences.setNumber(
      'usage_carplay_count_v1',
      (preferences.getNumber('usage_carplay_count_v1') ?? 0) + 1,
    )
    void preferences.setText('usage_carplay_last_v1', new Date(clock()).toISOString())
  }

  /** Also when the push service has come to know this phone: in a car it hears nothing. */
  async syncWithOneSignal(): Promise<void> {
    const { cleverTap, preferences, tags } = this.needs
    const use = carUse(preferences)
    const known = await tags.getTags()
    const told = {
      ...(isTrue(known?.[earlierTag]) && { carplay_disponible: 'true' }),
      ...Object.fromEntries(
        Object.entries(use).flatMap(([name, value]) => (value ? [[name, String(value)]] : [])),
      ),
    }
    // Unread, it may be all that is known of a car.
    if (known) await tags.deleteTags([earlierTag])
    if (Object.keys(told).length === 0) return
    await tags.sendTags(told)
    cleverTap?.pushProfileFragment(use)
    log.debug(`VEHICLE_TAGS: Tags sincronizados con OneSignal -> ${Object.keys(told).join(', ')}`)
  }
}

const isTrue = (tag = '') => ['true', '1'].includes(tag.trim().toLowerCase())
