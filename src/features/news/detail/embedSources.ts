import { textOf } from '@/core/text/json'
import { framesIn } from '../html/attributes'

/** The address of an embedded page, given as such or as the whole frame tag; "" when it is no web address. */
export function extractIframeSrc(value: unknown): string {
  const written = textOf(value)
  const isTag = written.toLowerCase().includes('<iframe')
  return stripQuotedUrl(isTag ? (firstFrame(written)?.get('src') ?? '') : written)
}

const quotes = /^["']+|["']+$/g
const withoutScheme = /^(?=\/\/)/

/** Addresses arrive with the quotes of the tag that they were cut from. */
function stripQuotedUrl(written: string): string {
  try {
    const address = written.trim().replace(quotes, '').replace(/%22$/, '')
    const url = new URL(address.replace(withoutScheme, 'https:'))
    return url.protocol === 'https:' || url.protocol === 'http:' ? url.href : ''
  } catch {
    return ''
  }
}

/** Of a text that may hold a frame tag. */
export const firstFrame = (html: string) => (html.includes('<') ? framesIn(html)[0] : undefined)
