import type { InstalledPackage } from '@/platform/packageInfo/InstalledPackage'
import { DIAGNOSTICS_SCHEMA_VERSION } from './ErrorDescriptor'

/** Set by the build that makes a release; all empty in a developer's build. */
interface BuildSettings {
  readonly environment?: string
  readonly flavor?: string
  readonly releaseVersion?: string
  readonly releaseCommit?: string
}

/** Written out one by one: the bundler replaces exactly these expressions. */
const buildSettings: BuildSettings = {
  environment: process.env.EXPO_PUBLIC_BUILD_ENVIRONMENT,
  flavor: process.env.EXPO_PUBLIC_BUILD_FLAVOR,
  releaseVersion: process.env.EXPO_PUBLIC_RELEASE_VERSION,
  releaseCommit: process.env.EXPO_PUBLIC_RELEASE_COMMIT,
}

interface BuildIdentitySources {
  readonly isProductionEnvironment: () => boolean
  readonly installedPackage: () => InstalledPackage
  /** The short text that names the current performance and cache settings. */
  readonly remoteConfigProfile: () => string
}

/** The keys by which a crash report tells which build it came from. */
export function buildIdentityKeys(
  { isProductionEnvironment, installedPackage, remoteConfigProfile }: BuildIdentitySources,
  settings: BuildSettings = buildSettings,
): Record<string, string> {
  const environment = settings.environment || (isProductionEnvironment() ? 'production' : 'pre')
  return {
    diagnostics_schema_version: DIAGNOSTICS_SCHEMA_VERSION,
    app_env: environment,
    build_flavor: settings.flavor || environment,
    release_version: settings.releaseVersion || packageRelease(installedPackage()),
    release_commit: settings.releaseCommit?.trim().slice(0, 12) || 'unknown',
    remote_config_profile: remoteConfigProfile(),
  }
}

function packageRelease({ version = '1.0.0', buildNumber = '1' }: InstalledPackage): string {
  if (version.trim() === '') return 'unknown'
  return buildNumber.trim() === '' ? version : `${version}+${buildNumber}`
}

/** The keys by which a crash report tells which app of ours it came from. */
export function appIdentityKeys(installed: InstalledPackage, platform: string) {
  const flavor = appFlavorFromApplicationId(installed.applicationId)
  const buildNumber = installed.buildNumber || '1'
  const applicationId = installed.applicationId || 'com.zamu.web'
  return {
    app_flavor: flavor,
    app_version: `${installed.version || '1.0.0'}+${buildNumber}`,
    build_number: buildNumber,
    bundle_id: applicationId,
    release_channel: releaseChannel(installed),
    platform,
    app_name: 'Kovarelo',
    package_name: applicationId,
    environment_type: `release_${flavor}`,
    is_debug: 'false',
    is_release: 'true',
    is_production_flavor: String(flavor === 'production'),
  }
}

const PRE_PRODUCTION_APPS = ['com.kovarelo.tablets', 'com.kovarelo.kvapp', 'com.kovareloapp.pre']

export function appFlavorFromApplicationId(applicationId: string | undefined): 'pre' | 'production' {
  return PRE_PRODUCTION_APPS.includes(applicationId ?? '') ? 'pre' : 'production'
}

export function releaseChannel({ releaseChannel, applicationId }: InstalledPackage): string {
  const channel = releaseChannel?.trim().toLowerCase()
  if (channel && channel !== 'unknown') return channel
  return appFlavorFromApplicationId(applicationId) === 'production' ? 'unknown' : 'internal'
}
