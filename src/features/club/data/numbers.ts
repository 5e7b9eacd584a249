import { trimmedText } from '@/core/text/json'

/** 0 where there is none; other words than a number are damage. */
export function numberOf(value: unknown): number {
  const number = Number(trimmedText(value))
  if (!Number.isFinite(number)) throw new TypeError('A number was expected')
  return number
}

/** The club counts from 1: what has no number can't be opened. */
export function idOf(value: unknown): number {
  const id = numberOf(value)
  if (id < 1) throw new TypeError('A number from 1 was expected')
  return id
}
