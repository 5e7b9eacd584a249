/** A picture's address that somebody typed: empty unless a browser could load it. */
export function normalizeRemoteImageUrl(text: string): string {
  const address = text.trim()
  try {
    const url = new URL(address)
    if (!/^https?:$/.test(url.protocol) || url.hostname === '') return ''
    return driveViewLink(url) ?? address
  } catch {
    return ''
  }
}

/** A sharing link leads to a page around the picture; this one to the picture itself. */
function driveViewLink({ hostname, pathname, searchParams }: URL): string | undefined {
  if (!/^(www\.)?drive\.google\.com$/.test(hostname)) return undefined
  const [file, d, pathId] = pathname.split('/').slice(1)
  const id = (file === 'file' && d === 'd' ? pathId : searchParams.get('id'))?.trim()
  return id ? `https://drive.google.com/uc?export=view&id=${encodeURIComponent(id)}` : undefined
}
