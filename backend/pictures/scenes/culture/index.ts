/*
 * Maps the names of the culture scenes to their drawing functions and lighting flags.
 */
import type { Scene } from '../Scene'
import { carnival } from './carnival'
import { cinema } from './cinema'
import { concert } from './concert'
import { guitar } from './guitar'
import { museumHall } from './museumHall'
import { plateOfFood } from './plateOfFood'
import { sculpture } from './sculpture'
import { theatreStage } from './theatreStage'

/**
 * Each entry carries either indoors or lamps, not both. Using satisfies checks every entry against
 * Scene yet keeps the exact key names in the type, which a plain Record annotation would lose.
 */
export const culture = {
  'theatre-stage': { draw: theatreStage, indoors: true },
  concert: { draw: concert, indoors: true },
  'museum-hall': { draw: museumHall, indoors: true },
  cinema: { draw: cinema, indoors: true },
  guitar: { draw: guitar, indoors: true },
  carnival: { draw: carnival, lamps: true },
  'plate-of-food': { draw: plateOfFood, indoors: true },
  sculpture: { draw: sculpture, lamps: true },
} satisfies Record<string, Scene>
