/*
 * Gathers the countryside scenes into one table of names and drawing functions, where the mountain
 * road alone sets the lamps flag.
 */
import type { Scene } from '../Scene'
import { coffeeFarm } from './coffeeFarm'
import { desert } from './desert'
import { mountainRoad } from './mountainRoad'
import { paramo } from './paramo'
import { plainsCattle } from './plainsCattle'
import { rainforest } from './rainforest'
import { snowPeak } from './snowPeak'
import { solarField } from './solarField'
import { windFarm } from './windFarm'

/**
 * Checking with satisfies tests every entry against Scene yet leaves the literal names visible to
 * the type system.
 */
export const country = {
  paramo: { draw: paramo },
  'coffee-farm': { draw: coffeeFarm },
  rainforest: { draw: rainforest },
  'snow-peak': { draw: snowPeak },
  'plains-cattle': { draw: plainsCattle },
  'wind-farm': { draw: windFarm },
  'solar-field': { draw: solarField },
  'mountain-road': { draw: mountainRoad, lamps: true },
  desert: { draw: desert },
} satisfies Record<string, Scene>
