import type { InstalledPackage } from './InstalledPackage'

/** In a browser the app is what `app.config.js` says, which the bundler writes in place of this variable. */
export function readInstalledPackage(): InstalledPackage {
  const { version } = JSON.parse(process.env.APP_MANIFEST ?? '{}')
  return { version }
}
