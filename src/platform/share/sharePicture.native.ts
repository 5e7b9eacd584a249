import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import type { KeptPicture } from './KeptPicture'
import { typeForAndroid } from './typeForAndroid'

/** Hands a picture to the share sheet, where the reader can keep it too. Rejects where the phone can't. */
export async function sharePicture({ name, mimeType, base64 }: KeptPicture): Promise<void> {
  const file = new File(Paths.cache, name)
  file.create({ overwrite: true })
  await file.write(base64, { encoding: 'base64' })
  await shareAsync(file.uri, typeForAndroid(mimeType))
}
