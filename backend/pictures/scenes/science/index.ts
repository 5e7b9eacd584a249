/*
 * Gathers the science drawings into one table, from scene name to draw function and setting flags.
 */
import type { Scene } from '../Scene'
import { fossilDig } from './fossilDig'
import { microscope } from './microscope'
import { satellite } from './satellite'
import { telescopeNight } from './telescopeNight'
import { whale } from './whale'

/**
 * The whale and the satellite set indoors although they draw no room; like the telescope scene,
 * they paint a full background of their own.
 */
export const science = {
  'telescope-night': { draw: telescopeNight },
  whale: { draw: whale, indoors: true },
  microscope: { draw: microscope, indoors: true },
  'fossil-dig': { draw: fossilDig, lamps: true },
  satellite: { draw: satellite, indoors: true },
} satisfies Record<string, Scene>
