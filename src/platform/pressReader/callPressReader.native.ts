import { NativeModules } from 'react-native'

interface PressReaderChannel {
  PRESS_READER_CALL(): Promise<unknown>
}

/**
 * Asks the phone's side of the app to open the printed edition in its reader. Builds that come with one register it as
 * "PRESS_READER_CHANNEL"; it answers `{ ok, reason, message? }`, the older ones with a plain yes or no.
 */
export async function callPressReader(): Promise<unknown> {
  const channel: PressReaderChannel | undefined = NativeModules.PRESS_READER_CHANNEL
  if (!channel) return { ok: false, reason: 'missing_plugin_exception' }
  return channel.PRESS_READER_CALL()
}
