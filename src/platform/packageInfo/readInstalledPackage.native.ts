import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import type { InstalledPackage } from './InstalledPackage'

export function readInstalledPackage(): InstalledPackage {
  return {
    applicationId: applicationId ?? undefined,
    version: nativeApplicationVersion ?? undefined,
    buildNumber: nativeBuildVersion ?? undefined,
  }
}
