import type { InstalledPackage } from '@/platform/packageInfo/InstalledPackage'

const PRE_PRODUCTION_APPS = ['com.kovarelo.tablets', 'com.kovarelo.kvapp', 'com.kovareloapp.pre']

export function appFlavorFromApplicationId(applicationId: string | undefined): 'pre' | 'production' {
  return PRE_PRODUCTION_APPS.includes(applicationId ?? '') ? 'pre' : 'production'
}

export function releaseChannel({ releaseChannel, applicationId }: InstalledPackage): string {
  const channel = releaseChannel?.trim().toLowerCase()
  if (channel && channel !== 'unknown') return channel
  return appFlavorFromApplicationId(applicationId) === 'production' ? 'unknown' : 'internal'
}
