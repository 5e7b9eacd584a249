/** A link taken apart. Scheme and host are lower-case; what the link doesn't state is empty. */
export interface Link {
  text: string
  scheme: string
  host: string
  port: string
  path: string
  query: URLSearchParams
  fragment: string
}

const parts = /^(?:([a-z][a-z0-9+.-]*):)?(?:\/\/([^/?#]*))?([^?#]*)(?:\?([^#]*))?(?:#(.*))?$/is

/** Phone numbers and the subjects of mails have blanks and accents, which phones take only encoded. */
const isWrittenByHand = /^(?:mailto|tel|sms|whatsapp):/i
const unencoded = /[^!-~]+/g

function encodedByHand(text: string): string {
  try {
    return text.replace(unencoded, encodeURIComponent)
  } catch {
    return text
  }
}

/** Nothing for a text that is no link. A bare path is one: it has neither scheme nor host. */
export function parseLink(written: string): Link | undefined {
  const given = written.trim()
  const text = isWrittenByHand.test(given) ? encodedByHand(given) : given
  // For web addresses the browser's own reading counts: the host that we judge must be the one that it opens.
  if (/^https?:/i.test(text)) {
    try {
      const { protocol, hostname, port, pathname, searchParams, hash } = new URL(text)
      return {
        text,
        scheme: protocol.slice(0, -1),
        host: hostname,
        port,
        path: pathname,
        query: searchParams,
        fragment: hash.slice(1),
      }
    } catch {
      return undefined
    }
  }
  if (/[\s\\]/.test(text)) return undefined
  const [, scheme = '', authority = '', path = '', query = '', fragment = ''] = parts.exec(text) ?? []
  const [, host = '', port = ''] = /^(?:[^@]*@)?(.*?)(?::(\d*))?$/.exec(authority) ?? []
  return {
    text,
    scheme: scheme.toLowerCase(),
    host: host.toLowerCase(),
    port,
    path,
    query: new URLSearchParams(query),
    fragment,
  }
}

export const isWebLink = ({ scheme, host }: Link) => (scheme === 'http' || scheme === 'https') && host !== ''

/** Undefined for escapes that can't be read. */
export function decodeText(text: string): string | undefined {
  try {
    return decodeURIComponent(text)
  } catch {
    return undefined
  }
}

export const withoutTrailingSlash = (path: string) =>
  path.length > 1 && path.endsWith('/') ? path.slice(0, -1) : path
