/*
 * Maps sport scene keys to their draw functions. The pool is marked as indoors, and the other
 * scenes have lamps instead.
 */
import type { Scene } from '../Scene'
import { cyclingClimb } from './cyclingClimb'
import { footballPlayer } from './footballPlayer'
import { footballStadium } from './footballStadium'
import { racingCar } from './racingCar'
import { runningTrack } from './runningTrack'
import { swimmingPool } from './swimmingPool'
import { tennisCourt } from './tennisCourt'

/**
 * The check with satisfies rejects an entry that does not fit Scene, yet keeps the exact keys for
 * code that uses them.
 */
export const sport = {
  'football-stadium': { draw: footballStadium, lamps: true },
  'football-player': { draw: footballPlayer, lamps: true },
  'cycling-climb': { draw: cyclingClimb, lamps: true },
  'tennis-court': { draw: tennisCourt, lamps: true },
  'running-track': { draw: runningTrack, lamps: true },
  'racing-car': { draw: racingCar, lamps: true },
  'swimming-pool': { draw: swimmingPool, indoors: true },
} satisfies Record<string, Scene>
