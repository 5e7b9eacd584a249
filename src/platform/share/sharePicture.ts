import type { KeptPicture } from './KeptPicture'

/** Browsers put it where their downloads are. */
export async function sharePicture({ name, mimeType, base64 }: KeptPicture): Promise<void> {
  const link = document.createElement('a')
  link.href = `data:${mimeType};base64,${base64}`
  link.download = name
  link.click()
}
