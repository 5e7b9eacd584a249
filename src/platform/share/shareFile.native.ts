import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { Platform, Share } from 'react-native'
import type { SharedFile } from './SharedFile'

/** Hands a file to the share sheet, from which other apps open it too. Rejects where the phone can't. */
export async function shareFile({ address, name, mimeType, title, text }: SharedFile): Promise<void> {
  // What the reader sends bears its own name, not the one that it is kept under.
  const named = new File(Paths.cache, name)
  if (named.exists) named.delete()
  await new File(address).copy(named)
  if (Platform.OS === 'ios' && text) await Share.share({ url: named.uri, message: text }, { subject: title })
  else await shareAsync(named.uri, { mimeType, dialogTitle: title })
}
