import type { InstalledPackage } from './InstalledPackage'

type ExpoApplication = typeof import('expo-application')

export function readInstalledPackage(): InstalledPackage {
  try {
    const application: ExpoApplication = require('expo-application')
    return {
      applicationId: application.applicationId ?? undefined,
      version: application.nativeApplicationVersion ?? undefined,
      buildNumber: application.nativeBuildVersion ?? undefined,
    }
  } catch {
    return {}
  }
}
