import { firebaseSdk, hasFirebaseApp } from './firebaseSdk'

type InAppMessagingSdk = typeof import('@react-native-firebase/in-app-messaging')

/** Lets the project's own messages lie over the app, or keeps them away. Nothing in a build without them. */
export function openInAppMessages(): ((isSuppressed: boolean) => Promise<unknown>) | undefined {
  const sdk =
    hasFirebaseApp() &&
    firebaseSdk(
      'NativeRNFBTurboFiam',
      () => require('@react-native-firebase/in-app-messaging') as InAppMessagingSdk,
    )
  if (!sdk) return undefined
  return (isSuppressed) => sdk.setMessagesDisplaySuppressed(sdk.getInAppMessaging(), isSuppressed)
}
