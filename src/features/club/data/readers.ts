import { isJsonObject } from '@/core/text/json'

/** How the club's answers are read. What is missing is empty; what is of another kind than promised is damage. */
type Fields = Record<string, unknown>

export function fieldsOf(value: unknown): Fields {
  if (!isJsonObject(value)) throw new TypeError('An object was expected')
  return value
}

/** What the club has to say stands under "data". */
export const dataOf = (json: unknown): unknown => fieldsOf(json).data

export function listOf(value: unknown): readonly unknown[] {
  if (value === undefined || value === null) return []
  if (!Array.isArray(value)) throw new TypeError('A list was expected')
  return value
}

export function textIn(fields: Fields, name: string): string {
  const value = fields[name] ?? ''
  if (typeof value !== 'string') throw new TypeError(`"${name}" must be a text`)
  return value
}

/** 0 where there is none: the club counts from 1. */
export function numberIn(fields: Fields, name: string): number {
  const value = fields[name] ?? 0
  if (typeof value !== 'number') throw new TypeError(`"${name}" must be a number`)
  return value
}

const dayOnly = /^\d{4}-\d{2}-\d{2}$/

export function dateIn(fields: Fields, name: string): Date | undefined {
  const text = textIn(fields, name)
  // A day without an hour is that day wherever the reader is, not the evening before.
  const date = new Date(dayOnly.test(text) ? `${text}T00:00:00` : text)
  return text === '' || Number.isNaN(date.getTime()) ? undefined : date
}
