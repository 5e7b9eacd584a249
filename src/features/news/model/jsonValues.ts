import { isJsonObject } from '@/core/text/json'
import { stripHtmlToText } from '../html/stripHtmlToText'

/** Reading loosely typed feed values: numbers as text, booleans as "1", absent keys. */

export type JsonMap = Record<string, unknown>

export function mapsOf(value: unknown): JsonMap[] {
  return Array.isArray(value) ? value.filter(isJsonObject) : []
}

/** The textual form of a text, number or boolean; "" for anything else. */
export function textOf(value: unknown): string {
  if (typeof value === 'string') return value
  return typeof value === 'number' || typeof value === 'boolean' ? String(value) : ''
}

/** The words of a text that may hold tags. */
export function wordsOf(value: unknown): string {
  return stripHtmlToText(textOf(value))
}

/** The same for a value that may be missing. */
export function optionalWords(value: unknown): string | undefined {
  return typeof value === 'string' ? stripHtmlToText(value) : undefined
}

/** The value when it is a text, else the fallback. */
export function stringOr(value: unknown, fallback = ''): string {
  return typeof value === 'string' ? value : fallback
}

export function optionalText(value: unknown): string | undefined {
  return typeof value === 'string' ? value : undefined
}

export function firstNonNull(map: JsonMap, keys: readonly string[]): unknown {
  for (const key of keys) {
    const value = map[key]
    if (value !== null && value !== undefined) return value
  }
  return undefined
}

export function parseWholeNumber(text: string): number | undefined {
  const trimmed = text.trim()
  return /^[+-]?\d+$/.test(trimmed) ? Number(trimmed) : undefined
}
