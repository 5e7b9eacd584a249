import { decodeEntities } from '@/core/text/entities'
import { htmlTokens } from './htmlTokens'

/** Editors' programs leave signs of no width behind, also in lines that look empty. Between letters, Persian is written with one. */
export const unseen = /[\u200b\u2060\ufeff]|\u200c(?!\p{L})/gu
const gaps = /\s+/g
/** Those that stand within a word or beside its comma; any other tag parts two words. */
const withinText = new Set('a b strong i em u s sup sub span font small mark abbr cite q'.split(' '))

/**
 * The words of a text from the feeds, which may hold tags and signs in code whatever its field is. The one way from there
 * to all that is drawn or read out as plain text.
 */
export function stripHtmlToText(text: string): string {
  const words = text.includes('<') ? withoutTags(text) : text
  return decodeEntities(words).replace(unseen, '').replace(gaps, ' ').trim()
}

const withoutTags = (text: string) =>
  htmlTokens(text)
    .map((token) => (token.kind === 'text' ? token.text : withinText.has(token.name) ? '' : ' '))
    .join('')
