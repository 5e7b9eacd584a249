import { AppUpdateService } from '@/features/updates/AppUpdateService'
import { openAppUpdates } from '@/platform/appUpdates/openAppUpdates'
import { outsideApps } from '@/platform/openAddress/openAddress'
import type { Services } from './Services'

export function openUpdates({ config, environment, errors, installedPackage, router, runtime }: Services) {
  const updates = openAppUpdates()
  return (
    updates &&
    new AppUpdateService({
      updates,
      config,
      errors,
      installed: installedPackage,
      platform: runtime.platform === 'ios' ? 'ios' : 'android',
      isProduction: environment.isProduction,
      isAtStart: () => router.current.route.name === 'splash',
      open: (address) => outsideApps.open(address),
    })
  )
}
