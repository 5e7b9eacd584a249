import type { AudioOutput } from './AudioOutput'

const nothing = () => {}

/** For a build that can't play. What it would play is not offered there. */
export const deafOutput: AudioOutput = {
  listen: nothing,
  load: nothing,
  prepare: nothing,
  play: async () => {
    throw new Error('This build has no sound')
  },
  pause: nothing,
  seek: nothing,
  setSpeed: nothing,
  setVolume: nothing,
}
