import type { RuntimeInfo } from '@/platform/runtimeInfo/RuntimeInfo'
import type { CrashReporter } from './CrashReporter'

/** Done once, as soon as the crash-report service can be reached; the car entry points do it as well. */
export async function setUpCrashReporting(
  crashReporter: CrashReporter,
  runtime: Pick<RuntimeInfo, 'frameworkVersion' | 'engineVersion'>,
  buildKeys: Readonly<Record<string, string>>,
): Promise<void> {
  if (!crashReporter.isAvailable) return
  await crashReporter.enableCollection()
  await crashReporter.setCustomKeys({
    framework_version: runtime.frameworkVersion ?? 'unknown',
    engine_revision: runtime.engineVersion ?? 'unknown',
    ...buildKeys,
  })
}
