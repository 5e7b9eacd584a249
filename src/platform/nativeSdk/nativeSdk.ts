import { NativeModules } from 'react-native'

/**
 * Loads a library of an outside service on first use; nothing where the app was built without its native side. The
 * native side is looked up first, because the bundler's `require` reports a module that fails while loading as a crash
 * of the app, whatever `try` stands around it.
 */
export function nativeSdk<Sdk>(nativeModule: string, load: () => Sdk): Sdk | undefined {
  return hasNativeSide(nativeModule) ? load() : undefined
}

/** For what is large, and loads when it is needed. */
export const hasNativeSide = (nativeModule: string) => Boolean(NativeModules[nativeModule])
