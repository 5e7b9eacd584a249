import { requireOptionalNativeModule } from 'expo'
import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { Platform, Share } from 'react-native'
import type { SharedFile } from './SharedFile'
import { typeForAndroid } from './typeForAndroid'

/** Ours, for Android: `expo-sharing` sends a file without a word. */
interface PictureModule {
  share(address: string, mimeType: string, title: string, text: string): Promise<void>
}

/** Hands a file to the share sheet, from which other apps open it too. Rejects where the phone can't. */
export async function shareFile({ address, name, mimeType, title, text }: SharedFile): Promise<void> {
  // What the reader sends bears its own name, not the one that it is kept under.
  const named = new File(Paths.cache, name)
  if (named.exists) named.delete()
  await new File(address).copy(named)
  const pictures = text ? requireOptionalNativeModule<PictureModule>('SeenPicture') : undefined
  if (Platform.OS === 'ios' && text) await Share.share({ url: named.uri, message: text }, { subject: title })
  else if (pictures && text) await pictures.share(named.uri, mimeType, title, text)
  else await shareAsync(named.uri, { ...typeForAndroid(mimeType), dialogTitle: title })
}
