import { decodeText, parseLink } from './parseLink'

const endsInPdf = (path: string) => /\.pdf$/i.test(path.replace(/[?#].*$/s, '').trim())

/** Whether a link or a path points to a PDF document. */
export function isPdfUrl(text: string): boolean {
  const link = text.trim()
  if (/\.pdf(?:[?#].*)?$/is.test(link)) return true
  const path = parseLink(link)?.path
  if (path === undefined) return link.toLowerCase().includes('.pdf')
  return endsInPdf(path) || endsInPdf(decodeText(path) ?? '')
}
