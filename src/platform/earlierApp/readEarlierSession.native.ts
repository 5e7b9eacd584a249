import { NativeModules } from 'react-native'

/**
 * What the app before this one left on the phone: its tokens and its cookie for the site. A build of the newspaper
 * brings the native module that knows where they lie; without it there is nothing to take over.
 */
export async function readEarlierSession(): Promise<unknown> {
  return NativeModules['com.kovarelo.app/legacy_session']?.getLegacySession()
}
