import { getInAppMessaging, setMessagesDisplaySuppressed } from '@react-native-firebase/in-app-messaging'
import { hasFirebaseApp } from './hasFirebaseApp'

/** Lets the project's own messages lie over the app, or keeps them away. Nothing in a build without them. */
export function openInAppMessages(): ((isSuppressed: boolean) => Promise<unknown>) | undefined {
  if (!hasFirebaseApp()) return undefined
  return (isSuppressed) => setMessagesDisplaySuppressed(getInAppMessaging(), isSuppressed)
}
