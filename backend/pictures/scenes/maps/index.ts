/*
 * Lists the map scenes by key with their flags; `satisfies` checks each entry against `Scene` yet
 * keeps the exact keys.
 */
import type { Scene } from '../Scene'
import { mapCity } from './mapCity'
import { mapColombia } from './mapColombia'
import { mapWorld } from './mapWorld'

export const maps = {
  'map-colombia': { draw: mapColombia, indoors: true, oneWay: true },
  'map-world': { draw: mapWorld, indoors: true, oneWay: true },
  'map-city': { draw: mapCity, indoors: true },
} satisfies Record<string, Scene>
