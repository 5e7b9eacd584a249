import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

/** Where a reader goes on who has come in: on a device for the first time they are shown around. */
export function homeOrWalkthrough(
  preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>,
): string {
  if (preferences.getBool('isFirstLogin')) return '/home'
  void preferences.setBool('isFirstLogin', true)
  return '/walkthrough'
}
