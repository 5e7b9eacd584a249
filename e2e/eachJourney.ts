import { afterEach } from 'vitest'
import { World } from './world'

afterEach(({ task: { name, result } }) => {
  const hasFailed = result?.state === 'fail'
  // When the second try passes, nobody else tells what was wrong with the first.
  if (hasFailed) console.error(`${name}: ${result.errors?.at(-1)?.stack}`)
  return World.endJourney(hasFailed)
})
