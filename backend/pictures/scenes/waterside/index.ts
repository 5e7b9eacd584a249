import type { Scene } from '../Scene'
import { caribbeanCoast } from './caribbeanCoast'
import { dryReservoir } from './dryReservoir'
import { floodedVillage } from './floodedVillage'
import { islandBeach } from './islandBeach'
import { riverBoat } from './riverBoat'

export const waterside = {
  'river-boat': { draw: riverBoat },
  'caribbean-coast': { draw: caribbeanCoast, lamps: true },
  'flooded-village': { draw: floodedVillage },
  'dry-reservoir': { draw: dryReservoir },
  'island-beach': { draw: islandBeach },
} satisfies Record<string, Scene>
