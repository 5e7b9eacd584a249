import { hashSha256Hex } from '@/core/diagnostics/hashSha256Hex'

/** What a report may say about a picture: enough to find a bad host, nothing about what was read. */
export function imageDiagnosticsContext(address: string): Record<string, string> {
  const url = parsed(address)
  if (!url) return { image_host: 'invalid', image_path_hash: 'invalid', image_ext: 'unknown' }
  return {
    image_host: url.hostname.toLowerCase() || 'invalid',
    image_path_hash: hashSha256Hex(url.pathname),
    image_ext: /\.([^./]{1,21})\/*$/.exec(url.pathname)?.[1]?.toLowerCase() ?? 'unknown',
  }
}

function parsed(address: string): URL | undefined {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}
