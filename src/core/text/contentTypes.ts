const extensions: Record<string, string> = {
  'image/jpeg': '.jpg',
  'image/jpg': '.jpg',
  'image/png': '.png',
  'image/gif': '.gif',
  'image/webp': '.webp',
  'image/avif': '.avif',
  'image/svg+xml': '.svg',
  'image/vnd.microsoft.icon': '.ico',
  'audio/mpeg': '.mp3',
  'audio/mp3': '.mp3',
  'video/mp4': '.mp4',
  'text/html': '.html',
  'text/plain': '.txt',
  'application/json': '.json',
}

/** For the name of a downloaded file, from its "content-type" header; empty when that says nothing. */
export function fileExtensionForContentType(contentType: string | null | undefined): string {
  const mediaType = (contentType ?? '').split(';')[0]?.trim().toLowerCase() ?? ''
  const subtype = /^[\w.+-]+\/([\w.-]+)/.exec(mediaType)?.[1]
  return extensions[mediaType] ?? (subtype ? `.${subtype}` : '')
}
