import { numberOf } from '@/core/text/json'

/** The club counts from 1: what has no number can't be opened. */
export function idOf(value: unknown): number {
  const id = numberOf(value)
  if (id < 1) throw new TypeError('A number from 1 was expected')
  return id
}
