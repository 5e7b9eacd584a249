import { expect, it } from 'vitest'
import { SplashExit } from './SplashExit'

/** A splash whose every step is noted; `blocked` and `opening` say what the next questions are answered. */
function splash({ blocked = [false], opening = false, exitFails = false } = {}) {
  const steps: string[] = []
  const answers = [...blocked]
  const state = { opening, onLook: () => {} }
  const exit = new SplashExit(
    {
      isBlockedByUpdate: async () => answers.shift() ?? false,
      isOpeningLink: (caller) => {
        steps.push(caller)
        return state.opening
      },
    },
    {
      playExit: async () => {
        steps.push('exit')
        if (exitFails) throw new Error('no animation')
      },
      openFirstScreen: () => steps.push('open'),
    },
    async (milliseconds) => {
      steps.push(`${milliseconds} ms`)
      if (milliseconds === 200) state.onLook()
    },
  )
  return { exit, steps, state }
}

it('pauses, plays the exit and opens the first screen, once', async () => {
  const { exit, steps } = splash()
  await Promise.all([exit.ready(), exit.ready()])
  await exit.ready()
  await exit.resume()
  expect(steps).toEqual(['800 ms', 'exit', 'SPLASH_MAIN', 'open'])
})

it('stays while an update blocks, and goes on without the pause when the reader comes back', async () => {
  const { exit, steps } = splash({ blocked: [true, true, false] })
  await exit.ready()
  await exit.resume()
  expect(steps).toEqual([])
  await exit.resume()
  expect(steps).toEqual(['exit', 'SPLASH_MAIN', 'open'])
})

it('does not look for a block again when there was none', async () => {
  const { exit, steps } = splash()
  await exit.resume()
  expect(steps).toEqual([])
})

it('leaves the way to a link that arrives during the exit, and goes on when that one leads nowhere', async () => {
  const { exit, steps, state } = splash()
  const left = exit.ready()
  state.opening = true
  state.onLook = () => exit.close()
  await left
  expect(steps).toEqual(['800 ms', 'exit', 'SPLASH_MAIN', '200 ms'])

  const lost = splash({ opening: true })
  lost.state.onLook = () => {
    lost.state.opening = false
  }
  await lost.exit.ready()
  expect(lost.steps.slice(-3)).toEqual(['200 ms', 'SPLASH_MAIN', 'open'])
})

it('moves nobody once it is closed', async () => {
  const { exit, steps } = splash()
  const left = exit.ready()
  exit.close()
  await left
  expect(steps).toEqual([])
})

it('opens the first screen after a moment when the exit fails', async () => {
  const failing = splash({ exitFails: true })
  await failing.exit.ready()
  expect(failing.steps).toEqual(['800 ms', 'exit', '1000 ms', 'SPLASH_ERROR', 'open'])
})
