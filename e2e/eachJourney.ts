import { afterEach } from 'vitest'
import { World } from './world'

afterEach(({ task: { name, result } }) => {
  const hasFailed = result?.state === 'fail'
  // When the second try passes, nobody else tells what was wrong with the first.
  const { stack, diff = '' } = result?.errors?.at(-1) ?? {}
  if (hasFailed) console.error(`${name}: ${stack}\n${diff}`)
  return World.endJourney(hasFailed)
})
