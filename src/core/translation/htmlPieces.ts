import { decodeEntities } from '@/core/text/entities'

/** A tag stands as it was written; a text is what a reader sees of it. */
export interface HtmlPiece {
  readonly written: string
  readonly text?: string
}

const knownTag =
  /&lt;(\/?(?:a|b|blockquote|br|div|em|h[1-6]|i|li|ol|p|span|strong|u|ul)\b(?:[^&<>]|&(?![lg]t;))*)&gt;/gi
/** Between tags it is a blank like any other. */
const writtenBreak = /[\r\n]+/g
const readableAttribute =
  /\b(title|alt|placeholder|aria-label|aria-description|data-caption|data-title|data-description|caption|summary)="([^"]+)"/gi

/** Goes through the fragment once. A "<" that begins no tag is text, like everything that is left open. */
export function htmlPieces(html: string): HtmlPiece[] {
  const pieces: HtmlPiece[] = []
  // Some editors write their tags as text, and the quotes in them too.
  const fragment = html.replace(
    knownTag,
    (_, tag: string) => `<${tag.replaceAll('&quot;', '"').replaceAll('&amp;', '&')}>`,
  )
  const add = (written: string) => {
    // Line by line a translator would make many sentences of one.
    if (written !== '') pieces.push({ written, text: decodeEntities(written.replace(writtenBreak, ' ')) })
  }
  const lastRemark = fragment.lastIndexOf('-->')
  let textStart = 0
  let at = fragment.indexOf('<')
  while (at >= 0) {
    const end = /[a-z/!]/i.test(fragment[at + 1] ?? '') ? endOfTag(fragment, at, lastRemark) : at
    if (end < 0) break
    if (end > at) {
      add(fragment.slice(textStart, at))
      pieces.push({ written: fragment.slice(at, end + 1) })
      textStart = end + 1
    }
    at = fragment.indexOf('<', end + 1)
  }
  add(fragment.slice(textStart))
  return pieces
}

const quotedTag = /[^"'>]*(?:(?:"[^"]*"|'[^']*')[^"'>]*)*>/y

/** A ">" within quotes or a remark ends nothing; one behind a quote that stays open does. */
function endOfTag(html: string, start: number, lastRemark: number): number {
  if (start < lastRemark && html.startsWith('<!--', start)) return html.indexOf('-->', start) + 2
  quotedTag.lastIndex = start
  return quotedTag.test(html) ? quotedTag.lastIndex - 1 : html.indexOf('>', start)
}

/** What a tag says to readers who hear the page or rest on a picture. */
export function readableAttributes(tag: string): string[] {
  return [...tag.matchAll(readableAttribute)].map(([, , value = '']) => decodeEntities(value))
}

export function withAttributes(tag: string, translated: (text: string) => string): string {
  return tag.replace(readableAttribute, (whole, name: string, value: string) => {
    const text = decodeEntities(value)
    const next = translated(text)
    return next === text ? whole : `${name}="${asHtml(next).replaceAll('"', '&quot;')}"`
  })
}

export function asHtml(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')
}
