import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

/** Whether this phone was ever in a car, how often and when: for campaigns and for the tags of notifications. */
export function carUse(preferences: Pick<SharedPreferencesService, 'getBool' | 'getNumber' | 'getText'>) {
  const count = preferences.getNumber('usage_carplay_count_v1') ?? 0
  const isAvailable = ['carplay_available_v1', 'android_auto_available_v1'].some((key) =>
    preferences.getBool(key),
  )
  const hasCar = isAvailable || count >= 1 || undefined
  return {
    carplay_disponible: hasCar,
    usage_carplay: hasCar,
    usage_carplay_count: count > 0 ? count : undefined,
    usage_carplay_last: preferences.getText('usage_carplay_last_v1'),
  }
}
