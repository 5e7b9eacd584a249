import { parseLink } from '@/navigation/links/parseLink'

const longest = 220

/** An address as a log may carry it: the values of its query can be keys to an account. */
export function sanitizeUrlForLog(address: string): string {
  const link = parseLink(address)
  if (address.trim() === '') return 'n/a'
  if (!link) return shortened(address.trim().split('?')[0]!)
  const { scheme, host, port, path, query, fragment } = link
  const names = [...new Set(query.keys())].map((name) => name.trim()).filter(Boolean)
  return shortened(
    [
      scheme && `${scheme}:${host && '//'}`,
      host,
      port && `:${port}`,
      path || '/',
      names.length > 0 && `?${names.join('&')}`,
      fragment && `#${fragment}`,
    ]
      .filter(Boolean)
      .join(''),
  )
}

const shortened = (text: string) => (text.length > longest ? `${text.slice(0, longest)}...` : text)
