import { Dimensions, Platform, type ScaledSize } from 'react-native'
import type { RuntimeInfo } from './RuntimeInfo'

interface EngineProperties {
  HermesInternal?: { getRuntimeProperties?(): Readonly<Record<string, string>> }
}

/** Asked in the middle of the start, which goes on also where the engine has no answer. */
function localeOfPhone(): string {
  try {
    return Intl.DateTimeFormat().resolvedOptions().locale
  } catch {
    return 'es-CO'
  }
}

/** The same on phones and in the browser, which has no versions to tell. */
export function openRuntimeInfo(): RuntimeInfo {
  const constants = Platform.constants as typeof Platform.constants | undefined
  const version = constants?.reactNativeVersion
  const engine = (globalThis as EngineProperties).HermesInternal?.getRuntimeProperties?.()
  return {
    platform: Platform.OS,
    frameworkVersion: version && `${version.major}.${version.minor}.${version.patch}`,
    engineVersion: engine?.['OSS Release Version'],
    get locale() {
      // Asking a browser's formatter costs the start of the app dearly; phones have no other way.
      const { navigator } = globalThis as { navigator?: { language?: string } }
      return navigator?.language ?? localeOfPhone()
    },
    get window() {
      return Dimensions.get('window')
    },
    onWindowChange(listener) {
      const subscription = Dimensions.addEventListener('change', ({ window }: { window: ScaledSize }) =>
        listener(window),
      )
      return () => subscription.remove()
    },
  }
}
