import { expect, test } from 'vitest'
import { Latest } from './latest'

test('only the newest load of a slot is current', () => {
  const latest = new Latest()
  const first = latest.start('deportes')
  const second = latest.start('deportes')
  const other = latest.start('economia')
  expect([first(), second(), other()]).toEqual([false, true, true])
})

test('after a cancel nothing that was under way is current', () => {
  const latest = new Latest()
  const running = latest.start()
  latest.cancel()
  expect(running()).toBe(false)
  expect(latest.start()()).toBe(true)
})
