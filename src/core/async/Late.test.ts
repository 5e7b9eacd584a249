import { reaction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { Late } from './Late'

test('what comes late is fetched once for all who ask, and again after a failure', async () => {
  const bring = vi.fn(async () => 'player')
  bring.mockRejectedValueOnce(new Error('offline'))
  const late = new Late(bring)
  const seen: unknown[] = []
  reaction(
    () => late.value,
    (value) => seen.push(value),
  )

  await expect(Promise.all([late.load(), late.load()])).rejects.toThrow('offline')
  expect(bring).toHaveBeenCalledTimes(1)

  expect(await Promise.all([late.load(), late.load()])).toEqual(['player', 'player'])
  expect(bring).toHaveBeenCalledTimes(2)
  expect(seen).toEqual(['player'])
})

test('work that nobody waits for is left out where the code does not come', async () => {
  const work = vi.fn()
  new Late(() => Promise.reject(new Error('offline'))).do(work)
  await new Promise((resolve) => setTimeout(resolve))
  expect(work).not.toHaveBeenCalled()
})
