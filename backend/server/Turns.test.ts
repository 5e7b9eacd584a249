import { setImmediate as soon } from 'node:timers/promises'
import { expect, test } from 'vitest'
import { Turns } from './Turns'

test('two at a time, the lightest first, and a crowd only keeps itself waiting', async () => {
  const turns = new Turns(2)
  const begun: string[] = []
  let end = () => {}
  const ended = new Promise<void>((resolve) => {
    end = resolve
  })
  const take = (name: string, weight: number) =>
    turns.take(weight, async () => {
      begun.push(name)
      await ended
    })
  const crowd = Array.from({ length: 400 }, (_, index) =>
    take(`crowd ${index}`, 9).catch(({ message }) => message),
  )
  const reader = take('reader', 1)
  await soon()
  expect(begun).toEqual(['crowd 0', 'crowd 1'])
  end()
  await reader
  expect(begun[2]).toBe('reader')
  const answers = await Promise.all(crowd)
  expect(answers.filter((answer) => answer !== undefined)).toHaveLength(99)
  expect(answers[2]).toMatch(/demasiada gente/)
  // The places are free again.
  await Promise.all([take('later', 1), take('later still', 1)])
})
