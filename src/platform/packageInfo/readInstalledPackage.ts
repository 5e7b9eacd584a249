import type { InstalledPackage } from './InstalledPackage'

/** In a browser the app is what `app.config.js` says, which the build writes in place of this variable. */
export function readInstalledPackage(): InstalledPackage {
  return { version: process.env.EXPO_PUBLIC_APP_VERSION }
}
