/*
 * Gathers the city scenes into one table, pairing each name with the function that draws it and,
 * for some, a lamps flag.
 */
import type { Scene } from '../Scene'
import { bicyclesAvenue } from './bicyclesAvenue'
import { cableCar } from './cableCar'
import { citySkyline } from './citySkyline'
import { colonialStreet } from './colonialStreet'
import { constructionCranes } from './constructionCranes'
import { hillsideHouses } from './hillsideHouses'
import { metroWorks } from './metroWorks'
import { parkTrees } from './parkTrees'
import { streetMarket } from './streetMarket'
import { transitBus } from './transitBus'

/**
 * The satisfies check holds each entry to Scene while keeping the exact keys in the type, so a
 * misspelled field fails to compile without the names widening to string.
 */
export const city = {
  'city-skyline': { draw: citySkyline },
  'street-market': { draw: streetMarket, lamps: true },
  'transit-bus': { draw: transitBus, lamps: true },
  'metro-works': { draw: metroWorks, lamps: true },
  'bicycles-avenue': { draw: bicyclesAvenue, lamps: true },
  'colonial-street': { draw: colonialStreet, lamps: true },
  'cable-car': { draw: cableCar },
  'hillside-houses': { draw: hillsideHouses },
  'park-trees': { draw: parkTrees },
  'construction-cranes': { draw: constructionCranes, lamps: true },
} satisfies Record<string, Scene>
