/*
 * Maps shop scene keys to their draw functions and flags; satisfies checks the entries against
 * Scene while keeping the exact keys in the type.
 */
import type { Scene } from '../Scene'
import { clothesRack } from './clothesRack'
import { setTable } from './setTable'
import { shopFront } from './shopFront'
import { wellness } from './wellness'

export const shops = {
  'set-table': { draw: setTable, indoors: true, oneWay: true },
  'shop-front': { draw: shopFront, lamps: true },
  'clothes-rack': { draw: clothesRack, indoors: true },
  wellness: { draw: wellness, indoors: true },
} satisfies Record<string, Scene>
