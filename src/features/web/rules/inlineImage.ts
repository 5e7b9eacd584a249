import type { KeptPicture } from '@/platform/share/KeptPicture'

const endings: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/jpg': 'jpg',
  'image/webp': 'webp',
  'image/gif': 'gif',
  'image/svg+xml': 'svg',
}

/** The picture in a "data:" address; nothing when there is none. */
export function decodeInlineImageDataUrl(address: string, now: number): KeptPicture | undefined {
  const [, mimeType = '', written = ''] =
    /^data:(image\/[^;,]+)[^,]*;base64,(.+)$/is.exec(address.trim()) ?? []
  const base64 = (written.includes('%') ? decoded(written) : written).replace(/\s/g, '')
  if (base64 === '' || !/^[a-z0-9+/]+={0,2}$/i.test(base64)) return undefined
  const type = mimeType.trim().toLowerCase()
  return { name: `afinidad-electoral-${now}.${endings[type] ?? 'png'}`, mimeType: type, base64 }
}

function decoded(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
