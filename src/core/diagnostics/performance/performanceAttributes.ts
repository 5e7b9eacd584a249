import type { InstalledPackage } from '@/platform/packageInfo/InstalledPackage'
import { releaseChannel } from '../reports/buildIdentity'

export type ReaderTier = 'free' | 'basic' | 'premium'

/** Whose app is measured, and which build of it. */
export interface MeasuredApp {
  /** "android", "ios" or "web". */
  readonly platform: string
  readonly isProductionEnvironment: () => boolean
  readonly installedPackage: () => InstalledPackage
  readonly isSignedIn: () => boolean
  /** What the signed-in reader subscribes to, as last saved. */
  readonly savedTier: () => ReaderTier | undefined
}

export function performanceUserType(app: Pick<MeasuredApp, 'isSignedIn' | 'savedTier'>): string {
  if (!app.isSignedIn()) return 'anonymous'
  try {
    return app.savedTier() ?? 'free'
  } catch {
    return 'unknown'
  }
}

/** What the traces of a start-up share, whichever part of it they measure. */
export function startupTraceAttributes(app: MeasuredApp, operationResult: string): Record<string, string> {
  return {
    startup_path: 'cold_start',
    operation_result: operationResult,
    release_channel: releaseChannel(app.installedPackage()),
    platform: app.platform,
  }
}
