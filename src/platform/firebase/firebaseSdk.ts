import { nativeSdk as firebaseSdk } from '../nativeSdk/nativeSdk'

export { firebaseSdk }

/** The other libraries can only be loaded once there is an app for them to belong to. */
export function hasFirebaseApp(): boolean {
  const sdk = firebaseSdk('RNFBAppModule', () => require('@react-native-firebase/app') as FirebaseAppSdk)
  return sdk !== undefined && sdk.getApps().length > 0
}

export type FirebaseAppSdk = typeof import('@react-native-firebase/app')
