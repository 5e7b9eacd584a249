import { bareHost } from '@/navigation/links/ownSite'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'

const driveHost = 'drive.google.com'
const longestLogged = 160

/** The same short name for the same address, on every device. */
export function pdfCacheFileName(url: string): string {
  let hash = 0xcbf29ce484222325n
  for (let place = 0; place < url.length; place++)
    hash = ((hash ^ BigInt(url.charCodeAt(place))) * 0x100000001b3n) & 0x7fffffffffffffffn
  return `${hash.toString(16)}.pdf`
}

/** Links that people share lead to a page around the document; this is the document itself. */
export function toDriveDirectUrl(url: string): string | undefined {
  const link = parseLink(url)
  if (!link || !isWebLink(link) || bareHost(link.host) !== driveHost) return undefined
  const [first, second, third] = link.path.split('/').filter(Boolean)
  const id = first === 'file' && second === 'd' && third ? third : link.query.get('id')?.trim()
  return id ? `${link.scheme}://${link.host}/uc?export=view&id=${encodeURIComponent(id)}` : undefined
}

/** Without what may be a key to somebody's documents. */
export function safeUrlForLog(url: string): string {
  const link = parseLink(url)
  if (link && link.scheme !== '') return `${link.scheme}://${link.host}${link.path}`
  return url.length > longestLogged ? `${url.slice(0, longestLogged)}...` : url
}
