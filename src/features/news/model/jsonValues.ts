import { isJsonObject, type JsonMap, listOf, textOf } from '@/core/text/json'
import { stripHtmlToText } from '../html/stripHtmlToText'

/** Reading the loosely typed values of feeds, together with `core/text/json` and `readEach`. */

/** The objects of a list whose records can't be damaged otherwise. */
export function mapsOf(value: unknown): JsonMap[] {
  return (listOf(value) ?? []).filter(isJsonObject)
}

/** The words of a text that may hold tags. */
export function wordsOf(value: unknown): string {
  return stripHtmlToText(textOf(value))
}

/** The same for a value that may be missing. */
export function optionalWords(value: unknown): string | undefined {
  return wordsOf(value) || undefined
}

/** What a picture shows, for those who can't see it. Some feeds have a second picture under this name. */
export function pictureWords(value: unknown): string {
  const words = wordsOf(value)
  return /^https?:/i.test(words) ? '' : words
}

/** The value under the first of these names that has one. `false` and 0 are none; an empty text is meant. */
export function firstOf(map: JsonMap, keys: readonly string[]): unknown {
  const key = keys.find((each) => map[each] || map[each] === '')
  return key && map[key]
}

export function parseWholeNumber(text: string): number | undefined {
  const trimmed = text.trim()
  return /^[+-]?\d+$/.test(trimmed) ? Number(trimmed) : undefined
}
