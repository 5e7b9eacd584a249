import { figureOf } from '@/core/text/figureOf'
import { isJsonObject, listOf, textOf } from '@/core/text/json'
import { repairAccents } from '@/core/text/repairAccents'

/** One object of a feed; whatever is none reads as an empty one. */
export type Fields = Readonly<Record<string, unknown>>

const nothing: Fields = {}

export const toFields = (value: unknown): Fields => (isJsonObject(value) ? value : nothing)

/** The objects of a list, without the empty ones. What stands there twice counts once. */
export function toList(value: unknown): Fields[] {
  const filled = (listOf(value) ?? []).map(toFields).filter((fields) => Object.keys(fields).length > 0)
  return [...new Map(filled.map((fields) => [JSON.stringify(fields), fields])).values()]
}

export const toText = (value: unknown): string => repaired(textOf(value))

/** Some texts went through the wrong alphabet more than once. */
function repaired(written: string): string {
  let text = written
  for (let times = 0; times < 3; times++) {
    const next = repairAccents(text)
    if (next === text) break
    text = next
  }
  return text
}

/** The first that says anything. */
export function firstNonBlank(...values: readonly unknown[]): string {
  for (const value of values) {
    const text = repaired(figureOf(value)).trim()
    if (text !== '') return text
  }
  return ''
}

/** "1.234.567", "1'234.567", "1 234 567" */
const betweenThousands = /[.\s'’]/g

export function parseIntOrNull(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? Math.trunc(value) : undefined
  const text = figureOf(value).replace(betweenThousands, '')
  return /^[+-]?\d+$/.test(text) ? Number(text) : undefined
}

export const parseIntLoose = (value: unknown): number => parseIntOrNull(value) ?? 0

function parseDoubleLoose(value: unknown): number {
  const text = String(value ?? '').replaceAll(',', '.')
  const number = Number(text.trim())
  return Number.isFinite(number) ? number : 0
}

/** "35,01%" is 35.01. */
export const parsePercentText = (value: unknown): number =>
  parseDoubleLoose(String(value ?? '').replaceAll('%', ''))

/** Shares of the tables: "45,67%", and whole numbers from 101 on are hundredths: 4567. */
export function parsePercent(value: unknown): number {
  const text = String(value ?? '')
    .replaceAll('%', '')
    .trim()
  if (/[.,]/.test(text)) return parseDoubleLoose(text)
  const whole = parseIntLoose(text)
  return whole < 101 ? whole : whole / 100
}

const noColor = '#D8DDE1'

/** "0xFF3366AA" and "3366AA" are "#3366AA". */
export function parseCandidateColor(value: unknown): string {
  const digits = String(value ?? '')
    .trim()
    .replace(/^0x/, '')
  return /^(?:[\da-f]{2})?[\da-f]{6}$/i.test(digits) ? `#${digits.slice(-6).toUpperCase()}` : noColor
}
