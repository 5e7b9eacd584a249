import { NativeModules } from 'react-native'

/**
 * Loads a Firebase library on first use; nothing where the app was built without its native side. The
 * native side is looked up first, because the bundler's `require` reports a module that fails while
 * loading as a crash of the app, whatever `try` stands around it.
 */
export function firebaseSdk<Sdk>(nativeModule: string, load: () => Sdk): Sdk | undefined {
  if (!NativeModules[nativeModule]) return undefined
  try {
    return load()
  } catch {
    return undefined
  }
}

/** The other libraries can only be loaded once there is an app for them to belong to. */
export function hasFirebaseApp(): boolean {
  const sdk = firebaseSdk('RNFBAppModule', () => require('@react-native-firebase/app') as FirebaseAppSdk)
  return sdk !== undefined && sdk.getApps().length > 0
}

export type FirebaseAppSdk = typeof import('@react-native-firebase/app')
