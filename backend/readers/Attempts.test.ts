import { expect, test } from 'vitest'
import { Attempts } from './Attempts'

test('guessing gets slower and slower, but nobody is kept out for long, nor anybody elsewhere', () => {
  let now = 0
  const attempts = new Attempts(() => new Date(now))
  const guess = (place = 'café') => attempts.begin('Ana@example.test', place) / 1000
  expect(Array.from({ length: 12 }, () => guess())).toEqual([...Array(10).fill(0), 30, 30])
  expect(guess('casa')).toBe(0)
  // Knocking meanwhile makes it no longer.
  now += 29_000
  expect(guess()).toBe(1)

  for (let other = 0; other < 20_000; other++) attempts.begin(`nadie-${other}`, 'café')
  expect(guess()).toBe(1)

  const pauses: number[] = []
  for (let round = 0; round < 6; round++) {
    now += guess() * 1000
    expect(guess()).toBe(0)
    pauses.push(guess())
  }
  expect(pauses).toEqual([60, 120, 240, 300, 300, 300])

  attempts.forgetAll('ana@example.test')
  expect(Array.from({ length: 9 }, () => guess())).toEqual(Array(9).fill(0))
  attempts.forget('ana@example.test', 'café')
  expect(Array.from({ length: 10 }, () => guess())).toEqual(Array(10).fill(0))
  now += 2 * 3_600_000
  expect([guess(), guess()]).toEqual([0, 0])
})
