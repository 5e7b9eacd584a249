/*
 * Gathers the drawing functions of this group under their scene names, with a flag for indoor
 * scenes or for lamps. The functions are stored, not called.
 */
import type { Scene } from '../Scene'
import { aeroplaneWindow } from './aeroplaneWindow'
import { bookshelf } from './bookshelf'
import { classroom } from './classroom'
import { dogAndCat } from './dogAndCat'
import { hammock } from './hammock'
import { hospital } from './hospital'
import { kitchenTable } from './kitchenTable'
import { university } from './university'
import { vaccine } from './vaccine'
import { yogaMat } from './yogaMat'

/**
 * Using satisfies checks each entry against Scene but keeps the exact keys, which the merged scene
 * table needs to prove that its names are covered.
 */
export const life = {
  hospital: { draw: hospital, indoors: true },
  vaccine: { draw: vaccine, indoors: true },
  classroom: { draw: classroom, indoors: true },
  university: { draw: university, lamps: true },
  'kitchen-table': { draw: kitchenTable, indoors: true },
  'yoga-mat': { draw: yogaMat, indoors: true },
  'dog-and-cat': { draw: dogAndCat, indoors: true },
  bookshelf: { draw: bookshelf, indoors: true },
  'aeroplane-window': { draw: aeroplaneWindow, indoors: true },
  hammock: { draw: hammock, lamps: true },
} satisfies Record<string, Scene>
