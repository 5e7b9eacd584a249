import { nativeSdk as firebaseSdk } from '../nativeSdk/nativeSdk'

export { firebaseSdk }

export type FirebaseAppSdk = typeof import('@react-native-firebase/app')

/**
 * The library, in a build that was made with the project's files: these start the project before any JavaScript. The
 * library is in every build, but a project that is only made here, from keys, ends the app: crash reports want an id that
 * comes with the files.
 */
export function runningFirebase(): FirebaseAppSdk | undefined {
  const sdk = firebaseSdk('NativeRNFBTurboApp', () => require('@react-native-firebase/app') as FirebaseAppSdk)
  return sdk && sdk.getApps().length > 0 ? sdk : undefined
}

export const hasFirebaseApp = () => runningFirebase() !== undefined
